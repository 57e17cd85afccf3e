/** What a node tells of the way in which the letter is signed. */
export interface Notice {
  /** Stands before the state of an individual's electronic signing. */
  opening: string
  /** What the payer is called. */
  payer: string
  /** A company signs on paper. */
  company: string
}

export const whileSigning: Notice = {
  opening: '本次将使用电子签章,客户方与实际付款人会接收到短信,请按提示操作.您目前签署情况如下:',
  payer: '实际付款人',
  company:
    '1、请选择上方“打印”按钮进行打印,并与授权人、被授权人签字确认后上传扫描件;<br/>2、若使用上方“打印”按钮无法使用,可复制下方内容到Word中再进行打印;',
}

export const forPayer: Notice = {
  opening: '实际付款人类型为个人,本次将使用电子签章,您将在财务审核提交后会接收到短信,请按提示操作.您目前签署情况如下:',
  payer: '实际付款人',
  company: '实际付款人类型为企业,务确认提交后,请您打印并签字后扫描上传',
}

export const forAuthorised: Notice = {
  opening: '被授权人类型为个人,本次将使用电子签章,您将在财务审核提交后会接收到短信,请按提示操作.您目前签署情况如下:',
  payer: '被授权人',
  company:
    '被授权人类型为企业,财务确认无问题提交后,请您打印并签字后扫描上传.<br/>注:请选择上方“打印”按钮进行打印,若使用上方“打印”按钮无法进行打印,可复制下方内容到Word中再进行打印',
}
