/** One button of a system alert. */
export interface AlertButton {
  text: string
  onPress?: () => void
  style?: 'default' | 'cancel' | 'destructive'
}

export const confirmOnly: AlertButton[] = [{ text: '确定' }]
