import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/attachment'
import { PressArea } from '@/component/PressArea'
import { Text } from '@/component/Text'
import { Tool } from '@/service/Tool'
import { nameOf, storageKey } from './files'
import type { UploadItem } from './files'
import { PickedPicture } from './PickedPicture'

export interface UploadGridProps {
  files: readonly UploadItem[]
  maxCount?: number
  /** The width that the grid has; the whole window's when left out. */
  width?: number
  pictureSize: number
  /** Free under the last row. */
  space: number
  /** Draws a file of which only the stored record is at hand. */
  face: (item: UploadItem) => ReactNode
  add: () => void
  preview: (index: number) => void
  cover: (index: number) => void
  remove: (index: number) => void
}

export const tellLimit = (maxCount: number) => Tool.showToast(`最多上传${maxCount}张图片`)

/** Four files in a row, and a tile that adds more. A tap on a picture shows it, a tap beside it makes it the main one. */
export function UploadGrid({ files, maxCount, width, pictureSize, space, face, ...does }: UploadGridProps) {
  const screenWidth = useWindowDimensions().width
  const usual = (screenWidth - 54) / 4
  const side = width ? (width - 30) / 4 : usual
  const rows = Math.ceil((files.length + 1) / 4)
  const picture = { width: pictureSize, height: pictureSize }
  const add = () => {
    if (maxCount !== undefined && files.length >= maxCount) tellLimit(maxCount)
    else does.add()
  }
  return (
    <View style={[styles.grid, { width: (width ?? screenWidth) - 30, height: rows * (usual + 10) + space }]}>
      {files.map((item, index) => (
        <View key={storageKey(item.response)} style={styles.cell}>
          <PressArea style={[styles.tile, { width: side, height: side }]} onPress={() => does.cover(index)}>
            <PressArea aria-label={`查看${nameOf(item.response)}`} onPress={() => does.preview(index)}>
              {item.base64 ? <PickedPicture picture={item.base64} style={picture} /> : face(item)}
            </PressArea>
            <Text style={styles.name} numberOfLines={1}>
              {nameOf(item.response)}
            </Text>
            {!item.noDeleted && (
              <PressArea
                style={styles.badge}
                aria-label={`删除${nameOf(item.response)}`}
                hitSlop={6}
                onPress={() => does.remove(index)}
              >
                <Picture name="delete_file" width={21} />
              </PressArea>
            )}
          </PressArea>
        </View>
      ))}
      <View style={styles.cell}>
        <PressArea style={[styles.tile, { width: side, height: side }]} aria-label="添加附件" onPress={add}>
          <View style={styles.add}>
            <Picture name="add_file" width={18} color="#b4b8c2" />
          </View>
        </PressArea>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', marginLeft: 15, paddingTop: 10 },
  cell: { width: '25%', alignItems: 'center', marginBottom: 5 },
  tile: { alignItems: 'center', justifyContent: 'center' },
  name: { marginTop: 5, fontSize: 12, color: '#5A5F6D' },
  badge: { position: 'absolute', top: 0, right: 0 },
  add: {
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#c9cdd8',
  },
})
