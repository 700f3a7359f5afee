import { pattern } from '../pattern'

type Text = string | null | undefined
type Empty = '' | 0 | false | null | undefined

/** True for nothing, 0, false and blanks of every kind; the text "0" is not empty. */
export const isEmptyString = (value: unknown): value is Empty => !value || String(value).trim() === ''

const matches = (expression: RegExp) => (text: Text) => expression.test(text ?? '')
/** These answer true when the text is wrong: callers then show the error. */
const breaks = (expression: RegExp) => (text: Text) => !expression.test(text ?? '')

/** No address is longer, and the rules take ever more time for a longer text. */
const longestEmail = 254
const longEmail = matches(/^\w+\S\w+@[A-Za-z0-9]+\S[A-Za-z0-9]+\S[A-Za-z0-9]+$/)
const imageTypes = ['jpg', 'JPG', 'png', 'PNG', 'jpeg', 'JPEG', 'bmp', 'BMP', 'HEIC', 'heic']

export const checks = {
  isEmptyString,
  isPhoneNumber: matches(/^1\d{10}$/),
  isIdentityNumber: matches(/^(\d{15}|\d{17}[\dXx])$/),
  isQQCode: matches(/[1-9]\d{4,}/),
  isWeChatCode: matches(/^[a-zA-Z][-_a-zA-Z0-9]{5,}$/),
  /** The first rule refuses short names such as li@qq.com, the second some addresses that are in use already. */
  isEmail: (text: Text) => (text?.length ?? 0) <= longestEmail && (longEmail(text) || pattern.validEmail(text)),
  isImageFileType: (name: Text) => imageTypes.some((type) => name?.includes(type)),

  isRecepitCode: breaks(/^[A-Za-z0-9]{10,12}$/),
  isRecepitNum: breaks(/^\d{8}$/),
  isRecepitCheckCode: breaks(/^\d{20}$/),
  isRecepitTin: breaks(/^[A-Za-z0-9]{10,25}$/),
  checkBillNumberCode: breaks(/^[A-Za-z0-9]{18}$/),
}
