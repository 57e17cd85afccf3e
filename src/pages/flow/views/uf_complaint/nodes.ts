import { keys, type Name, type Node, plainLabels } from './fields'

/* The nodes that serve one type of complaint and have no rules of their own. */

const { header, tail } = keys
const without = (names: Name[], ...left: Name[]) => names.filter(name => !left.includes(name))
/** Puts a field, or moves it, behind another. */
const behind = (names: Name[], before: Name, name: Name) => without(names, name).flatMap(key => (key === before ? [key, name] : key))

const stampEnd = (show: Name[]): Node => ({ show, defaults: { endtime: 'currentDateTime' } })
const plain = (show: Name[]): Node => ({ show, label: plainLabels(show) })
/** Somebody of the service centre is chosen to confirm the outcome. */
const chooseServicer = (show: Name[], before: Name): Node => ({
  show: behind(show, before, 'servicer'),
  label: plainLabels(without(show, 'wldutyman')),
  edit: ['servicer!'],
})

const logistics = behind([...header, ...keys.logistics, ...tail], 'appdate', 'wltypeselect')
const counterfeit = [...header, ...keys.counterfeit, ...tail]
export const violation = behind([...header, ...keys.violation, ...tail], 'complainttext', 'wgisproject')
const service = [...header, ...keys.service, ...tail]
const other = behind([...header, ...keys.other, ...tail], 'qtdealman', 'linkphone')

export const nodesByType = {
  logistics: {
    '8a8ad094581fd5b401584d877fc3428f': { show: without(logistics, 'wldutydept', 'wldutyman') },
    '8a8ad094581fd5b401584d88462042a9': { show: without(logistics, 'wldutydept', 'wldutyman') },
    '8a8ad094581fd5b401584d87bd39429c': { show: behind(without(logistics, 'wldutyman'), 'flowno', 'wldutydept'), edit: ['wldutydept!'] },
    '8a8ad094581fd5b4015893e3aebe0501': { show: logistics, edit: ['wldutyman!'] },
    '8a8ad094581fd5b4015893e679b5052b': { show: logistics },
    '8a8ad09458e749ac0159159d6fbf1855': plain(logistics),
    '8a8ad09560fd2e9b01622261db0621f7': chooseServicer(logistics, 'flowno'),
    '8a8ad094581fd5b40158959277bf0dc5': stampEnd(logistics),
  },
  counterfeit: {
    '8a8ad020582cd89d015867faf4ae0378': { show: counterfeit },
    '8a8ad020582cd89d015867fd21c603a5': { show: counterfeit },
    '8a8ad020582cd89d015867fd57bb03b2': { show: counterfeit },
    '8a8ad09458e749ac015914b58f650eef': plain(counterfeit),
    '8a8ad09458e749ac0159159e7940188c': plain(counterfeit),
    '8a8ad09560fd2e9b0162226a19b32a1f': chooseServicer(counterfeit, 'djtypeselect'),
    '8a8ad020582cd89d015867fda68803bf': stampEnd(counterfeit),
  },
  violation: {
    '8a8ad020582cd89d015868106aae0551': { show: violation, edit: ['wgisproject!'] },
    '8a8ad020582cd89d01586811c5ae0585': { show: violation },
    '8a8ad020582cd89d01586812675e05a3': { show: violation },
    '8a8ad09560fd2e9b0162231ab8a75e58': chooseServicer(violation, 'wgisproject'),
    '8a8ad020582cd89d01586812e5b705c1': stampEnd(violation),
  },
  service: {
    '8a8ad094581fd5b4015879f97d8e7ae3': { show: without(service, 'fwdealman'), edit: ['fwbycompldept!'] },
    '8a8ad094581fd5b4015879fab7857af2': { show: service, edit: ['fwdealman!'] },
    '8a8ad094581fd5b4015879fba4187b10': { show: service },
    '8a8ad09560fd2e9b0162231728415ada': chooseServicer(service, 'fwtitle'),
  },
  other: {
    '8a8ad094581fd5b401587a0a5bac7bdf': {
      show: behind(without(other, 'isok'), 'qtregion', 'checkman'),
      edit: ['qtregion!', 'checkman!'],
      defaults: { qtserviceman: 'currentUser' },
    },
    '8a8ad094581fd5b401587a0b68787bec': { show: without(other, 'isok'), edit: ['qtdealman!'] },
    '8a8ad094581fd5b401587a0bbe0b7bf9': { show: other, edit: ['isok!'] },
    '8a8ad094581fd5b401587a0bfe6f7c06': { show: other },
    '8a8ad094581fd5b401587a0f453d7c47': { show: other },
    '8a8ad09560fd2e9b0162231839525af5': chooseServicer(other, 'isok'),
    '8a8ad094581fd5b401587a0f9e0c7c55': stampEnd(other),
  },
} satisfies Record<string, Record<string, Node>>
