import { bulletins } from '../data/bulletins'
import type { Area } from '../routes'
import { details, pages, reads } from '../routes'

/** The newest version of the app; the first one, so that nobody is asked to update. */
const version = { code: 1, major: 1, minor: 0, revision: 0, description: '<p>性能优化</p>', downloadUrl: '' }

const terms = `Fenvora服务条款

一、服务内容
Fenvora为企业提供单据审批、发票管理、收付款和财务报表服务。

二、账号安全
请妥善保管登录密码和支付密码。因自行泄露密码造成的损失由账号所有人承担。

三、数据归属
企业录入的单据、发票和往来信息归企业所有，未经企业授权不会向第三方提供。

四、条款更新
条款更新后会在应用内公告，继续使用即视为同意更新后的条款。`

export const about: Area = {
  name: 'about',
  routes: [
    reads('/gateway/m/protocol', () => terms),
    // Nobody looks around without an account of their own.
    reads('/gateway/m/cfg/visitor', () => null),
    reads('/v1/pub/visitor', () => null),

    pages('/v1/bulletin', bulletins),
    details('/v1/bulletin/:id', bulletins, ({ content, ...notice }, { origin }) => ({
      ...notice,
      content: content.replace(/src="\//g, `src="${origin}/`),
    })),
  ],
  outside(service) {
    const tell = (path: string, data: unknown) =>
      service.get(`/gateway/m/cfg/${path}`, () => ({ code: 200, msg: '操作成功', data }))
    tell('version/:platform', version)
    tell('tel', '0571-88000000')
    tell('protocol', terms)
  },
}
