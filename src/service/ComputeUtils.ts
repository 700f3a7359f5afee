import { add, digitUppercase, mul, sub, toDecimal2, toThousands } from './money'

/** Exact arithmetic on money, and its texts. */
export const ComputeUtils = { add, sub, mul, toDecimal2, toThousands, digitUppercase }
