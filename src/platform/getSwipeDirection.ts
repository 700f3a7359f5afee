interface Point {
  x: number
  y: number
}

interface Swipe {
  /** When the finger came down, in the clock of `performance`. */
  time: number
  /** How far the enlarged page can be moved either way: not at all in its own size. */
  boundaries: Point
  /** Where the finger came down. */
  position: Point
  /** How far the page was moved. */
  translate: Point
}

/**
 * Which way a swipe turns the pages of the gallery: its speed when the finger lifts decides, however long it took.
 * An enlarged page is moved about first: there only a quick flick at its edge turns.
 */
export function getSwipeDirection(
  end: { absoluteX: number; absoluteY: number; velocityX: number; velocityY: number },
  { time, boundaries, position, translate }: Swipe,
) {
  'worklet'
  const isFlick = performance.now() - time <= 175
  const turns = (speed: number, way: number, bound: number, place: number) =>
    Math.abs(way) >= 20 &&
    speed * way > 0 &&
    place === Math.sign(speed) * bound &&
    (bound > 0 ? isFlick && Math.abs(speed) >= 500 : Math.abs(speed) >= 100)

  const { velocityX, velocityY, absoluteX, absoluteY } = end
  if (turns(velocityX, absoluteX - position.x, boundaries.x, translate.x)) return velocityX > 0 ? 'right' : 'left'
  if (turns(velocityY, absoluteY - position.y, boundaries.y, translate.y)) return velocityY > 0 ? 'down' : 'up'
  return undefined
}
