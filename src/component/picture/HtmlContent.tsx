import { useEffect, useState } from 'react'
import { Image, useWindowDimensions } from 'react-native'
import type { StyleProp, TextStyle } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { htmlParagraphs } from '@/service/htmlParagraphs'
import { NetImage } from './NetImage'

interface HtmlContentProps {
  html: string | null | undefined
  /** Where the lines of its source end means nothing. */
  isPage?: boolean
  /** Pictures fill most of the window's height, whatever of them fits. Else they are whole. */
  cropsPictures?: boolean
  /** A whole picture was tapped. */
  enlarge?: (address: string) => void
  textStyle?: StyleProp<TextStyle>
}

/** A text with pictures that was written in HTML, drawn as plain texts and pictures as wide as the window. */
export function HtmlContent({ html, isPage, cropsPictures, enlarge, textStyle }: HtmlContentProps) {
  const { width, height } = useWindowDimensions()
  return htmlParagraphs(html ?? '', isPage).map((part, index) => {
    if (typeof part === 'string') {
      return (
        <Text key={index} style={textStyle}>
          {part}
        </Text>
      )
    }
    if (Array.isArray(part)) {
      return (
        <Text key={index} style={textStyle}>
          {part.map(({ text, isBold }, place) => (
            <Text key={place} style={isBold && bold}>
              {text}
            </Text>
          ))}
        </Text>
      )
    }
    const { picture } = part
    if (cropsPictures)
      return <NetImage key={index} imageUrl={picture} resizeMode="cover" style={{ width, height: height * 0.7 }} />
    return (
      <PressRow key={index} aria-label="查看图片" onPress={enlarge && (() => enlarge(picture))}>
        <WholePicture address={picture} width={width} />
      </PressRow>
    )
  })
}

/** Takes its height from the picture, once that is known. */
function WholePicture({ address, width }: { address: string; width: number }) {
  const [height, setHeight] = useState(width / 2)
  useEffect(() => {
    let wanted = true
    Image.getSize(
      address,
      (across, down) => {
        if (wanted && across) setHeight((width * down) / across)
      },
      () => {},
    )
    return () => {
      wanted = false
    }
  }, [address, width])
  return <NetImage imageUrl={address} resizeMode="contain" style={{ width, height }} />
}
