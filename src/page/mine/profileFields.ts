import { Constants } from '@/service/Constants/Constants'
import { updateEmail, updateIdentityNo, updateQQ, updateWechat } from './ProfileActions'

/** The details that the user may change, in the order of the page. */
export const profileFields = [
  {
    type: Constants.EditIdentityNo,
    title: '身份证号',
    name: '身份证号',
    field: 'identityNo',
    update: updateIdentityNo,
  },
  { type: Constants.EditEmail, title: '常用邮箱', name: '常用邮箱', field: 'email', update: updateEmail },
  { type: Constants.EditQQ, title: 'QQ', name: '联系QQ', field: 'qq', update: updateQQ },
  { type: Constants.EditWechat, title: '微信号', name: '微信号', field: 'wechat', update: updateWechat },
] as const
