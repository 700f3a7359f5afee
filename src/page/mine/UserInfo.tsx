import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { fileStore } from '@/attachment/fileStore'
import { firstPicture, PhotoPickerSheet } from '@/attachment/PhotoPickerSheet'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import type { PopupHandle } from '@/component/popup/Popup'
import { FormRow } from '@/component/row/FormRow'
import { RowFrame } from '@/component/row/RowFrame'
import { setUserInfo } from '@/page/login/UserActions'
import { ask } from '@/screen/ask'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { Tool } from '@/service/Tool'
import type { RootState } from '@/store/createAppStore'
import { modifyAvatar } from './PersonalActions'
import { profileFields } from './profileFields'
import { UserAvatar } from './UserAvatar'

const states: Record<string, string> = { WORKING: '在职', DISSMISSION: '离职', RETIRE: '退休' }
const genders: Record<string, string> = { MALE: '男', FEMALE: '女' }

/** The user's own profile; a few details of it can be changed. */
export function UserInfo() {
  const [, { dispatch, navigation }] = useScreen({})
  const info = useSelector(({ userReducer }: RootState) => userReducer.userInfo)
  const photo = useRef<PopupHandle>(null)
  const { covers } = useLoaded(
    async () => {
      const reply = await Api.getUserInfo()
      if (reply.data) dispatch(setUserInfo(reply.data))
      return reply
    },
    { noData: { text: '暂无数据', icon: 'no_data', reload: false } },
  )
  const upload = (picture?: PickedImage) => {
    if (!picture) return
    const named = { ...picture, filename: picture.filename || `${Tool.randomstring(5)}.png` }
    void ask(() => fileStore.public.uploadOne(named), {
      needsData: '上传失败',
      done: ({ resource }) => void dispatch(modifyAvatar(resource)),
    })
  }
  return (
    <Page title="个人中心" scrolls>
      {info && (
        <>
          <RowFrame name="头像" isArrow onPress={() => photo.current?.show()} style={styles.head}>
            <View style={styles.picture}>
              <UserAvatar width={44} />
            </View>
          </RowFrame>
          <FormRow name="登录账号/手机号" value={info.phone} />
          <FormRow name="用户状态" value={states[info.empStatus ?? '']} isBottomView />
          <FormRow name="所属组织" value={info.org} />
          <FormRow name="职务" value={info.role} />
          <FormRow name="职级" value={info.jobText || '-'} isBottomView />
          <FormRow name="姓名" value={info.name} />
          <FormRow name="性别" value={genders[info.gender ?? ''] ?? '-'} />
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
      <PhotoPickerSheet ref={photo} noMultiple cropping selectFile={(picked) => upload(firstPicture(picked))} />
    </Page>
  )
}

const styles = StyleSheet.create({
  head: { minHeight: 64 },
  picture: { flex: 1, alignItems: 'flex-end' },
})
