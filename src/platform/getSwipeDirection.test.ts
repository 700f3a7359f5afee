import { getSwipeDirection } from './getSwipeDirection'

// A busy machine would take its time between the swipe and the answer.
jest.spyOn(performance, 'now').mockReturnValue(10_000)

/** A swipe to the left from 200, that many ms ago. */
const swipe = (velocityX: number, absoluteX: number, { took = 400, bound = 0, moved = 0 } = {}) =>
  getSwipeDirection(
    { velocityX, velocityY: 0, absoluteX, absoluteY: 300 },
    {
      time: performance.now() - took,
      boundaries: { x: bound, y: 0 },
      position: { x: 200, y: 300 },
      translate: { x: moved, y: 0 },
    },
  )

test.each([
  ['a calm one turns', swipe(-200, 120), 'left'],
  ['one that came back does not', swipe(300, 150), undefined],
  ['one that came to rest does not', swipe(0, 120), undefined],
  ['an enlarged page is moved, not turned', swipe(-800, 60, { bound: 100, moved: -100 }), undefined],
  ['but a flick at its edge turns', swipe(-800, 60, { took: 100, bound: 100, moved: -100 }), 'left'],
  ['and away from its edge does not', swipe(-800, 60, { took: 100, bound: 100, moved: -20 }), undefined],
])('%s', (_case, direction, expected) => expect(direction).toBe(expected))
