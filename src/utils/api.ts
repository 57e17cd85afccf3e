/*
 * Builds the table of gateway paths by endpoint name and ties to each path the type of its reply.
 * `pathsOf` makes the paths of the listed names, and those of `apartmentApi` join them. Callers
 * hand an entry of `api` to a request, while `pathKeyOf` tells by the endpoint's name which
 * setting holds its server.
 */
import { apartmentApi, pathsOf } from '@/config/paths'
import type { Replies } from './replies'

export { pathsOf }

/**
 * `as const` keeps each name as a literal type; otherwise the list would be no more than strings
 * to the compiler.
 */
const names = [
  // Token and account
  'getToken',
  'getTokenTest',
  'getTokenProd',
  'logout',
  'getUserInfo',
  'addUserClientId',
  'confirmQrcodeLogin',
  'getSmsCode2E',
  'checkVerifyCodeToLogin2E',
  'updatePassword2E',
  'editPassword2E',
  'editPhoneGetCode',
  'getVerifyCodeToEditPhone',
  'modifyHumresBasicInfo',
  'getHistoryDeviceInfo',
  // The app itself
  'getGlobalConfigList',
  'getNewVersion',
  'reportError',
  'uploadAttach',
  // People and search
  'queryAll',
  'getContactBook',
  'getAllHumresByOrgId',
  'getFullOrgNameByOrgId',
  'getPersonInfo',
  'getMyFavorList',
  'setMyFavor',
  'getMyForwardsThePacket',
  'getMyForwardsThePacketDetail',
  'addMyForwardsThePacketDetail',
  'deleteMyForwardsThePacketDetail',
  'forwardWorkflow',
  // Requests and their forms
  'getApprovalTodoList',
  'getApprovalDoneList',
  'getApprovalEndList',
  'getMyFlowList',
  'countApprovalTodo',
  'getPersonalTodoWorkflowNumList',
  'slideSubmitCheck',
  'getFlowFormlayoutInfo',
  'setTodoRecordRead',
  'getBusinessInfo',
  'saveLayoutBusinessInfo',
  'submitWorkflow',
  'submitWorkflowBatch',
  'backFlow',
  'deleteFlow',
  'collectFlow',
  'listMyCollection',
  'getFlowApproveRecords',
  'getApproveLogByRequestIdAndNodeId',
  'personalsignatureInfo',
  'getAttachByIds',
  'getBusinessSelectCodeInfo',
  'getUnderSelectCodeInfoByPidList',
  'getSingleFieldBySql',
  'getTableRecordsBySql',
  'updateTableRecordBySql',
  'getSingleFieldListBySqls',
  'updateTableRecordListBySqls',
  'getCommonFieldByUserInfo',
  'queryBrowserData',
  'InvokingOaInterface',
  'getTableRecordsBySqlNoValid',
  'sideStation',
  'submitInnerMessage',
  // Tools, messages and articles
  'getUserOftenAppList',
  'modifyUserOftenAppList',
  'manageUserOftenApp',
  'listAllAppDetail',
  'listAppDetailByCategoryId',
  'countAppTodoInfo',
  'getExtendsSysSignInfo',
  'getNotifyNum',
  'getNewsOneMonthByModuleid',
  'getDocById',
  'getMessageList',
  'setMessageRead',
  'getTodoMessagePushList',
  'personalPageList',
  'thirdMsgList',
] as const

/**
 * The later spread wins: a name in both would get its path from `apartmentApi`, in line with
 * `pathKeyOf`, which looks there too.
 */
const paths = { ...pathsOf(names), ...apartmentApi }
export type Endpoint = keyof typeof paths
/** A path that knows what is answered there. */
export type Path<Data> = string & { readonly reply?: Data }
/**
 * An endpoint listed in `Replies` gets a path typed with its reply, the others a plain string. The
 * `reply` property exists for the compiler only: the values are the bare strings of `paths`, so
 * nothing can be read from it at run time.
 */
export const api: { [Name in Endpoint]: Name extends keyof Replies ? Path<Replies[Name]> : string } = paths

/** The setting that names the server of an endpoint. */
export const pathKeyOf = (endpoint: string) => (endpoint in apartmentApi ? 'apartmentPath' : 'basePath')
