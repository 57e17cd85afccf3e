/*
 * Opens a customer's report in a web page, after a check of the user that applies in the Test
 * environment alone.
 */
import { appConfig } from '@/config'
import { systemWhiteList } from '@/config/storeMap'
import { toast } from '@/runtime'
import { useUser } from '@/store/user'
import { aesEncrypt } from '@/utils/cipher'
import { openWebPage } from '@/utils/webPage'

/** Opens the report on a customer; false when this user may not see it. */
export async function openReport(custCode: string): Promise<boolean> {
  const { id = '', objno } = useUser().userInfo
  if (appConfig.env === 'Test' && !systemWhiteList.includes(id)) {
    toast('您暂无权限查看')
    return false
  }
  // User, customer and the time in milliseconds travel as one encrypted JSON text in the query.
  const encryData = aesEncrypt(JSON.stringify({ user: objno, cust: custCode, timestamp: Date.now() }), appConfig.biAesKey)
  await openWebPage(`${appConfig.biReportPath}/cust1201VElto?encryData=${encryData}`, { name: 'BI报表' })
  return true
}
