/*
 * Greets the user and offers three ways on: to create a company, to join one, or to look at
 * earlier requests to join. It loads nothing and keeps no state, as each press merely navigates to
 * another route. The two main ways share one kind of row, and the third is a text button at the
 * foot of the page.
 */
import { StyleSheet, View } from 'react-native'
import { Picture as Arrow } from '@/assets/common'
import { Picture } from '@/assets/company'
import { bold, medium } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Page } from '@/component/page/Page'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'

/** Where somebody without a company begins. */
export function CompareLogined() {
  // The state is skipped because it stays empty; the page needs useScreen for the navigation
  // alone.
  const [, { navigation }] = useScreen({})
  return (
    <Page title="欢迎使用Fenvora" white>
      <Text style={styles.heading}>欢迎使用Fenvora</Text>
      <Text style={styles.hint}>请选择你的目的地</Text>
      <Destination
        title="创建一个企业"
        text="创建属于您的企业并邀请员工加入"
        onPress={() => navigation.navigate('NewCompany')}
      />
      <Destination
        title="加入一个企业"
        text="加入已创建的企业并开始工作"
        onPress={() => navigation.navigate('SearchCompany')}
      />
      <TextButton
        title="历史加入申请 >> "
        onPress={() => navigation.navigate('ApplyJoinHistory')}
        bgStyle={styles.history}
        textStyle={styles.link}
      />
    </Page>
  )
}

/**
 * The picture is fixed here and not a prop, so both rows show the same one and differ by their
 * words only. Those take the free width, which keeps the arrow at the right edge however short
 * they are.
 */
const Destination = ({ title, text, onPress }: { title: string; text: string; onPress: () => void }) => (
  <PressRow style={styles.card} onPress={onPress}>
    <Picture name="login_new_company" width={64} />
    <View style={styles.words}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
    <Arrow name="right_arrow" width={8} height={13} />
  </PressRow>
)

/**
 * The automatic top margin of history takes up the height left over and so pushes the button down.
 * That works as long as the page is higher than its content.
 */
const styles = StyleSheet.create({
  heading: { ...bold, marginTop: 36, marginHorizontal: 25, fontSize: 26, color: Color.textBlack },
  hint: { marginTop: 8, marginBottom: 24, marginHorizontal: 25, fontSize: 15, color: Color.quietGray },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginHorizontal: 20,
    marginBottom: 16,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: 'white',
    boxShadow: '0 4px 16px rgba(30, 40, 90, 0.07)',
  },
  words: { flex: 1, gap: 5 },
  title: { ...bold, fontSize: 17, color: Color.text },
  text: { fontSize: 13, color: Color.quietGray },
  history: { alignSelf: 'center', marginTop: 'auto', marginBottom: 16, paddingVertical: 10, paddingHorizontal: 20 },
  link: { ...medium, fontSize: 14, color: Color.themeColor },
})
