import type { ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface Drawing {
  width: number
  height: number
  color?: string
  strokeWidth?: number
}

interface PictureProps<Name extends string> {
  name: Name
  width: number
  height?: number
  color?: string
  strokeWidth?: number
  style?: StyleProp<ViewStyle>
}

/**
 * Makes the picture component of one area from its table of names and drawings. An entry is a line icon
 * (`import Bell from 'lucide-react-native/icons/bell'`) or a drawing of our own. A misspelt name does not compile.
 */
export function pictureTable<Name extends string>(table: Record<Name, ComponentType<Drawing>>) {
  return function Picture({ name, width, height = width, style, ...look }: PictureProps<Name>) {
    const Shape = table[name] as ComponentType<Drawing & { style?: StyleProp<ViewStyle> }>
    return <Shape width={width} height={height} style={style} {...look} />
  }
}
