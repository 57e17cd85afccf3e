import { cascade, minLength } from '@/flow'
import { visitsTold } from '../shared/dealerAssessments'
import { evaluation, projectValues, ruralValues } from './fields'
import {
  nameApplicationType,
  nothingBrief,
  notInApproval,
  notInApprovalOfDepartment,
  salesOpinionKeys,
  salesOpinionsGiven,
  showAndHide,
  showContact,
  titleAfterCustomer,
} from './rules'

const watchProvince = cascade('province', ['citytype', 'city'])
const onlyOnce = notInApprovalOfDepartment('该客户已在审批中,请勿重复操作')
const withValues = { doAfterGetData: showAndHide }

/** Assesses a customer who is to be recruited as a dealer: for the rural programme, for projects or for waterproofing. */
export default evaluation
  .workflow('8a8ad0a03c8583d3013c8623d75b05f5', '经销商招商评估')
  .workflow('8a8ad0a03c8583d3013c8666c0a1075f', '客户招商评估')
  .workflow('8a8ad0944a516e3f014a526274900143', '招商申请评估')
  .layouts({
    '*': { hide: [...ruralValues, ...projectValues] },
    '8a8acee2791e57ff0179208825713bd0': {
      hide: ['uf_gcxmzb'],
      edit: [...salesOpinionKeys, 'uf_furniture_mlxc_fbzg', 'uf_furniture_mlxc_fbzg.bfnr'],
      doAfterGetData: [nameApplicationType, showAndHide],
      submitBefore: [
        ...salesOpinionsGiven,
        visitsTold('uf_furniture_mlxc_fbzg', '美丽乡村分部主管拜访表第', '行拜访考察工作详细内容不能少于50字!'),
      ],
    },
    '8a8ad0f85673a52a015673c7708a0448': {
      ...withValues,
      edit: [...salesOpinionKeys, 'sqpgyj', 'uf_furniture_mlxc_sqjl', 'uf_furniture_mlxc_sqjl.bfnr'],
      submitBefore: nothingBrief,
    },
    '8a8ad0f85673a52a015673b1fcb80048': withValues,
    '8a8ad0f85673a52a015673cd41ec0509': withValues,
    '8a8ad0f85673a52a015673d314d4060a': withValues,
    '8a8ad0f85673a52a015673d6d3530699': withValues,

    '8a8ad0205aa787bb015aa799759f038e': {
      edit: ['regionpg'],
      submitBefore: [onlyOnce, minLength('regionpg', 50, '省区经理评估字数不能少于50个字')],
    },
    '8a8ad0f86ae94a96016aed7bc1f356be': {
      edit: ['branchpg'],
      submitBefore: [onlyOnce, minLength('branchpg', 50, '城市经理评估字数不能少于50个字!')],
    },
    '8a8ad0205aa787bb015aa7df921225af': { doAfterGetData: showContact, submitBefore: onlyOnce },
    '8a8ad0205aa787bb015aa808f96141a6': { edit: ['province', 'citytype', 'city'], watchers: { province: watchProvince } },
    '8a8ad0944d50e11f014d5b7742340811': { submitBefore: notInApproval('该客户已在审批中,请勿重复操作!') },
    '8a8ad0f85f6bfa39015f702972531161': { submitBefore: notInApprovalOfDepartment('该客户已在审批中，请勿重复操作!') },
    '8a8ad0f85f6bfa39015f702cecdf11d0': {
      doAfterGetData: [titleAfterCustomer, showContact],
      submitBefore: notInApprovalOfDepartment('该客户已在审批中，请勿重复操作！'),
    },
    '8a8ad0205aa787bb015aa7d1f7c320e4': {},
    '8a8ad0205aa787bb015aa7f2dfd62f7a': {},
    '8a8ad0944a516e3f014a55ae58f00f35': {},
    '8a8ad0944d50e11f014d5b785bd2084c': {},
    '8a8ad0944e3db7f6014e66a60e2b4e32': {},
    '8a8ad09453086b5701531ae8a8262e87': {},
    '8a8ad0f85f6bfa39015f701441403ead': {},
    '8a8ad0f85f6bfa39015f701c7c33403d': {},
    '8a8ad0f8668003f80166aa98e2a53601': {},
    '8a8ad0f86ae94a96016aed81a9435745': {},
  })
