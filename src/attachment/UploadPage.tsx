import { useRef } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/attachment'
import { PressArea } from '@/component/base/PressArea'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { PressGuard } from '@/platform/pressGuard'
import { confirmLeave } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { PickedImage } from '@/service/endpoints/fileApi'
import { edge, FileFace } from './FileFace'
import { fileKind, nameOf, storageKey } from './files'
import type { FileRecord } from './files'
import { ImageViewer } from './ImageViewer'
import type { ImageViewerHandle } from './ImageViewer'
import { PhotoPickerSheet } from './PhotoPickerSheet'
import { PickedPicture } from './PickedPicture'
import { PrivateImage } from './PrivateImage'
import { insert, remove } from './uploadList'
import type { UploadList } from './uploadList'
import { uploadEach, uploadTogether } from './uploads'
import { useHeldHud } from './useHeldHud'

export interface UploadPageProps<Params> {
  /** The files that the form gave along. */
  start: (params: Params) => UploadList
  /** Gives the form its files back. */
  handBack: (list: UploadList, params: Params) => void
  /** Uploads a pick in one request and shows it in front. */
  together?: boolean
  /** The text when a reply can't be used. */
  fault?: string
}

/** A page on which a form's pictures are added and removed. Only the form itself sends them to its own service. */
export function UploadPage<Params>({ start, handBack, together, fault }: UploadPageProps<Params>) {
  const [{ files }, screen] = useScreen<UploadList, Params, { picker: PopupHandle; viewer: ImageViewerHandle }>(start)
  const underHud = useHeldHud()
  const uploading = useRef(false)
  const side = Math.floor((useWindowDimensions().width - 40) / 3)
  const picture = { width: side - 20, height: side - 20 }

  const upload = (pictures: PickedImage[]) =>
    together
      ? uploadTogether(
          pictures,
          'company',
          (arrived) =>
            screen.setState(
              arrived.reduce(
                (list, { picture: base64, file }, index) => insert(list, { base64, response: file }, index),
                screen.state,
              ),
            ),
          fault,
        )
      : uploadEach(pictures, (base64, response) => screen.setState(insert(screen.state, { base64, response })), fault)
  const pick = async (pictures: PickedImage[]) => {
    uploading.current = true
    await underHud(() => upload(pictures))
    uploading.current = false
  }
  const leave = () => {
    // A second tap while the page slides away must not hand the files back again.
    if (!screen.navigation.isFocused()) return
    handBack(screen.state, screen.params)
    screen.navigation.goBack()
  }
  // The back key works under the progress mark too: what hasn't arrived yet would be gone without a word.
  const back = () => (uploading.current ? confirmLeave(leave) : leave())

  return (
    <Page title="上传文件" back={back}>
      <ScrollView style={styles.page} contentContainerStyle={styles.grid}>
        {files.map(({ base64, response }, index) => (
          <View key={response.id ?? storageKey(response)} style={[styles.cell, { width: side, height: side }]}>
            <PressArea
              aria-label={`查看${nameOf(response)}`}
              onPress={() => screen.viewer.showViewer([...files], index)}
            >
              {base64 ? (
                <PickedPicture picture={base64} style={picture} />
              ) : (
                <StoredFace file={response} size={side - 20} />
              )}
            </PressArea>
            <PressArea
              style={styles.badge}
              aria-label={`删除${nameOf(response)}`}
              hitSlop={10}
              onPress={() => screen.setState(remove(screen.state, index))}
            >
              <Picture name="minus_file" width={20} />
            </PressArea>
          </View>
        ))}
        <View style={[styles.cell, { width: side, height: side }]}>
          <PressArea style={[styles.add, picture]} aria-label="添加图片" onPress={() => screen.picker.show()}>
            <Picture name="add_file" width={28} color="#b4b8c2" />
          </PressArea>
        </View>
        <PressGuard key={files.length} />
      </ScrollView>
      <PhotoPickerSheet ref={screen.part('picker')} selectFile={(pictures) => void pick(pictures)} />
      <ImageViewer ref={screen.part('viewer')} />
    </Page>
  )
}

/** A document of the record has no picture to show: its icon lies behind, in a frame of the same size. */
const StoredFace = ({ file, size }: { file: FileRecord; size: number }) => (
  <View>
    {!!file.fileType && fileKind(file) !== 'picture' && (
      <View style={[StyleSheet.absoluteFill, styles.cell, edge]}>
        <FileFace file={file} size={size / 2} />
      </View>
    )}
    <PrivateImage resource={storageKey(file)} style={{ width: size, height: size }} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 20, paddingVertical: 10 },
  cell: { alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: 0, right: 0 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#c9cdd8',
  },
})
