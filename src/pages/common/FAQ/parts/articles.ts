import { appConfig } from '@/config'
import { $Img } from '@/config/images'

/** The answers of the help pages, by their keys. */
export const articles: Record<string, string> = {
  iosCertification: `
    <h3>打开app时提示“未受信任的企业级开发者”</h3>
    <p><img src="${appConfig.assetsPath}/faq-trust.svg" alt="未受信任的企业级开发者" width="260" /></p>
    <p>这是苹果系统对企业内部应用的保护，信任公司的企业证书后即可正常使用：</p>
    <ol>
      <li>打开手机的“设置”，进入“通用”。</li>
      <li>点击“VPN与设备管理”（部分系统版本为“描述文件与设备管理”）。</li>
      <li>在“企业级应用”下选择公司的证书，点击“信任”并确认。</li>
      <li>回到桌面，重新打开app。</li>
    </ol>`,
  login: `
    <h3>无法登录怎么办？</h3>
    <ol>
      <li>账号和密码与OA系统一致；在app中修改密码后，OA系统的密码会同步修改。</li>
      <li>忘记密码时，点击登录页的“找回密码”，通过OA系统中绑定的手机号重置。</li>
    </ol>`,
  update: `
    <h3>关于app更新</h3>
    <ol>
      <li>安装完整包后仍提示更新：app的更新分为完整包和增量包，增量包以完整包为基础，安装完整包后可能还需要再更新一次，属于正常情况。</li>
      <li>更新失败：请扫描“我的-关于app”中的二维码，或扫描下方二维码，重新下载完整包安装。</li>
      <li>您也可以在本页手动检查更新。</li>
    </ol>
    <p><img src="${$Img[`qrcode${appConfig.env}`]}" alt="下载二维码" width="160" height="160" /></p>`,
}
