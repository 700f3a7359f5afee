/** The first so many signs of a text that has more. */
export const shortened = (text: string | null | undefined, most: number) =>
  text && text.length > most ? `${text.slice(0, most)}...` : (text ?? '')
