import { Platform } from 'react-native'

/**
 * An iPhone's number pad has one sign for decimals alone: that of its region. Other keyboards also have the comma of
 * thousands.
 */
const isPoint = () => Platform.OS === 'ios' || (0.5).toLocaleString().includes(',')

/** Makes the comma that was just typed into a number its point. In a pasted "1,234.50" the comma means nothing. */
export const withPoint = (typed: string, held: string) =>
  !held.includes('.') && typed.replace(',', '') === held && isPoint() ? typed.replace(',', '.') : typed
