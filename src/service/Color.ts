/** The colours that the whole app shares. */
export const Color = {
  themeColor: '#3d5eff',
  navBgColor: '#3d5eff',
  whiteColor: '#ffffff',
  pageBgColor: '#F9F9F9',
  grayColor: '#808080',
  /** For small grey texts: readable on white and on the light grey of fields. */
  quietGray: '#6e6e6e',
  textBlack: '#101010',
} as const
