import type { ComponentType, ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Circle, Path } from 'react-native-svg'
import { Color } from '@/service/Color'
import type { Drawing } from '../pictureTable'

type Styled = Drawing & { style?: StyleProp<ViewStyle> }

/** A line icon in the colour and weight that this app gives it. */
export const toned = (Icon: ComponentType<Styled>, colour: string, weight = 2) =>
  function Toned({ color = colour, strokeWidth = weight, ...look }: Styled) {
    return <Icon color={color} strokeWidth={strokeWidth} {...look} />
  }

const tips = { left: 'M9 1 1 9l8 8', right: 'm1 1 8 8-8 8', up: 'm1 9 8-8 8 8', down: 'm1 1 8 8 8-8' }

/** An arrow that fills its box, so that it can be placed to the unit. */
export const arrow = (to: keyof typeof tips, colour: string, weight = 1.6) =>
  function Arrow({ color = colour, strokeWidth = weight, style, ...look }: Styled) {
    const box = to === 'left' || to === 'right' ? '-0.5 -0.5 11 19' : '-0.5 -0.5 19 11'
    return (
      <Svg viewBox={box} fill="none" style={[style]} {...look}>
        <Path d={tips[to]} stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round" />
      </Svg>
    )
  }

function Round({ children, style, ...look }: Omit<Styled, 'color'> & { children: ReactNode }) {
  return (
    <Svg viewBox="0 0 20 20" fill="none" style={[style]} {...look}>
      {children}
    </Svg>
  )
}

const shapes = {
  tick: 'm5.8 10.3 2.9 2.9 5.5-5.9',
  cross: 'm6.8 6.8 6.4 6.4m0-6.4-6.4 6.4',
  minus: 'M5.8 10h8.4',
  plus: 'M5.8 10h8.4M10 5.8v8.4',
  warning: 'M10 5.2v5.6m0 3.3v.1',
}

/** A filled disc with a white sign on it. */
export const disc = (sign: keyof typeof shapes, colour: string = Color.themeColor) =>
  function Disc({ color = colour, strokeWidth = 1.7, ...look }: Styled) {
    return (
      <Round {...look}>
        <Circle cx={10} cy={10} r={10} fill={color} />
        <Path d={shapes[sign]} stroke="#fff" strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round" />
      </Round>
    )
  }

/** A thin ring, with or without a sign in it. */
export const ring = (sign: keyof typeof shapes | null, colour: string) =>
  function Ring({ color = colour, strokeWidth = 1.2, ...look }: Styled) {
    return (
      <Round {...look}>
        <Circle cx={10} cy={10} r={9.2} stroke={color} strokeWidth={strokeWidth} />
        {sign && <Path d={shapes[sign]} stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" />}
      </Round>
    )
  }

/** A plus that fills its box. */
export function Plus({ color = '#fff', strokeWidth = 2, ...look }: Styled) {
  return (
    <Round {...look}>
      <Path d="M10 1v18M1 10h18" stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" />
    </Round>
  )
}
