import { rows, thisRequest } from '@gateway/lookup'

/** Where the candidate's documents and pictures are. */
export const documents = () =>
  rows('name', 'appviewurl', 'resumeurl', 'videourl', 'zjurl', 'photourl', 'fphotourl', 'diplomaurl')`
  from uf_talentinfo where requestid = ${thisRequest}`
