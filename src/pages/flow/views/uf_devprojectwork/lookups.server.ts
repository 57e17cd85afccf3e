import { rows } from '@gateway/lookup'

/** The area flag and the people of a development project, provided that it stems from a new product's request. */
export const projectPeople = (project: string) =>
  rows(
    'areaflag',
    'get_select_objname(areaflag) as areaflag_name',
    'engineerarea',
    'get_humres_name(engineerarea) as engineerarea_name',
    'engineerhead',
    'get_humres_name(engineerhead) as engineerhead_name',
    'engineerdept',
    'get_humres_name(engineerdept) as engineerdept_name',
    'engineerdept1',
    'get_humres_name(engineerdept1) as engineerdept1_name',
    'engineercompany',
    'get_humres_name(engineercompany) as engineercompany_name',
  )`from uf_devprojectinfo where requestid = ${project} and projectno in (select projectno from uf_newproductdev)`
