interface Box {
  x: number
  y: number
  width: number
  height: number
}
type Size = Pick<Box, 'width' | 'height'>

/** Free space at the edges of the window. */
export const popoverMargin = 8
/** Between the button and the menu: the arrow stands there. */
const gap = 8

/**
 * Where a menu opens: under its button and flush with the button's end, above it where there is more room, and always
 * inside the window. `arrow` is the place of the tip, measured from the menu's left edge.
 */
export function popoverPlace(button: Box, menu: Size, window: Size) {
  const fits = (from: number, size: number, room: number) =>
    Math.max(popoverMargin, Math.min(from, room - popoverMargin - size))
  const under = button.y + button.height + gap
  const over = button.y - gap - menu.height
  const isAbove = under + menu.height > window.height - popoverMargin && over >= popoverMargin
  const left = fits(button.x + button.width - menu.width, menu.width, window.width)
  const middle = button.x + button.width / 2 - left
  return {
    left,
    isAbove,
    top: fits(isAbove ? over : under, menu.height, window.height),
    arrow: Math.max(14, Math.min(middle, menu.width - 14)),
  }
}
