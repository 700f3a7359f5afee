import type { ComponentType } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'
import { Picture } from '@/assets/attachment'
import { fileKind, storageKey } from './files'
import type { FileRecord } from './files'
import { PrivateImage } from './PrivateImage'

export interface FileFaceProps {
  file: FileRecord
  size: number
  Thumbnail?: ComponentType<{ resource: string; style?: StyleProp<ImageStyle> }>
}

const icons = { doc: 'file_word', xls: 'file_excel', pdf: 'file_pdf', other: 'file_other' } as const

/** Photographed papers are as white as the page. */
export const edge = { borderWidth: 1, borderColor: '#e3e6ee' } as const

/** A stored file as a square: the picture itself, or the icon of its kind. */
export function FileFace({ file, size, Thumbnail = PrivateImage }: FileFaceProps) {
  const kind = fileKind(file)
  if (kind === 'picture') return <Thumbnail resource={storageKey(file)} style={[edge, { width: size, height: size }]} />
  return <Picture name={icons[kind]} width={size} />
}
