/*
 * Lists the categories of one direction; tapping one hands it to the opener and closes the page. A
 * popup adds a new category: it saves the name, looks the result up in a fresh listing and passes
 * it to the page, which appends it. Adding does not choose, so the user still has to tap the new
 * row.
 */
import { useRef } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { ButtonPair } from '@/component/base/ButtonPair'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Page } from '@/component/page/Page'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { TextInputRow } from '@/component/row/TextInputRow'
import { ask } from '@/screen/ask'
import { useOnce } from '@/screen/forms'
import { newest, submitOnce } from '@/screen/submitOnce'
import { useScreen } from '@/screen/useScreen'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import type { ContractCategory, ContractType } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import type { ContractRoutes } from './routes'

/** The categories of one direction, to choose one or to add one. */
export function ContractLabel() {
  const [{ categories }, screen] = useScreen<{ categories: ContractCategory[] }, ContractRoutes['ContractLabel']>(
    { categories: [] },
    ({ params, setState }) =>
      void ask(() => Api.contractLabel({ type: params.type }), {
        // A reply without data leaves the list as it is, so the rows can always be mapped.
        done(categories) {
          if (categories) setState({ categories })
        },
      }),
  )
  const popup = useRef<PopupHandle>(null)
  const { type, getContractType } = screen.params
  // Hands the category over before going back, so the opener already has it when it shows again.
  const choose = (category: ContractCategory) => {
    getContractType?.(category)
    screen.navigation.goBack()
  }
  // Appends to the list as it is now, because saving takes time and the render that made this
  // function may be outdated. The page does not read its list again.
  const take = (added: ContractCategory) => {
    popup.current?.hide()
    screen.setState({ categories: [...screen.state.categories, added] })
  }
  return (
    <Page title="合同类型">
      <View style={styles.card}>
        <View style={styles.head}>
          <Text style={styles.title}>{`${type === 'GAIN' ? '收款' : '付款'}类合同`}</Text>
          <TextButton
            title="新增子分类"
            onPress={() => popup.current?.show()}
            bgStyle={styles.add}
            textStyle={styles.addText}
          />
        </View>
        <ScrollView>
          {categories.map((category) => (
            <PressRow key={category.id} style={styles.row} onPress={() => choose(category)}>
              <Text style={styles.name}>{category.name}</Text>
            </PressRow>
          ))}
        </ScrollView>
      </View>
      <Popup ref={popup} {...popupRules.AddSubCategoryPopup}>
        <AddSubCategoryPopup type={type} newType={take} hide={() => popup.current?.hide()} />
      </Popup>
    </Page>
  )
}

interface AddSubCategoryPopupProps {
  type: ContractType
  /**
   * Gets the category as the service lists it, with its id, which the rows need as key.
   */
  newType: (category: ContractCategory) => void
  hide: () => void
}

function AddSubCategoryPopup({ type, newType, hide }: AddSubCategoryPopupProps) {
  // A ref, because typing needs no redraw and the row keeps its own text. The ref itself, not only
  // its text, is also handed to submitOnce.
  const name = useRef('')
  const save = useOnce(async () => {
    if (Tool.isEmptyString(name.current)) return Tool.showToast('请输入子分类名称')
    // Fixed at the tap, so that later typing changes neither what is sent nor what is compared.
    const wanted = { type, name: name.current }
    // Used twice: to watch for the new category and to find it after saving. No data counts as an
    // empty list.
    const all = async () => (await Api.contractLabel({ type })).data ?? []
    // The listing is a bare array, so it is wrapped as { data: { list } } for newest. An entry is
    // recognised by comparing it with the wanted one on its name.
    const place = {
      name: '合同类型',
      watch: newest(
        async () => ({ data: { list: await all() } }),
        (category) => isLike(category, wanted, 'name'),
      ),
    }
    // The created category is known by what arrived, which is matched against the ids in a fresh
    // listing. Both sides are turned into strings, so 12 and '12' are the same.
    const add = async () => {
      const reply = await submitOnce(name, place, Api.createContractLabel, wanted)
      // With nothing arrived there is no id to look for, so the reply goes on unchanged for ask to
      // deal with.
      if (!reply.arrived) return reply
      return { ...reply, data: (await all()).find(({ id }) => String(id) === String(reply.arrived)) }
    }
    // If the id is not in the listing, added is undefined and the message or the default text is
    // shown. The popup then stays open with the name still in it, as only newType closes it.
    await ask(add, {
      done(added, msg) {
        if (added) newType(added)
        else Tool.showToast(msg || '新增失败，请重试')
      },
    })
  })
  // The card follows the window: a width of 360 gives 300. The hook is called inside the JSX, so
  // no early return may come before it.
  return (
    <ClosableCard width={useWindowDimensions().width - 60} close={hide}>
      <View style={styles.popup}>
        <Text style={styles.popupTitle}>新增子分类</Text>
        <TextInputRow
          name="子分类名称"
          isRequest
          words
          placeHolder="请输入"
          onChangeText={(text) => {
            name.current = text
          }}
        />
        <ButtonPair other={['取消', hide]} main={['确定', save]} />
      </View>
    </ClosableCard>
  )
}

const styles = StyleSheet.create({
  card: { ...card, flex: 1, marginBottom: 10, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 15 },
  title: { ...bold, fontSize: 16, lineHeight: 22, color: Color.text },
  add: { height: 30, paddingHorizontal: 14, borderRadius: 15, backgroundColor: Color.themeColor },
  addText: { fontSize: 13, color: 'white' },
  row: { paddingHorizontal: 15, paddingVertical: 13 },
  name: { fontSize: 15, lineHeight: 22, color: Color.rowText },
  popup: { alignSelf: 'stretch', paddingVertical: 10 },
  popupTitle: { ...bold, marginVertical: 10, fontSize: 17, lineHeight: 24, textAlign: 'center', color: Color.text },
})
