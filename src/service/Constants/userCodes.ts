import { named } from './named'

export const userCodes = {
  // Role of the user.
  ...named('BOSS', 'FINANCE', 'EMPLOYEE'),

  // State of a login. `NONE` is also what a document entry without project and contract is attached to.
  ...named('NONE', 'LOGIN', 'CAPTCHA', 'PERFECT', 'NO_CORP', 'OK'),

  // What an SMS code is for.
  SMS_LOGIN_PHONE: 'LOGIN_PHONE',
  SMS_LOGIN_ACCOUNT: 'LOGIN_ACCOUNT',
  SMS_RESET_PASSWORK: 'RESET_PASSWORK',

  // The field of the profile that is edited.
  EditIdentityNo: '0',
  EditEmail: '1',
  EditQQ: '2',
  EditWechat: '3',

  // Level of a job.
  ...named('BOARD', 'DIRECTOR', 'MANAGER', 'SUPERVISOR', 'ORDINARY'),
} as const
