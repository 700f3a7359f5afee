/*
 * Supplies the line version of the cash flow chart: the shared CashFlowChart calls back with the
 * plot and the days, and gets the drawing and the touch areas from here. Expense and income are
 * handled alike by walking through sides, so a line, its dots and its tip stay in step.
 */
import { line } from 'd3-shape'
import { Circle, G, Path } from 'react-native-svg'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'
import { CashFlowChart } from './chart/CashFlowChart'
import type { CashFlowChartProps, PlottedDay, Target } from './chart/CashFlowChart'
import type { Plot } from './chart/ChartFrame'
import { besideDot } from './chart/tipPlace'

/**
 * Matched to sides by place: the first colour is the expense, the second the income. Reordering
 * one list means reordering the other.
 */
const colours = ['rgba(253, 90, 48, 0.85)', 'rgba(80, 110, 255, 0.85)'] as const
const sides = ['expense', 'income'] as const
const names = { expense: '支出', income: '收入' }

const Lines = ({ plot, days }: { plot: Plot; days: readonly PlottedDay[] }) =>
  sides.map((side, place) => {
    const path = line<PlottedDay>()
      .x((_, index) => plot.x(index))
      .y((day) => plot.y(day[side]))
    return (
      <G key={side} stroke={colours[place]}>
        <Path d={path(days as PlottedDay[]) ?? ''} fill="none" strokeWidth={3} />
        {days.map((day, index) => (
          <Circle key={index} cx={plot.x(index)} cy={plot.y(day[side])} r={4} fill={Color.whiteColor} strokeWidth={2} />
        ))}
      </G>
    )
  })

/** Between the two dots of a day the upper one takes the upper half of the way. */
const targets = (plot: Plot, days: readonly PlottedDay[], unit: string): Target[] =>
  days.flatMap((day, index) => {
    // A full step wide and centred on the day: with a step of 40 and the day at 100 it runs from
    // 80 to 120, where the next one begins.
    const column = { left: plot.x(index) - plot.step / 2, width: plot.step }
    // Heights count downwards from the top. In a plot 200 high, with the expense at 40 and the
    // income at 120, the middle is 80: the expense answers from 0 to 80, the income from 80 to
    // 200.
    const middle = (plot.y(day.expense) + plot.y(day.income)) / 2
    return sides.map((side) => {
      // On equal amounts the expense counts as the upper one and the income as the lower, so both
      // can still be touched although their dots coincide.
      const isUpper = side === 'expense' ? day.expense >= day.income : day.income > day.expense
      return {
        ...column,
        top: isUpper ? 0 : middle,
        height: isUpper ? middle : plot.height - middle,
        at: { x: plot.x(index), y: plot.y(day[side]) },
        tip: names[side] + toThousands(day[side]) + unit,
      }
    })
  })

/** The income and expense of each day as two lines. */
export const CashFlowLineChart = (props: CashFlowChartProps) => (
  <CashFlowChart
    {...props}
    colours={colours}
    markStyle={(borderColor) => ({ borderWidth: 1, borderColor })}
    drawing={(plot, days) => <Lines plot={plot} days={days} />}
    targets={targets}
    tipRule={besideDot}
    tipStyle={{ borderRadius: 5 }}
  />
)
