/** The company's seals, in the order in which they are always named. */
export const sealNames = ['公章', '法人章', '合同章', '财务章'] as const

/** The ticked seals after a tap on one of them. */
export const toggled = (ticked: readonly string[], name: string) =>
  sealNames.filter((seal) => ticked.includes(seal) !== (seal === name))
