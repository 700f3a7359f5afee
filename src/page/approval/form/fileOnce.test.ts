/*
 * Sends one form three times against a faked approval list, to check that a changed newest id
 * settles whether a lost document has arrived.
 */
import { Api } from '@/service/Api'
import { TransportFailure } from '@/service/ApiReply'
import { fileOnce } from './fileOnce'

test('a document whose answer got lost is filed once, also when the next one is alike', async () => {
  const runs = [{ id: 1 }]
  jest.spyOn(Api, 'mineApply').mockImplementation(async () => ({ code: 200, data: { list: [...runs] } }) as never)
  const lost = new TransportFailure('unreachable')
  let arrives = false
  const send = jest.fn(async () => {
    // The new run goes in front, because `fileOnce` reads only the first row: the newest id turns
    // from 1 to 2.
    if (arrives) runs.unshift({ id: runs.length + 1 })
    throw lost
  })
  const form = {}
  await expect(fileOnce(form, send)).rejects.toBe(lost)
  arrives = true
  await expect(fileOnce(form, send)).resolves.toMatchObject({ code: 200 })
  // The success before made `fileOnce` forget id 1, so this send compares with id 2. Nothing new
  // arrives, and the earlier document must not count for this one.
  arrives = false
  await expect(fileOnce(form, send)).rejects.toBe(lost)
  expect(send).toHaveBeenCalledTimes(3)
})
