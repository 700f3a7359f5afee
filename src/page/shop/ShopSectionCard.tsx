/*
 * Draws one section of the shop's home page as a card, with a title above a grid of its blocks,
 * and passes a pressed block to `open`.
 */
import { StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { SectionTitle } from '@/component/base/SectionTitle'
import type { ShopBlock, ShopSection } from '@/service/endpoints/shopApi'
import { PictureGrid } from './PictureGrid'

interface ShopSectionCardProps {
  section: ShopSection
  open: (block: ShopBlock) => void
}

/**
 * `Number` lets a `sort` of '1' match as well as 1; a missing one becomes NaN and gets the usual
 * margin.
 */
export const ShopSectionCard = ({ section, open }: ShopSectionCardProps) => (
  <View style={[styles.card, Number(section.sort) === 1 && styles.first]}>
    <SectionTitle text={section.title} hint={section.extra} style={styles.title} />
    <PictureGrid items={section.blockList ?? []} pictureOf={({ icon }) => icon} open={open} />
  </View>
)

const styles = StyleSheet.create({
  card: { ...card, marginTop: 5, paddingVertical: 14 },
  // It lies over the lower edge of the banner.
  first: { marginTop: -39 },
  title: { paddingHorizontal: 14 },
})
