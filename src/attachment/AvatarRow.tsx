/*
 * Shows a form row with the current picture and, on a press, opens a sheet to choose a new one.
 * The first picture chosen is uploaded to the public store, and its storage key goes to the parent
 * through `uploaded`. The row keeps no picture itself, so a new one appears only when the parent
 * passes other `children`.
 */
import { useRef } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PopupHandle } from '@/component/popup/Popup'
import { RowFrame } from '@/component/row/RowFrame'
import { ask } from '@/screen/ask'
import { Constants } from '@/service/Constants/Constants'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { fileStore } from './fileStore'
import { firstPicture, PhotoPickerSheet } from './PhotoPickerSheet'

interface AvatarRowProps {
  /** Takes the storage key of the new picture. */
  uploaded: (resource: string) => void
  /** The picture as it is. */
  children: ReactNode
}

/** The row of a form on which somebody's picture is changed. */
export function AvatarRow({ uploaded, children }: AvatarRowProps) {
  const photo = useRef<PopupHandle>(null)
  const upload = (picture?: PickedImage) => {
    // Without a picture nothing is sent, and `uploaded` is not called.
    if (!picture) return
    void ask(() => fileStore.public.uploadOne(picture), {
      needsData: '上传失败',
      failed: Constants.No_net,
      done: ({ resource }) => uploaded(resource),
    })
  }
  return (
    <>
      <RowFrame name="头像" isArrow onPress={() => photo.current?.show()} style={styles.row}>
        <View style={styles.picture}>{children}</View>
      </RowFrame>
      <PhotoPickerSheet ref={photo} noMultiple cropping selectFile={(picked) => upload(firstPicture(picked))} />
    </>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 64 },
  picture: { flex: 1, alignItems: 'flex-end' },
})
