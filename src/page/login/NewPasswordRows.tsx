/*
 * Draws the two hidden inputs for a new password and supplies the empty start value and the
 * completeness check for the form that owns the state. The rows keep no result themselves.
 */
import { pattern } from '@/service/pattern'
import { LoginInputRow } from './LoginInputRow'

export interface NewPassword {
  password: string
  again: string
}

export const noPassword: NewPassword = { password: '', again: '' }

/** Whether it keeps the rule and was typed the same way twice. */
export const isComplete = ({ password, again }: NewPassword) => pattern.validPassword(password) && password === again

interface NewPasswordRowsProps {
  /**
   * Each row passes just its own field, so the receiver has to merge it into the state rather than
   * replace it.
   */
  change: (typed: Partial<NewPassword>) => void
  onSubmitEditing: () => void
}

/** A new login password, typed twice. */
export const NewPasswordRows = ({ change, onSubmitEditing }: NewPasswordRowsProps) => (
  <>
    <LoginInputRow
      title="登录密码"
      placeholder="请输入6~30位数字及字母"
      secureTextEntry
      onChangeText={(password) => change({ password })}
    />
    <LoginInputRow
      title="确认密码"
      placeholder="再次输入登录密码"
      secureTextEntry
      onChangeText={(again) => change({ again })}
      onSubmitEditing={onSubmitEditing}
      noBottonLine
    />
  </>
)
