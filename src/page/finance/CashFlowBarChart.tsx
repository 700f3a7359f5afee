import { Rect } from 'react-native-svg'
import { toThousands } from '@/service/money'
import { CashFlowChart } from './chart/CashFlowChart'
import type { CashFlowChartProps, PlottedDay, Target } from './chart/CashFlowChart'
import type { Plot } from './chart/ChartFrame'
import { overBar } from './chart/tipPlace'

const colours = ['#FEB23A', '#2E65FD'] as const

/** The two bars of a day stand side by side over its label; many days make them thinner. */
function barsAt(plot: Plot, index: number) {
  const thickness = Math.min(10, plot.step * 0.35)
  const gap = Math.min(3, plot.step * 0.1)
  const expense = plot.x(index) - thickness - gap / 2
  return { thickness, expense, income: expense + thickness + gap }
}

/** A bar stands on 0, or hangs down from there. */
const topOf = (plot: Plot, value: number) => plot.y(Math.max(0, value))

function Bars({ plot, days }: { plot: Plot; days: readonly PlottedDay[] }) {
  const zero = plot.y(0)
  return days.flatMap((day, index) => {
    const bars = barsAt(plot, index)
    return (['expense', 'income'] as const).map((side, place) => (
      <Rect
        key={`${index} ${side}`}
        x={bars[side]}
        y={topOf(plot, day[side])}
        width={bars.thickness}
        height={Math.abs(plot.y(day[side]) - zero)}
        fill={colours[place]}
      />
    ))
  })
}

/** Both halves of a day tell its expense and its income. */
const targets = (plot: Plot, days: readonly PlottedDay[], unit: string): Target[] =>
  days.flatMap((day, index) => {
    const text = (amount: number) => toThousands(amount) + unit
    const tip = `支出:${text(day.expense)}\n收入:${text(day.income)}`
    const half = Math.min(plot.step / 2, plot.width / 2)
    const at = (value: number) => ({ x: barsAt(plot, index).expense, y: topOf(plot, value) })
    return [
      { left: plot.x(index) - half, width: half, at: at(day.expense), tip },
      { left: plot.x(index), width: half, at: at(day.income), tip },
    ]
  })

/** The income and expense of each day as two bars. */
export const CashFlowBarChart = (props: CashFlowChartProps) => (
  <CashFlowChart
    {...props}
    colours={colours}
    markStyle={(backgroundColor) => ({ backgroundColor })}
    fromZero
    drawing={(plot, days) => <Bars plot={plot} days={days} />}
    targets={targets}
    tipRule={overBar}
    tipStyle={{ borderRadius: 6 }}
  />
)
