/*
 * The form for adding or editing a counterparty. A `FormKind` holds what differs between the two:
 * title, save action and the behaviour of single rows. `formOf` makes the first state from the
 * route params, the rows and `EditedAccounts` work on that state, and the button sends the whole
 * of it. The accounts are part of the same body, so they are saved together with the contact.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/mine'
import { AvatarRow } from '@/attachment/AvatarRow'
import { SectionTitle } from '@/component/base/SectionTitle'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { Avatar } from '@/component/picture/Avatar'
import { AddressInputRow } from '@/component/row/AddressInputRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import type { ContactBody } from '@/service/endpoints/contactsApi'
import { Tool } from '@/service/Tool'
import { AddContacts, EditContacts } from './ContactsActions'
import { EditedAccounts } from './EditedAccounts'
import type { ContactRoutes } from './routes'

/** The fields in their order, with the most letters that they take. */
const fields = [
  ['姓名', 'name', '请输入姓名', 30],
  ['所属公司', 'corp', '请输入公司名称', 30],
  ['职务', 'role', '请输入职位', 30],
  ['联系电话', 'phone', '请输入电话', 30],
  ['公司地址', 'address', '请输入地址', 50],
  ['常用邮箱', 'email', '请输入邮箱地址', 30],
  ['联系QQ', 'qq', '请输入QQ号码', 15],
  ['微信号', 'wechat', '请输入微信号码', 30],
] as const
/**
 * Derived from the table, so a new row there widens the type, and `formOf` then has to supply that
 * field too.
 */
type Field = (typeof fields)[number][1]
/**
 * Typed as `Field[]` so that `includes` accepts any field, not just the four listed.
 */
const words: readonly Field[] = ['name', 'corp', 'role', 'address']

/** Where the forms of a new counterparty and of a stored one differ. */
interface FormKind {
  title: string
  /**
   * Both save actions must fit the signature of `AddContacts`.
   */
  save: typeof AddContacts
  /** These rows grow with their text. */
  growing: readonly Field[]
  digits: readonly Field[]
  /**
   * The field whose limit from the table is dropped.
   */
  endless?: Field
  required?: Field
}

/**
 * When adding, the mail address has no limit, and phone and QQ open the numeric keyboard.
 */
const addKind: FormKind = {
  title: '新增往来方',
  save: AddContacts,
  growing: [],
  digits: ['phone', 'qq'],
  endless: 'email',
  required: 'name',
}
/**
 * When editing, the mail address has the limit of 30 from the table, and no row is marked as
 * required; `save` still refuses an empty name.
 */
const editKind: FormKind = {
  title: '编辑',
  save: EditContacts,
  growing: ['name', 'corp', 'address'],
  digits: [],
}

/**
 * Without params, as when adding, each text starts empty and `id` is absent rather than undefined.
 * The defaults replace undefined only, so a null would stay. The account lists are copied into new
 * arrays, which leaves those in the params alone when entries are added or removed, but the
 * accounts inside are shared.
 */
function formOf(params?: ContactRoutes['ContactsEdit']): Required<Omit<ContactBody, 'id'>> & { id?: Id } {
  const { contact, aliAccount, bankAccount } = params?.data ?? {}
  const { id, name = '', avatar = '', corp = '', role = '', phone = '' } = contact ?? {}
  const { address = '', email = '', qq = '', wechat = '' } = contact ?? {}
  return {
    ...(id !== undefined && { id }),
    name,
    avatar,
    corp,
    role,
    phone,
    address,
    email,
    qq,
    wechat,
    aliAccounts: [...(aliAccount ?? [])],
    bankAccounts: [...(bankAccount ?? [])],
  }
}

export const ContactsAdd = () => <ContactForm kind={addKind} />
export const ContactsEdit = () => <ContactForm kind={editKind} />

function ContactForm({ kind }: { kind: FormKind }) {
  const [state, screen] = useScreen(formOf)
  const { setState } = screen
  // `useOnce` gets back what the dispatch returns, or nothing when the name is empty and no
  // request is made.
  const save = useOnce(() => {
    if (!passes([[Tool.isEmptyString(screen.state.name), '请输入姓名']])) return
    return screen.dispatch(kind.save(screen.state, screen))
  })
  return (
    <Page title={kind.title} scrolls bottom={<WideButton title="确认" onPress={save} />}>
      <SectionTitle text="基本信息" size={15} style={styles.section} />
      <AvatarRow uploaded={(avatar) => setState({ avatar })}>
        {state.avatar ? <Avatar avatar={state.avatar} /> : <Picture name="default_avatar" width={40} />}
      </AvatarRow>
      {fields.map(([name, field, placeHolder, maxNum]) => {
        // The address, for example, is an `AddressInputRow` when editing and a plain
        // `TextInputRow` when adding.
        const Row = kind.growing.includes(field) ? AddressInputRow : TextInputRow
        return (
          <Row
            key={field}
            name={name}
            placeHolder={placeHolder}
            nameColor={Color.grayText}
            isRequest={kind.required === field}
            words={words.includes(field)}
            maxNum={kind.endless === field ? undefined : maxNum}
            keyboardType={kind.digits.includes(field) ? 'numeric' : undefined}
            defaultValue={state[field]}
            onChangeText={(text) => setState({ [field]: text })}
          />
        )
      })}
      <SectionTitle text="账户信息" size={15} style={styles.section} />
      <EditedAccounts screen={screen} type="ALIPAY" />
      <EditedAccounts screen={screen} type="BANK" />
    </Page>
  )
}

const styles = StyleSheet.create({
  section: { paddingVertical: 12, paddingHorizontal: 13 },
})
