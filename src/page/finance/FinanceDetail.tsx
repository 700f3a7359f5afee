/*
 * Shows two tabs of key figures, each with its own request, and a title bar button that switches
 * how they are drawn. The tabs also differ in the formatter for list amounts: toThousands for the
 * first, toDecimal2 for the second.
 */
import { useState } from 'react'
import { Picture } from '@/assets/finance'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { Api } from '@/service/Api'
import { toDecimal2, toThousands } from '@/service/money'
import { FinanceSummaryTab } from './FinanceSummaryTab'

/** The company's key figures of this period and of this year, as rings or as a list. */
export function FinanceDetail() {
  // Held above the tabs so that one press switches both. The button's label and icon name the view
  // that a press leads to, not the current one.
  const [asRings, setAsRings] = useState(true)
  return (
    <Page
      title="财务概要"
      right={
        <NavBarButton label={asRings ? '列表' : '图表'} rightFunc={() => setAsRings(!asRings)}>
          <Picture name={asRings ? 'style_list' : 'style_pie'} width={20} />
        </NavBarButton>
      }
    >
      <SwipeTabs
        underlined
        tabs={[
          [
            '本期',
            <FinanceSummaryTab asRings={asRings} load={() => Api.getCurrentFinanceDetail()} text={toThousands} />,
          ],
          ['本年', <FinanceSummaryTab asRings={asRings} load={() => Api.getYearFinanceDetail()} text={toDecimal2} />],
        ]}
      />
    </Page>
  )
}
