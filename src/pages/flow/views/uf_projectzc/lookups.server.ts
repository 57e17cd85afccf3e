import { rows } from '@gateway/lookup'

export const projectDates = (project: string) =>
  rows(
    'condeno as projectno',
    'applydate as bbdate',
    'area as constructmj',
    'importdate as supplydate',
    'sampledate',
    'contractdate as contactsign',
  )`from v_project where requestid = ${project}`
