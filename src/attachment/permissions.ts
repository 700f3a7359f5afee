import { requestCameraPermissionsAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker'
import { Linking } from 'react-native'
import { systemAlert } from '@/platform/systemAlert'
import { device } from '@/service/device'

/** Asks the user for a right. When they refuse it, an alert leads to the settings, and the promise rejects. */
async function demand(ask: () => Promise<{ granted: boolean }>, title: string, message: string, button = 'OK') {
  if ((await ask()).granted) return
  systemAlert(title, message, [{ text: button, onPress: () => void Linking.openSettings() }])
  return Promise.reject(message)
}

const onIos = () => device.os === 'ios'
const iosPhotos = (button?: string) =>
  demand(
    requestMediaLibraryPermissionsAsync,
    '相册权限没打开',
    '请在iPhone的“设置-隐私”选项中，允许访问您的相册',
    button,
  )

/** Android hands over what the user chooses, and asks for no right. */
export const checkPhotoPermission = async () => {
  if (onIos()) await iosPhotos('确定')
}

export const checkCameraPermission = () =>
  onIos()
    ? demand(
        requestCameraPermissionsAsync,
        '相机权限没打开',
        '请在iPhone的“设置-隐私”选项中，允许访问您的摄像头和麦克风',
      )
    : demand(requestCameraPermissionsAsync, '', '没有权限无法正常工作，前往设置打开相机权限')

/** For saving pictures and files. From Android 13 on there is no such right any more, and nothing is asked. */
export const checkReadSDCardPermission = () =>
  onIos()
    ? iosPhotos()
    : demand(requestMediaLibraryPermissionsAsync, '', '没有权限无法正常工作，前往设置打开文件读取权限')
