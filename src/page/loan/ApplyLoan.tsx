/*
 * Collects a name, a phone number and photographed papers, and files a loan application. Two thin
 * pages choose the type of loan and the groups of papers wanted; the form draws one uploader for
 * each of these groups. The files stay in the uploaders, which register with the screen under
 * their group's name, while the state keeps the file counts. On submit the files are fetched from
 * there, checked and sent under the field names given in `groups`.
 */
import { useRef } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/loan'
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import { BillAttachmentUploader } from '@/attachment/BillAttachmentUploader'
import { card } from '@/component/base/card'
import { DragButton } from '@/component/base/DragButton'
import { Text } from '@/component/base/Text'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { TextInputRow } from '@/component/row/TextInputRow'
import { getServiceTel } from '@/page/mine/PersonalActions'
import { confirmLeave, passes, useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { LoanApplication } from '@/service/endpoints/loanApi'
import { Tool } from '@/service/Tool'
import { applyLoan, getLoanCreditList, toPaper } from './LoanActions'
import { PropertyPageTipPopup } from './PropertyPageTipPopup'
import type { LoanRoutes } from './routes'

/** The groups of papers. `beside` stands next to the name, and `sentAs` is the field that takes them. */
const groups = {
  creditFile: { name: '个人征信报告', beside: '去哪里查征信?', sentAs: 'creditDocuments' },
  bankFile: { name: '银行流水', beside: '请上传一年内主要的银行流水', sentAs: 'transactionDocuments' },
  houseFile: { name: '房产证', beside: '不知道传哪页?', sentAs: 'propertyDocuments' },
  licenseFile: { name: '营业执照', beside: ' ', sentAs: 'bizLicenseDocuments' },
} as const
type Group = keyof typeof groups

interface Form {
  name: string
  phone: string
  /**
   * For the titles of the uploaders alone. A group that has not reported yet is missing here and
   * shows as 0.
   */
  counts: Partial<Record<Group, number>>
  /** The application, once it is filed. */
  data?: LoanApplication
}
/**
 * What the screen gives access to through `screen.part`: an uploader under each group's name, and
 * the popup for a filed application.
 */
type Parts = Record<Group, AttachmentUploaderHandle> & { submitSucMenu: TextPopupHandle }

const advice = '您上传的资料越充分，能申请下来的额度就越大哦~'
/**
 * Used both as the limit of an uploader and in its title, so the two cannot drift apart.
 */
const largest = 50

export const ApplyLoanHouse = () => (
  <ApplyLoan
    title="申请房抵贷"
    type={Constants.LOAN_MORTGAGE}
    wanted={['creditFile', 'bankFile', 'houseFile', 'licenseFile']}
    hint={`${advice}多处房产可全部上传，提高通过率。`}
  />
)

export const ApplyLoanCredit = () => (
  <ApplyLoan title="申请信用贷" type={Constants.LOAN_CREDIT} wanted={['creditFile', 'bankFile']} hint={advice} />
)

interface ApplyLoanProps {
  title: string
  type: string
  /**
   * Each group named here is drawn and is also required: submitting asks for at least one file in
   * every one.
   */
  wanted: readonly Group[]
  hint: string
}

/** Applies for a loan with photographed papers. */
function ApplyLoan({ title, type, wanted, hint }: ApplyLoanProps) {
  const user = useUser()
  // Keeps the service button on low windows: a height of 800 puts it at 500, a height of 600 at
  // 470.
  const { height } = useWindowDimensions()
  // The user's own name and phone number are the starting values. The inputs take them as defaults
  // and report changes back into the state.
  const [{ name, phone, counts }, screen] = useScreen<Form, LoanRoutes['ApplyLoanHouse'], Parts>(() => ({
    name: user.name ?? '',
    phone: user.phone ?? '',
    counts: {},
  }))
  const { navigation, dispatch } = screen
  const pages = useRef<PopupHandle>(null)
  // Groups whose header can be pressed. One without an entry gets no handler and no theme colour
  // for the text beside its name.
  const links: Partial<Record<Group, () => void>> = {
    creditFile: () => dispatch(getLoanCreditList(screen)),
    houseFile: () => pages.current?.show(),
  }
  const submit = useOnce(async () => {
    // Reads the files from the mounted uploaders. That works because the groups drawn and the
    // groups read both come from `wanted`; a group outside it would have no handle.
    const papers = wanted.map((group) => [group, screen[group].getFiles().map(toPaper)] as const)
    // Each pair holds a condition that stops the application and the message for it. The phone
    // number comes first, then the groups in the order they are drawn.
    const isWhole = passes([
      [!Tool.isPhoneNumber(screen.state.phone), '手机号格式有误'],
      ...papers.map(([group, files]) => [!files.length, `请上传${groups[group].name}`] as const),
    ])
    if (!isWhole) return
    // Turns group names into the fields of the request: two files in `creditFile` and one in
    // `bankFile` become `creditDocuments` with two and `transactionDocuments` with one.
    const documents = Object.fromEntries(papers.map(([group, files]) => [groups[group].sentAs, files]))
    // Awaited, so that the function given to `useOnce` does not end before the dispatched
    // application has.
    await dispatch(applyLoan({ phone: screen.state.phone, type, ...documents }, screen))
  })
  // Runs from the success popup. It reads the state at that moment, because the application is not
  // there before filing; without one there is no id to open and nothing happens.
  const showProgress = () => {
    const { data } = screen.state
    if (data) navigation.push('VarloDetail', { id: data.id, initialPage: 1 })
  }
  return (
    <Page
      title={title}
      back={() => confirmLeave(navigation.goBack)}
      bottom={<WideButton title="提交申请" onPress={submit} />}
    >
      <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
        <View style={styles.card}>
          <TextInputRow
            name="申请人"
            words
            placeHolder="请输入您的姓名"
            maxNum={30}
            defaultValue={name}
            onChangeText={(name) => screen.setState({ name })}
          />
          <TextInputRow
            name="手机号码"
            placeHolder="请输入您的联系方式"
            maxNum={30}
            keyboardType="phone-pad"
            defaultValue={phone}
            onChangeText={(phone) => screen.setState({ phone })}
          />
        </View>
        {wanted.map((group) => {
          // This `name` is the group's and hides the applicant's inside the loop. The count below
          // is merged into `screen.state.counts` rather than the rendered `counts`, so that
          // uploaders reporting in quick succession don't undo each other.
          const { name, beside } = groups[group]
          const link = links[group]
          return (
            <View key={group} style={styles.card}>
              <BillAttachmentUploader
                ref={screen.part(group)}
                area="loan"
                title={`上传${name}(${counts[group] ?? 0}/${largest})`}
                subTitle={beside}
                subColor={link && Color.themeColor}
                isHeaderClick={!!link}
                onHeaderClick={link}
                maxCount={largest}
                getFileCount={(count) => screen.setState({ counts: { ...screen.state.counts, [group]: count } })}
              />
            </View>
          )
        })}
        <Text style={styles.hint}>{hint}</Text>
      </ScrollView>
      <DragButton
        label="联系客服"
        width={90}
        top={Math.min(500, height - 130)}
        underBar
        onPress={() => dispatch(getServiceTel())}
      >
        <View style={styles.service}>
          <Picture name="service" width={18} />
          <Text style={styles.serviceText}>联系客服</Text>
        </View>
      </DragButton>
      <SubmitSuccessPopup ref={screen.part('submitSucMenu')} backWithSuc={showProgress} />
      <PropertyPageTipPopup ref={pages} />
    </Page>
  )
}

const styles = StyleSheet.create({
  card: { ...card, overflow: 'hidden' },
  hint: { margin: 16, fontSize: 12, lineHeight: 18, color: Color.quietGray },
  service: {
    width: 90,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
    backgroundColor: Color.themeColor,
  },
  serviceText: { fontSize: 12, color: 'white' },
})
