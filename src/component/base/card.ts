/** The white card on which the blocks of a page lie: `block: { ...card }`. */
export const card = {
  marginHorizontal: 12,
  marginTop: 10,
  borderRadius: 10,
  backgroundColor: 'white',
  boxShadow: '0 1px 6px rgba(40, 56, 120, 0.05)',
} as const

/** The white bar with the buttons at the lower edge of a page. */
export const foot = {
  flexDirection: 'row',
  backgroundColor: 'white',
  boxShadow: '0 -1px 6px rgba(30, 40, 90, 0.06)',
} as const
