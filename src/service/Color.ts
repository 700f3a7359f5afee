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
  /** What is read first: titles and entered values. */
  text: '#333333',
  blackText: '#323332',
  /** Names and values in rows and cards. */
  rowText: '#48454e',
  slateText: '#5a5f6d',
  grayText: '#666666',
  /** What an empty field asks for, and names that stand back. */
  paleText: '#999999',
  /** Hairlines between rows. */
  line: '#e8eaef',
  /** Bands between blocks, fields and pale buttons. */
  paleGray: '#f4f4f4',
  /** Prices, marks and what deletes. */
  red: '#d92b31',
} as const
