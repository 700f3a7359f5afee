import { useWindowDimensions } from 'react-native'
import type { StyleProp, TextStyle } from 'react-native'
import { Text } from '@/component/base/Text'
import { htmlParagraphs } from '@/service/htmlParagraphs'
import { NetImage } from './NetImage'

interface HtmlContentProps {
  html: string | null | undefined
  /** Where the lines of its source end means nothing. */
  isPage?: boolean
  textStyle?: StyleProp<TextStyle>
}

/** A text with pictures that was written in HTML, drawn as plain texts and pictures as wide as the window. */
export function HtmlContent({ html, isPage, textStyle }: HtmlContentProps) {
  const { width, height } = useWindowDimensions()
  return htmlParagraphs(html ?? '', isPage).map((part, index) =>
    typeof part === 'string' ? (
      <Text key={index} style={textStyle}>
        {part}
      </Text>
    ) : (
      <NetImage key={index} imageUrl={part.picture} resizeMode="cover" style={{ width, height: height * 0.7 }} />
    ),
  )
}
