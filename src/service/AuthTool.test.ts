/*
 * Checks that a right counts only when its flag is true: a false or absent flag, an absent entry
 * and an absent record all answer false.
 */
import { AuthTool } from './AuthTool'

test('no right is assumed', () => {
  const rights = { order: { route: 'order', readable: true, writable: false }, project: { route: 'project' } }
  expect([AuthTool.getReadAuth(rights, 'order'), AuthTool.getWriteAuth(rights, 'order')]).toEqual([true, false])
  expect([AuthTool.getReadAuth(rights, 'project'), AuthTool.getReadAuth(rights, 'contract')]).toEqual([false, false])
  expect([AuthTool.getReadAuth(null, 'order'), AuthTool.getWriteAuth(undefined, 'order')]).toEqual([false, false])
})
