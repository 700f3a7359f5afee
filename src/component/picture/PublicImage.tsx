/*
 * Turns a storage key into a picture on the screen. An effect asks the service for the address,
 * and the reply is kept in state together with its key. The render chooses by that state: an empty
 * box without a key, a spinner while no reply fits the current key, the picture, or a text to
 * press for another try.
 */
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { ImageProps, ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { Spinner } from '@/component/base/Spinner'
import { Text } from '@/component/base/Text'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import { log } from '@/service/log'
import { NetImage } from './NetImage'

interface PublicImageProps {
  /** The storage key of a file in the public file store. */
  resource: string
  style?: StyleProp<ImageStyle>
  resizeMode?: ImageProps['resizeMode']
}

/** Shows a stored picture: it asks the service for the picture's address first. */
export function PublicImage({ resource, style, resizeMode }: PublicImageProps) {
  const [attempt, setAttempt] = useState(0)
  // Each answer names its picture: a late one must not show another person's face.
  const [answer, setAnswer] = useState<{ of: string; address: string | null }>()
  useEffect(() => {
    if (!resource) return
    // The cleanup clears it when the key or the attempt changes or the view goes, so an overtaken
    // request can no longer write the state.
    let wanted = true
    const take = (address: string | null) => {
      if (wanted) setAnswer({ of: resource, address })
    }
    Api.getPublicFile({ resource }).then(
      ({ data }) => take(data),
      (failure) => {
        log('获取公共图片error', failure)
        take(null)
      },
    )
    return () => {
      wanted = false
    }
  }, [resource, attempt])
  const retry = () => {
    // The failed answer still names this key: if it stayed, the retry text would stand there
    // instead of the spinner. The raised count is what runs the effect again.
    setAnswer(undefined)
    setAttempt(attempt + 1)
  }

  const box = [styles.box, style as StyleProp<ViewStyle>]
  if (!resource) return <View style={box} />
  if (answer?.of !== resource) {
    return (
      <View style={box}>
        <Spinner color={Color.themeColor} />
      </View>
    )
  }
  if (answer.address !== null) {
    return <NetImage style={style} resizeMode={resizeMode} imageUrl={answer.address} shortPath={resource} />
  }
  return (
    <Pressable role="button" style={box} onPress={retry}>
      <Text style={styles.retry}>点击重试</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  retry: { fontSize: 12, textAlign: 'center', color: '#aaaaaa' },
})
