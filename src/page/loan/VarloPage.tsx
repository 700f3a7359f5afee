/*
 * Draws the start page for loans: a banner, two entries to the application forms and the list of
 * the user's own loans. The list comes from the varloReducer slice and is loaded with
 * getVarloPage, while the banners lie in the screen's own state. One function renews both, and it
 * serves the list as well as the forms, which get it as a route param. A press on a loan opens its
 * detail by id. The share button fetches a card, and the action hands it to the popup.
 */
import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture as Arrow } from '@/assets/common'
import { Picture } from '@/assets/loan'
import { card } from '@/component/base/card'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { SectionTitle } from '@/component/base/SectionTitle'
import { Text } from '@/component/base/Text'
import { RefreshListView } from '@/component/list/RefreshListView'
import { NavBar } from '@/component/page/NavBar'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { BannerCarousel } from '@/component/picture/BannerCarousel'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { LoanApplication } from '@/service/endpoints/loanApi'
import { moneyOrNothing } from '@/service/money'
import { Tool } from '@/service/Tool'
import { getVarloBannar, getVarloPage, getVarloShare, setVarloListFooter } from './LoanActions'
import { LoanSharePopup } from './LoanSharePopup'
import type { LoanSharePopupHandle } from './LoanSharePopup'

/**
 * LoanBanner takes the type of its props from here as well, so the cast on the empty array serves
 * both.
 */
const start = { bannerList: [] as { image: string }[] }

/** The ways to a loan, and the user's own applications. */
export function VarloPage() {
  // The action gets the screen itself, because it writes the banners with setState. The name
  // sharePopup has to be the same in this type, in screen.part below and in getVarloShare, which
  // calls show on it.
  const [{ bannerList }, screen] = useScreen<typeof start, undefined, { sharePopup: LoanSharePopupHandle }>(
    start,
    (page) => page.dispatch(getVarloBannar(page)),
  )
  const { navigation, dispatch } = screen
  // Decides the colour behind the back button: clear up to an offset of 50, the bar's default
  // beyond it. At the top the banner thus shows through.
  const [isMoved, setMoved] = useState(false)
  const { list, reload } = useSliceList('varloReducer', { load: getVarloPage, footer: setVarloListFooter })
  // The forms hold on to this function, and applyLoan calls it once an application is filed. The
  // list under the form is then loaded again before the user comes back to it.
  const refreshList = () => {
    reload()
    dispatch(getVarloBannar(screen))
  }
  // Goes into the list as its header and so scrolls with the loans, whereas the bar stays in place
  // above it.
  const head = (
    <>
      <LoanBanner bannerList={bannerList} />
      <View style={styles.tiles}>
        <LoanEntryTile
          title="我有房产"
          titleColor={Color.themeColor}
          subTitle="最快三天放款"
          image="varlo_home"
          onPress={() => navigation.push('ApplyLoanHouse', { refreshList })}
        />
        <View style={styles.between} />
        <LoanEntryTile
          title="我有信用"
          titleColor={Color.red}
          subTitle="最快当天放款"
          image="varlo_credit"
          onPress={() => navigation.push('ApplyLoanCredit', { refreshList })}
        />
      </View>
      <SectionTitle text="贷款记录" style={styles.title} />
    </>
  )
  return (
    <Page bar={false}>
      <RefreshListView
        {...list}
        onRefresh={refreshList}
        keepsHead
        scrolled={(offset) => setMoved(offset > 50)}
        headerView={() => head}
        renderItem={(loan) => (
          <LoanRecordCard loan={loan} open={() => navigation.push('VarloDetail', { id: loan.id })} />
        )}
      />
      <View style={styles.bar}>
        <NavBar hideLeft={false} navBack={navigation.goBack} backColor={isMoved ? undefined : 'clear'} />
      </View>
      <NavBarButton label="分享" rightFunc={() => dispatch(getVarloShare(screen))}>
        <Picture name="varlo_share" width={24} />
      </NavBarButton>
      <LoanSharePopup ref={screen.part('sharePopup')} />
    </Page>
  )
}

/**
 * The carousel and the page's own picture share this height, so the tiles below keep their place
 * when the first banners arrive. It has to stand above styles, which reads it as soon as the
 * module loads.
 */
const bannerHeight = 190

function LoanBanner({ bannerList }: typeof start) {
  // The page's own picture is at most 375 wide and keeps the ratio of 375 to 110. A window of 360
  // gives 360 by 105.6, one of 430 gives 375 by 110. It stands at the bottom of the banner area,
  // and the theme colour fills the rest.
  const width = Math.min(375, useWindowDimensions().width)
  // The list is empty before the reply, too, so the own picture is what the user sees first.
  return bannerList.length ? (
    <BannerCarousel bannerHeight={bannerHeight} bannerList={bannerList} />
  ) : (
    <View style={styles.ownBanner}>
      <Picture name="varlo_bannar" width={width} height={(width * 110) / 375} />
    </View>
  )
}

interface LoanEntryTileProps {
  title: string
  titleColor: string
  subTitle: string
  image: 'varlo_home' | 'varlo_credit'
  onPress: () => void
}

/**
 * The words take the width that the picture leaves, and the tiles share their row equally, since
 * both have a flex of 1.
 */
const LoanEntryTile = ({ title, titleColor, subTitle, image, onPress }: LoanEntryTileProps) => (
  <PressRow style={styles.tile} onPress={onPress}>
    <View style={styles.words}>
      <FitText style={[styles.tileTitle, { color: titleColor }]}>{title}</FitText>
      <FitText style={styles.tileLine}>{subTitle}</FitText>
    </View>
    <Picture name={image} width={40} />
  </PressRow>
)

function LoanRecordCard({ loan, open }: { loan: LoanApplication; open: () => void }) {
  // When this comes back empty, the card says 暂未放款 instead and takes the colour of waiting, so a
  // missing amount is not read as a sum.
  const amount = moneyOrNothing(loan.amount)
  return (
    <PressRow style={styles.card} onPress={open}>
      <Picture name={loan.type === Constants.LOAN_MORTGAGE ? 'mortgage' : 'credit'} width={40} />
      <View style={styles.facts}>
        <View style={styles.line}>
          <View style={styles.room}>
            <FitText style={[styles.amount, !amount && styles.waiting]}>{amount || '暂未放款'}</FitText>
          </View>
          <Text style={styles.small}>{loan.statusText}</Text>
        </View>
        <Text style={styles.small}>申请时间：{Tool.getDate(loan.createTime, 'yyyy-MM-dd hh:mm:ss')}</Text>
      </View>
      <Arrow name="right_arrow" width={8} height={13} />
    </PressRow>
  )
}

/**
 * The bar lies over the list and spans its full width. With box-none it takes no touches itself:
 * they reach its buttons or else go through to the banner beneath.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  ownBanner: {
    height: bannerHeight,
    justifyContent: 'flex-end',
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: Color.themeColor,
  },
  tiles: { flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  between: { width: StyleSheet.hairlineWidth, height: 40, backgroundColor: '#dfe2e9' },
  tile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 18 },
  words: { flex: 1, gap: 4 },
  tileTitle: { ...bold, fontSize: 20, lineHeight: 28 },
  tileLine: { ...bold, fontSize: 12, lineHeight: 17, color: Color.quietGray },
  title: { paddingHorizontal: 15, paddingTop: 16, paddingBottom: 4 },
  card: { ...card, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  facts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  room: { flex: 1 },
  amount: { ...bold, fontSize: 18, lineHeight: 25, color: Color.red },
  waiting: { color: Color.rowText },
  small: { fontSize: 12, lineHeight: 18, color: Color.quietGray },
})
