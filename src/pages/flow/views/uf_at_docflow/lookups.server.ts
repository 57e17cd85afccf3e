import { rows, thisRequest } from '@gateway/lookup'

export const documentBody = (document: string) => rows('content as wdnr')`from uf_docbase where id = ${document}`

/** The attachments of the request's document; those of kind 3 are never listed. */
export const documentAttachments = () => rows('attachid', 'attachtype')`
  from docattach where objid = (select doccont from uf_at_docflow where requestid = ${thisRequest}) and attachtype <> 3`
