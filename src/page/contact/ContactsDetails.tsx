/*
 * Shows one contact opened by id and lets the route's isPerson flag decide which kind of card it
 * gets. A counterparty is handed to CounterpartyDetails; a colleague is loaded through LoadedCard,
 * which calls the render function once it has a person. On the user's own card a menu is added
 * that leads to the profile form or to a popup whose answer is dispatched as hidePersonInfo.
 */
import { useRef } from 'react'
import { Picture } from '@/assets/contact'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Api } from '@/service/Api'
import type { ColleagueCard } from '@/service/endpoints/contactsApi'
import { ContactCard } from './ContactCard'
import { hidePersonInfo } from './ContactsActions'
import { CounterpartyDetails } from './CounterpartyCard'
import { HideContactPopup } from './HideContactPopup'
import type { HideContactHandle } from './HideContactPopup'
import { LoadedCard } from './LoadedCard'
import { MoreMenu } from './MoreMenu'
import type { ContactRoutes } from './routes'

/** Somebody of the contacts tab: a colleague or a counterparty. */
export function ContactsDetails() {
  const [, { params, navigation }] = useScreen<object, ContactRoutes['ContactsDetails']>({})
  const { id } = useUser()
  // Both hooks run before this return, so their order is the same for either kind of contact.
  if (!params.isPerson) return <CounterpartyDetails />
  // The ids are compared as strings, so 7 and '7' count as the same person and the menu still
  // appears.
  return (
    <LoadedCard title="往来方详情" none=" 暂无往来方信息 " load={() => Api.GetRosterDetail(undefined, params.id)}>
      {(person) => (
        <ContactCard
          person={person}
          places={[person.corp, person.role]}
          rows={[
            ['常用邮箱', person.email],
            ['联系QQ', person.qq],
            ['微信号', person.wechat],
          ]}
          mayDial={!person.hidePhone}
          back={navigation.goBack}
          right={String(params.id) === String(id) && <OwnMenu person={person} />}
        />
      )}
    </LoadedCard>
  )
}

function OwnMenu({ person }: { person: ColleagueCard }) {
  const [, { navigation, dispatch }] = useScreen<object, unknown>({})
  const hiding = useRef<HideContactHandle>(null)
  return (
    <>
      <MoreMenu
        items={[
          {
            text: '编辑个人资料',
            icon: <Picture name="account_edit" width={18} />,
            choose: () => navigation.push('UserInfo'),
          },
          {
            text: '隐藏联系方式',
            icon: <Picture name="hide" width={18} />,
            // The loaded person carries the hide flags, so the popup opens with the present choice
            // ticked.
            choose: () => hiding.current?.show(person),
          },
        ]}
      />
      <HideContactPopup ref={hiding} save={(hidden) => dispatch(hidePersonInfo(hidden))} />
    </>
  )
}
