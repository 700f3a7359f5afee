/*
 * Draws two document pages side by side in a 240 x 150 box, each laid out by the same component
 * from a title and a list of rows.
 */
import Svg, { G, Path, Rect, Text } from 'react-native-svg'
import { Color } from '@/service/Color'
import type { Drawing } from '../pictureTable'

const line = '#c9cfdf'

/**
 * Row n has its rule at y = 58 + 26n, so a fourth row ends at 136, while a fifth would land at
 * 162, outside the box. The row text is also the React key, so the rows of a sheet must differ.
 */
const Sheet = ({ x, title, rows }: { x: number; title: string; rows: string[] }) => (
  <G>
    <Rect x={x} y={5} width={112} height={140} rx={4} fill="#fff" stroke={line} />
    <Text x={x + 56} y={26} fontSize={11} fontWeight="bold" textAnchor="middle" fill="#48454e">
      {title}
    </Text>
    {rows.map((row, index) => (
      <G key={row}>
        <Path d={`M${x + 10} ${58 + index * 26}h92`} stroke={line} />
        <Text x={x + 10} y={52 + index * 26} fontSize={9} fill={index === 0 ? Color.themeColor : '#8a8f9c'}>
          {row}
        </Text>
      </G>
    ))}
  </G>
)

/** A property certificate, opened where it names its owner and its mortgages. */
export const PropertyPages = (look: Drawing) => (
  <Svg viewBox="0 0 240 150" {...look}>
    <Sheet x={5} title="不动产权证书" rows={['权利人', '共有情况', '坐落', '面积']} />
    <Sheet x={123} title="附记" rows={['抵押信息', '抵押权人', '登记日期', '备注']} />
  </Svg>
)
