/*
 * Shows the delivery addresses page by page and lets the user pick, add, change or delete one.
 * useOwnList keeps the rows under addressData in the screen's own state, and loadPage writes what
 * it fetched there through ownPage. The reload that comes with the list is handed to the pages for
 * a new and a changed address as updateAddressList, which gives them the means to refresh these
 * rows. A press on a row passes its address to the opener's callback, if there is one, and leaves.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/shop'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { WideButton } from '@/component/base/WideButton'
import { RefreshListView } from '@/component/list/RefreshListView'
import { SwipeRow } from '@/component/list/SwipeRow'
import { Page } from '@/component/page/Page'
import { useOwnList } from '@/screen/lists'
import { loadPage, ownPage } from '@/screen/loadPage'
import { unseen } from '@/screen/unseen'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import type { DeliveryAddress } from '@/service/endpoints/addressApi'
import { newList } from '@/store/pagedSlice'
import { deleteAddressUrl, setDefaultAddress } from './AddressActions'
import { DefaultTag } from './DefaultTag'
import type { ShopRoutes } from './routes'

/**
 * The key addressData is named again in useOwnList, in ownPage and in their type arguments, so it
 * can only be renamed in all of these places together.
 */
const start = { ...newList, addressData: [] as DeliveryAddress[] }
const none = { text: ' 暂无收货地址 ' }

/** Where goods can be sent. Opened from an order, a press chooses the address. */
export function AddressList() {
  const [, screen] = useScreen<typeof start, ShopRoutes['AddressList']>(start)
  const { params, navigation, dispatch } = screen
  const { list, reload } = useOwnList<DeliveryAddress, 'addressData'>(screen, 'addressData', {
    // held is what the list has before this page arrives, and its length picks the failure mode:
    // no rows give 'drops', 20 rows give 'keeps'.
    load: (page, held) => () =>
      loadPage({
        page,
        held,
        into: ownPage<DeliveryAddress, 'addressData'>(screen, 'addressData'),
        ask: (paging) => Api.getAddressList(paging),
        // What the user did to the rows may not have arrived: a list that can't be read anew goes.
        failure: held.length ? 'keeps' : 'drops',
        empty: none,
        noList: none,
      }),
  })
  // The callback runs before goBack, so the opener has the address before this page leaves. Opened
  // without params or without a callback, a press just goes back.
  const choose = (address: DeliveryAddress) => {
    params?.getAddressData?.(address)
    navigation.goBack()
  }
  return (
    <Page
      title="收货地址"
      bottom={
        <WideButton title="新建收货地址" onPress={() => navigation.push('NewAddress', { updateAddressList: reload })} />
      }
    >
      <RefreshListView
        {...list}
        renderItem={(address) => (
          <View style={styles.card}>
            <SwipeRow
              key={address.id}
              group
              name={`${address.name} ${placeOf(address)}`}
              onPress={() => choose(address)}
              actions={[
                {
                  title: '设为默认',
                  color: '#b4b8c2',
                  // The rows live in this screen's state and not in a slice, so the action is
                  // handed the screen along with the id.
                  press: () => dispatch(setDefaultAddress(address.id, screen)),
                },
                {
                  title: '删除',
                  // The reload goes along as a callback: the action decides when it runs, not the
                  // press.
                  press: () => dispatch(deleteAddressUrl(address.id, screen, () => unseen(reload))),
                },
              ]}
            >
              <AddressFacts
                address={address}
                edit={() => navigation.push('EditAddress', { item: address, updateAddressList: reload })}
              />
            </SwipeRow>
          </View>
        )}
      />
    </Page>
  )
}

/** Eleven digits of any kind. */
const masked = (phone: string) => phone.replace(/^(\d{3})\d{4}(\d{4})$/, '$1****$2')

/**
 * Joins the parts without separators and skips those that are empty or missing: province 甲省, city
 * 乙市, no county and address 1号 give 甲省乙市1号.
 */
const placeOf = ({ province, city, county, address }: DeliveryAddress) =>
  [province, city, county, address].filter(Boolean).join('')

/**
 * The phone is masked only if it is exactly eleven digits, 12345678901 becoming 123****8901; with
 * a dash or another length the pattern doesn't match and the text stays as it is. A missing phone
 * turns into '' first, because replace needs a string.
 */
const AddressFacts = ({ address, edit }: { address: DeliveryAddress; edit: () => void }) => (
  <View style={styles.facts}>
    <View style={[styles.line, styles.person]}>
      <Text style={styles.name}>{address.name}</Text>
      <Text style={styles.phone}>{masked(address.phone ?? '')}</Text>
      {address.isDefault && <DefaultTag />}
      <Text style={styles.zipcode}>{address.zipcode}</Text>
    </View>
    <View style={styles.line}>
      <Text style={styles.place}>{placeOf(address)}</Text>
      <PressArea aria-label="编辑" hitSlop={10} onPress={edit}>
        <Picture name="edit_address" width={20} />
      </PressArea>
    </View>
  </View>
)

/**
 * zipcode grows to fill what the name, phone and tag leave over, which puts it at the right edge.
 * place takes the remaining width, so a long address wraps instead of pushing the edit picture out
 * of the row.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 12, marginTop: 10, borderRadius: 8, overflow: 'hidden' },
  facts: { gap: 8, padding: 15 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  person: { flexWrap: 'wrap', rowGap: 2 },
  name: { ...bold, fontSize: 15, lineHeight: 21, color: Color.text },
  phone: { fontSize: 14, color: Color.grayText },
  zipcode: { flexGrow: 1, fontSize: 12, textAlign: 'right', color: Color.quietGray },
  place: { flex: 1, fontSize: 14, lineHeight: 20, color: Color.grayText },
})
