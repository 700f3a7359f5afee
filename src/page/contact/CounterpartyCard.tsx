/*
 * Shows one counterparty with its accounts, for two routes that differ in their texts and in what
 * stands at the right of the head. CounterpartyCard loads the detail by the route's id and passes
 * the loaded data to right, so the controls there work on the same data as the card.
 * ContactsDetail offers editing alone, while CounterpartyDetails adds a menu that can also delete
 * after a question.
 */
import { useRef } from 'react'
import type { ReactNode } from 'react'
import { Picture } from '@/assets/contact'
import { NavBarButton } from '@/component/page/NavBarButton'
import { AlertView } from '@/component/popup/AlertView'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { once } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { ContactDetail } from '@/service/endpoints/contactsApi'
import { ContactAccounts } from './ContactAccounts'
import { ContactCard } from './ContactCard'
import { DeleteContacts } from './ContactsActions'
import { LoadedCard } from './LoadedCard'
import { MoreMenu } from './MoreMenu'
import type { ContactRoutes } from './routes'

/**
 * title and none go on to LoadedCard unchanged, for the time when there is no card; right is
 * called only with loaded data.
 */
interface CounterpartyCardProps {
  title: string
  none: string
  /** What stands over the right end of the head. */
  right: (data: ContactDetail) => ReactNode
}

/** A counterparty with its accounts. */
function CounterpartyCard({ right, ...empty }: CounterpartyCardProps) {
  // Typed by the id alone, because both routes that show this card carry one and nothing else is
  // read from them.
  const [, { params, navigation }] = useScreen<object, { id: Id }>({})
  return (
    <LoadedCard {...empty} load={() => Api.GetContactsDetail(undefined, params.id)}>
      {(data) => {
        // The fields for the rows come from data.contact, while the accounts below receive the
        // whole reply.
        const { corp, role, email, qq, wechat, address } = data.contact
        return (
          <ContactCard
            person={data.contact}
            places={[corp, role]}
            rows={[
              ['常用邮箱', email],
              ['联系QQ', qq],
              ['微信号', wechat],
              ['公司地址', address],
            ]}
            mayDial
            back={navigation.goBack}
            right={right(data)}
          >
            <ContactAccounts {...data} />
          </ContactCard>
        )
      }}
    </LoadedCard>
  )
}

export function ContactsDetail() {
  const [, { navigation }] = useScreen<object, ContactRoutes['ContactsDetail']>({})
  return (
    <CounterpartyCard
      title="联系人详情"
      none=" 暂无联系人信息 "
      right={(data) => <NavBarButton rightFunc={() => navigation.push('ContactsEdit', { data })}>编辑</NavBarButton>}
    />
  )
}

/** The same from the contacts tab, where it can be deleted too. */
export const CounterpartyDetails = () => (
  <CounterpartyCard title="往来方详情" none=" 暂无往来方信息 " right={(data) => <CounterpartyMenu data={data} />} />
)

function CounterpartyMenu({ data }: { data: ContactDetail }) {
  const [, { navigation, dispatch }] = useScreen<object, unknown>({})
  const question = useRef<TextPopupHandle>(null)
  // Wrapped in once because a second press on the confirming button must not send a second
  // deletion.
  const remove = once(() => {
    // The question is closed before the request starts, so it does not stay over the page while
    // the answer is awaited.
    question.current?.hide()
    // goBack is handed over and not called here, which leaves the moment of going back to the
    // action.
    return dispatch(DeleteContacts(data.contact.id, { navigation }, navigation.goBack))
  })
  return (
    <>
      <MoreMenu
        items={[
          {
            text: '编辑资料',
            icon: <Picture name="account_edit" width={18} />,
            choose: () => navigation.push('ContactsEdit', { data }),
          },
          { text: '删除TA', icon: <Picture name="account_del" width={18} />, choose: () => question.current?.show() },
        ]}
      />
      <AlertView ref={question} message="你确定要删除该往来方吗？" save={remove} />
    </>
  )
}
