const capitals = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ'
const letters = capitals + 'abcdefghijklmnopqrstuvwxyz'

const draw = (count: number, character: () => string) => Array.from({ length: count }, character).join('')

/** Names for files and list elements. Not for secrets. */
export const random = {
  randomstring: (count: number) => draw(count, () => letters[Math.floor(62 * Math.random())]),
  generateMixed: (count: number) => draw(count, () => capitals[Math.ceil(35 * Math.random())]),
}
