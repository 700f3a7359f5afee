import { device } from '@/service/device'
import { log } from '@/service/log'
import { keptRecord, recordText } from '@/service/storage'

/** The last login with account and password. */
export interface AccountCredential {
  account: string
  password: string
}

/** The last login through one company's code, kept under that code. */
export interface CompanyCredential {
  phone: string
  password: string
}

/** What was typed for earlier logins, in the protected storage of the device. */
export const keptCredentials = {
  read: <Credential extends AccountCredential | CompanyCredential>(key: string) =>
    keptRecord<Credential>(key, device.credentials),
  /** In the background: without it the next login has to be typed again. */
  keep(key: string, credential: AccountCredential | CompanyCredential) {
    // The failure's own text may quote the record.
    device.credentials.set(key, recordText(credential)).catch(() => log('保存失败：', key))
  },
}
