/*
 * Tests PublicImage against a mocked Api.getPublicFile whose replies stay open until a test
 * settles them. Requests gather in asked in the order they were made, so a test can answer them in
 * another order or let one fail.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import { PublicImage } from './PublicImage'

jest.spyOn(console, 'log').mockImplementation(() => {})

/** Every request that was made, to be answered by the test. */
const asked: { resource: string; answer: (address: string) => Promise<void>; fail: () => Promise<void> }[] = []
jest.spyOn(Api, 'getPublicFile').mockImplementation(({ resource }) => {
  return new Promise<ApiReply<string>>((resolve, reject) => {
    asked.push({
      resource,
      // Inside act, so the state that the reply sets is drawn before the test goes on.
      answer: (address) => act(async () => resolve({ code: 200, data: address })),
      fail: () => act(async () => reject({ code: 500, msg: '' })),
    })
  })
})
// Emptied in place, so that index 0 is each test's own first request.
beforeEach(() => void asked.splice(0))

test('a late reply does not show the picture that was asked for before', async () => {
  render(<PublicImage resource="zhang.png" />)
  screen.rerender(<PublicImage resource="li.png" />)
  // The newer request is answered first, the outdated one after it.
  await asked[1]?.answer('https://files/li')
  await asked[0]?.answer('https://files/zhang')
  expect(JSON.stringify(screen.toJSON())).toContain('https://files/li')
})

test('a failed request can be tried again', async () => {
  render(<PublicImage resource="zhang.png" />)
  await asked[0]?.fail()
  fireEvent.press(screen.getByText('点击重试'))
  // The notice goes at the press, before the second reply.
  expect(screen.queryByText('点击重试')).toBeNull()
  await asked[1]?.answer('https://files/zhang')
  expect(JSON.stringify(screen.toJSON())).toContain('https://files/zhang')
})
