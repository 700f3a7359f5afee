/*
 * Lets the user search for a company, pick it and go on to its login page. Typing and the search
 * button both end in `find`, which fills `found`; a pressed row becomes `chosen` and shows its
 * logo, and a press on the logo runs `enter`. Searches may overlap, so `overtake` decides whose
 * answer still counts. The visitor link at the top skips all this and opens `LoginIndex`.
 */
import {
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StatusBar,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native'
import { Picture } from '@/assets/company'
import { endEditing } from '@/component/base/editing'
import { bold, medium } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { CommitInput } from '@/component/row/CommitInput'
import { ask } from '@/screen/ask'
import { overtake } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { device } from '@/service/device'
import type { GatewayCompany } from '@/service/endpoints/corpListApi'
import { deviceEvents } from '@/service/events'
import { log } from '@/service/log'
import { recordText } from '@/service/storage'
import { Tool } from '@/service/Tool'
import { CompanyLogo } from './CompanyLogo'

interface SelectState {
  text: string
  found: GatewayCompany[]
  /**
   * Absent until a row is picked, and again after a search without a match. The logo, and with it
   * the way to the login, is drawn only while this is set.
   */
  chosen?: GatewayCompany
}

/** Where the login with a company's code begins: the user finds the company. */
export function SelectCompany() {
  const [{ text, found, chosen }, screen] = useScreen<SelectState>({ text: '', found: [] })
  const { width, height } = useWindowDimensions()
  // Searches on every change and passes no `failed` text, unlike `search`, where the user asked
  // explicitly. The state takes the text first because the input shows its value from there; an
  // emptied input starts no search.
  const type = (text: string) => {
    screen.setState({ text })
    if (!Tool.isEmptyString(text)) find(text, screen)
  }
  // For the keyboard's search key and the magnifier button. It closes the keyboard, and unlike
  // typing it answers an empty text with a hint and hands `find` a text for failures.
  const search = () => {
    endEditing()
    if (Tool.isEmptyString(text)) Tool.showToast('请输入企业名称')
    else find(text, screen, Constants.Net_Err)
  }
  const choose = (chosen: GatewayCompany) => {
    endEditing()
    // What an earlier search still finds no longer matters.
    overtake(screen)
    // One update swaps the list for the logo. Without the empty `found` the rows would stay on
    // show below the chosen company.
    screen.setState({ chosen, found: [] })
  }
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <View style={StyleSheet.absoluteFill}>
        <Picture name="select_company_bg" width={width} height={height} />
      </View>
      <ScrollView
        role="main"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: Constants.navMargin }}
      >
        <PressArea style={styles.visitor} onPress={() => screen.navigation.navigate('LoginIndex')}>
          <Picture name="tourist_mode" width={16} />
          <Text style={styles.visitorText}>{'游客模式>>'}</Text>
        </PressArea>
        <View style={styles.bar} />
        <Text style={styles.heading}>欢迎使用Fenvora</Text>
        <Text style={styles.why}>为了保障你的资金安全，在你第一次使用Fenvora之前，我们需要确定你所在的企业。</Text>
        {chosen && (
          <View style={styles.chosen}>
            <PressArea aria-label={chosen.corp} onPress={() => enter(chosen, screen)}>
              <CompanyLogo size={100} corner={16} address={chosen.logo} />
            </PressArea>
            <Text style={styles.tapLogo}>点击LOGO进入Fenvora</Text>
          </View>
        )}
        <View style={styles.search}>
          <CommitInput
            value={text}
            onChangeText={type}
            onSubmitEditing={search}
            returnKeyType="search"
            placeholder="请输入您所在的企业全称"
            style={styles.input}
          />
          <PressArea style={styles.glass} aria-label="搜索" onPress={search}>
            <Picture name="tf_search" width={20} />
          </PressArea>
        </View>
        {found.map((company) => (
          <Pressable
            key={company.code}
            role="button"
            style={({ pressed }) => [styles.company, pressed && styles.pressed]}
            onPress={() => choose(company)}
          >
            <Text style={styles.companyName} numberOfLines={1}>
              {company.corp}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </KeyboardAvoidingView>
  )
}

/** Of several searches under way only the newest counts. One that finds nothing takes back the choice. */
function find(name: string, screen: Screen<SelectState>, failed?: string) {
  // Marks this search as the newest and keeps the means to check that later. If a search for "A"
  // is followed by one for "AB" and the answer to "A" comes last, its `isNewest()` is false and
  // the rows for "AB" stay.
  const isNewest = overtake(screen)
  void ask(() => Api.getCompanyList({ name }), {
    hud: false,
    failed,
    fault: '请求超时',
    // The check belongs here and not before the request, since a newer search or a choice can come
    // while the answer is on its way.
    done(found) {
      // A match replaces the rows and leaves a chosen company on show until another is picked. An
      // empty or missing list takes the other branch.
      if (isNewest()) screen.setState(found?.length ? { found } : { chosen: undefined })
    },
  })
}

/**
 * Stores the company, then opens its login page, then announces the choice. The company travels
 * three ways: in storage, as the route's parameter and with the event.
 */
async function enter(company: GatewayCompany, { navigation }: Screen<SelectState>) {
  // Awaited, so that the attempt to store is over before the login page opens. A failed write is
  // logged and goes no further: the `catch` lets the login continue with the route's parameter.
  await device.storage
    .set(Constants.Key_CompanyData, recordText(company))
    .catch((failure: unknown) => log('保存失败：', Constants.Key_CompanyData, failure))
  navigation.navigate('Login', { companyData: company })
  // A login page that was open already learns of the choice this way.
  deviceEvents.emit(Constants.Notify_Match_Account_With_Company, company)
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#1481FF' },
  visitor: { flexDirection: 'row', alignSelf: 'flex-end', alignItems: 'center', gap: 5, padding: 15 },
  visitorText: { ...medium, fontSize: 14, color: 'white' },
  bar: { width: 32, height: 4, marginTop: 30, marginLeft: 30, borderRadius: 2, backgroundColor: 'white' },
  heading: { ...bold, marginTop: 18, marginHorizontal: 30, fontSize: 26, color: 'white' },
  why: { marginTop: 12, marginHorizontal: 30, fontSize: 14, lineHeight: 22, color: 'rgba(255, 255, 255, 0.85)' },
  chosen: { alignItems: 'center', marginTop: 30 },
  tapLogo: { marginTop: 12, fontSize: 14, color: 'white' },
  search: {
    flexDirection: 'row',
    height: 48,
    marginTop: 34,
    marginBottom: 6,
    marginHorizontal: 30,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: 'white',
  },
  input: { flex: 1, paddingVertical: 0, paddingHorizontal: 14, fontSize: 15, color: Color.text },
  glass: { width: 48, alignItems: 'center', justifyContent: 'center', backgroundColor: '#0b5fd6' },
  company: {
    marginHorizontal: 30,
    paddingVertical: 14,
    paddingHorizontal: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: 'rgba(255, 255, 255, 0.35)',
  },
  pressed: { backgroundColor: 'rgba(255, 255, 255, 0.12)' },
  companyName: { fontSize: 15, color: 'white' },
})
