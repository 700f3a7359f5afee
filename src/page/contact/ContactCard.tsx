/*
 * Lays out a person's page in layers: a scrolling coloured band with a card pulled up over it, and
 * above both a fixed bar with the back button. The scroll position decides whether that bar is
 * transparent or filled. The phone number is put before the caller's rows, so the first row is the
 * one that can carry the dial button. Loading the person and deciding what may be shown or dialled
 * is left to the caller.
 */
import { useState } from 'react'
import type { ReactNode } from 'react'
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native'
import { Picture as SharedPicture } from '@/assets/common'
import { Picture } from '@/assets/contact'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Avatar } from '@/component/picture/Avatar'
import { PublicImage } from '@/component/picture/PublicImage'
import { dial } from '@/platform/dial'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'

interface ContactCardProps {
  /**
   * The avatar is used twice: faintly across the band and in the round picture. Without one the
   * band stays plain.
   */
  person: { name: string; avatar?: string; phone?: string }
  /** Company or department and post, as far as they are known. */
  places: readonly (string | undefined)[]
  /** What is known beside the phone number. */
  rows: readonly (readonly [label: string, value?: string])[]
  /** Stands in place of a number that the person keeps from colleagues. */
  hidden?: string
  /**
   * Decides whether the dial button is drawn at all; a missing number merely disables and fades
   * it.
   */
  mayDial: boolean
  back: () => void
  /** A button over the right end of the head. */
  right?: ReactNode
  /**
   * Scrolls along below the card, whereas `right` is drawn outside the scroll view and stays in
   * place.
   */
  children?: ReactNode
}

/** The page of somebody whom one can ring up: colleague or counterparty. */
export function ContactCard({ person, places, rows, hidden, mayDial, back, right, children }: ContactCardProps) {
  // The empty default lets one test, `!phone`, cover both a missing and an empty number, and gives
  // `dial` a string.
  const { name, avatar, phone = '' } = person
  const bottom = useBottomSpace()
  // Turns true beyond an offset of 20: at 20 the bar is still transparent, at 21 it is filled.
  // Setting the same value again changes nothing, so scrolling matters only when it crosses that
  // limit.
  const [isMoved, setMoved] = useState(false)
  // The card starts 60 above the band's lower edge, thus 84 below the bar: with a `navHeight` of
  // 64 the band is 208 high and the card begins at 148. Labels serve as keys, so those in `rows`
  // must differ from each other and from the phone's. Places that are empty are dropped before
  // joining: 'A', undefined and 'B' give 'A-B'.
  return (
    <View role="main" style={styles.page}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <ScrollView
        contentContainerStyle={{ paddingBottom: bottom + 20 }}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setMoved(nativeEvent.contentOffset.y > 20)}
      >
        <View style={[styles.band, { height: 144 + Constants.navHeight }]}>
          {!!avatar && <PublicImage resource={avatar} resizeMode="cover" style={styles.shade} />}
        </View>
        <View style={[styles.card, { marginTop: -60 }]}>
          <View style={styles.face}>
            <Avatar avatar={avatar} name={name} size={100} />
          </View>
          <Text role="heading" style={styles.name}>
            {name}
          </Text>
          <Text style={styles.places}>{places.filter(Boolean).join('-')}</Text>
          {[['联系电话', phone] as const, ...rows].map(([label, value], index) => (
            <View key={label} style={[styles.row, index > 0 && styles.line]}>
              <View style={styles.texts}>
                <Text style={styles.label}>{label}</Text>
                <Text style={styles.value}>{hidden ?? value}</Text>
              </View>
              {!index && mayDial && (
                <PressArea
                  aria-label="拨打电话"
                  disabled={!phone}
                  style={[styles.dial, !phone && styles.pale]}
                  onPress={() => void dial(phone)}
                >
                  <Picture name="phone" width={22} />
                </PressArea>
              )}
            </View>
          ))}
        </View>
        {children}
      </ScrollView>
      <View
        style={[styles.bar, { height: Constants.navHeight, paddingTop: Constants.navMargin }, isMoved && styles.solid]}
      >
        <PressArea aria-label="返回" style={styles.back} onPress={back}>
          <SharedPicture name="nav_back" width={10} height={18} />
        </PressArea>
      </View>
      {right}
    </View>
  )
}

/**
 * Shared by the band and the filled bar, so that the bar looks like a piece of the band that
 * stayed behind.
 */
const band = '#5C5CF7'

/**
 * `bar` covers the full width above the scrolling content; `box-none` lets touches beside the back
 * button through to it. The radius of `face` is half its outer size: 100 for the picture plus
 * twice the border of 3 makes 106, hence 53. The minimum height of `value` keeps a row without a
 * value as high as one with a single line.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.pageBgColor },
  band: { backgroundColor: band, overflow: 'hidden' },
  shade: { width: '100%', height: '100%', opacity: 0.3 },
  card: { ...card, paddingHorizontal: 18, paddingBottom: 6 },
  face: { alignSelf: 'center', marginTop: -50, borderWidth: 3, borderColor: 'white', borderRadius: 53 },
  name: { ...bold, marginTop: 10, fontSize: 19, lineHeight: 27, textAlign: 'center', color: Color.text },
  places: {
    marginTop: 2,
    marginBottom: 10,
    fontSize: 13,
    lineHeight: 19,
    textAlign: 'center',
    color: Color.quietGray,
  },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 62 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Color.line },
  texts: { flex: 1, gap: 2, paddingVertical: 9 },
  label: { fontSize: 12, lineHeight: 17, color: Color.quietGray },
  value: { minHeight: 22, fontSize: 15, lineHeight: 22, color: Color.text },
  dial: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pale: { opacity: 0.3 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  // Over the card the white arrow would not be seen.
  solid: { backgroundColor: band },
  back: { width: 50, height: 44, justifyContent: 'center', paddingLeft: 15 },
})
