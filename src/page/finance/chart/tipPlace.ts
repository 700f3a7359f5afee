interface Size {
  width: number
  height: number
}
export interface TipAnchor {
  x: number
  y: number
}
/** How far the tip may reach beyond the plot on each side: to the edges of its card. */
export interface Reach extends Record<'left' | 'top' | 'right' | 'bottom', number> {}

export type TipRule = (at: TipAnchor, tip: Size, plot: Size) => { left: number; top: number }

/** Over the bars of the pressed day. */
export const overBar: TipRule = ({ x, y }, tip) => ({
  left: x - tip.width / 2 + 15,
  top: y < 20 ? 0 : y - tip.height - 5,
})

/** To the right of the pressed dot and under it, as long as there is room. */
export const besideDot: TipRule = ({ x, y }, tip, plot) => ({
  left: plot.width - x < tip.width - 20 ? x - tip.width - 15 : x + 5,
  top: plot.height - y < tip.height + 20 ? y - tip.height - 5 : y,
})

/** Moves a tip as far as it needs to stay on its card. */
export function onCard({ left, top }: ReturnType<TipRule>, tip: Size, { reach, ...plot }: Size & { reach: Reach }) {
  const between = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most))
  return {
    left: between(left, -reach.left, plot.width + reach.right - tip.width),
    top: between(top, -reach.top, plot.height + reach.bottom - tip.height),
  }
}
