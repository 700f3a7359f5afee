/*
 * Shows the profile that the store holds and loads it afresh from the service. The reply goes into
 * the store and not into state of the page, so the rows here and `UserAvatar` read the same copy.
 * A new avatar is dispatched from this page, while the rows of `profileFields` open 'EditInfo'
 * with their type and present value.
 */
import { useSelector } from 'react-redux'
import { AvatarRow } from '@/attachment/AvatarRow'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { FormRow } from '@/component/row/FormRow'
import { empStatuses, genders, textOf } from '@/page/employee/codes'
import { setUserInfo } from '@/page/login/UserActions'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { RootState } from '@/store/createAppStore'
import { modifyAvatar } from './PersonalActions'
import { profileFields } from './profileFields'
import { UserAvatar } from './UserAvatar'

/** The user's own profile; a few details of it can be changed. */
export function UserInfo() {
  const [, { dispatch, navigation }] = useScreen({})
  // As long as the store has no user info, the page consists of the covers alone.
  const info = useSelector(({ userReducer }: RootState) => userReducer.userInfo)
  const { covers } = useLoaded(
    async () => {
      const reply = await Api.getUserInfo()
      // A reply without data leaves the stored profile as it was.
      if (reply.data) dispatch(setUserInfo(reply.data))
      return reply
    },
    { noData: { text: '暂无数据', icon: 'no_data', reload: false } },
  )
  // The job text and the gender use `||`, so an empty text gives a dash too, not only a missing
  // one.
  return (
    <Page title="个人中心" scrolls>
      {info && (
        <>
          <AvatarRow uploaded={(resource) => void dispatch(modifyAvatar(resource))}>
            <UserAvatar width={44} />
          </AvatarRow>
          <FormRow name="登录账号/手机号" value={info.phone} />
          <FormRow name="用户状态" value={textOf(empStatuses, info.empStatus)} isBottomView />
          <FormRow name="所属组织" value={info.org} />
          <FormRow name="职务" value={info.role} />
          <FormRow name="职级" value={info.jobText || '-'} isBottomView />
          <FormRow name="姓名" value={info.name} />
          <FormRow name="性别" value={textOf(genders, info.gender) || '-'} />
          {profileFields.map(({ type, field, name }) => (
            <FormRow
              key={type}
              name={name}
              value={info[field]}
              isArrow
              edit={() => navigation.push('EditInfo', { type, value: info[field] })}
            />
          ))}
        </>
      )}
      {covers}
    </Page>
  )
}
