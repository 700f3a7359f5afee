import { setStringAsync } from 'expo-clipboard'
import { Tool } from '@/service/Tool'

/** Puts the text on the clipboard and says so. */
export async function copyText(text: string) {
  const copied = await setStringAsync(text).catch(() => false)
  Tool.showToast(copied ? '已复制' : '复制失败')
}
