/*
 * Tests over HTTP how uploaded files are kept and fetched: signed addresses for private ones,
 * public copies for logos, the size limit and the viewer page. The pictures consist of equal
 * bytes, so their length alone tells them apart.
 */
import { largestFile } from './files'
import { Client } from './testClient'

const picture = (bytes: number) => ({
  data: Buffer.alloc(bytes, 1).toString('base64'),
  originalFilename: 'a.b.png',
  size: bytes,
})

test('a private file is fetched by a signed address that ends, and by its own company only', async () => {
  const client = await Client.start()
  await client.enter('13800000004', '衡屿建设')
  const { data: kept } = await client.post<{ resource: string }[]>('/oss/corp/base64/batch', [picture(3), picture(5)])
  const keys = kept.map(({ resource }) => resource)
  const { data: addresses } = await client.post<string[]>(
    '/oss/corp/batch?x-oss-process=image/resize,m_mfit,w_750',
    keys,
  )

  const [address = '', second = ''] = addresses
  const sizeAt = async (url: string) => {
    const answer = await fetch(url)
    return answer.ok ? (await answer.arrayBuffer()).byteLength : answer.status
  }
  // The lengths 3 and 5 show that a batch keeps its order, in the keys as well as in the
  // addresses.
  expect([await sizeAt(address), await sizeAt(second)]).toEqual([3, 5])
  // A 9 in front moves the expiry further ahead, but the signature covers that number and no
  // longer fits.
  expect(await sizeAt(address.replace(/expires=(\d)/, 'expires=9$1'))).toBe(403)
  expect(await sizeAt(`${client.address}/files/${keys[0]}`)).toBe(403)
  // An address lasts ten minutes, so an hour later the unchanged one is refused.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000)
  expect(await sizeAt(address)).toBe(403)
  jest.restoreAllMocks()

  // A company file belongs to the entered company, not to the person: the same account can't find
  // it after entering another one.
  await client.enter('13800000004', '栖木装饰')
  expect((await client.get(`/oss/corp?resource=${keys[0]}`)).msg).toBe('文件不存在')
  expect((await client.get(`/oss?resource=${keys[0]}`)).msg).toBe('文件不存在')
})

test("a company's logo is a copy of its founder's own picture, which stays as private as it was", async () => {
  const founder = await Client.start()
  const colleague = founder.another()
  const { userId } = await founder.enter('13800000003')
  await colleague.enter('13800000002')
  const upload = async (client: Client) =>
    (await client.post<{ resource: string }>('/oss/corp/base64', picture(3))).data
  const found = (fullName: string, { resource: logo }: { resource: string }) =>
    founder.post('/v1/corp', { fullName, name: fullName, logo, serviceTel: '', userId })
  const [own, foreign] = [await upload(founder), await upload(colleague)]

  // A logo has to come from the account that uploaded it; being colleagues isn't enough.
  expect((await found('湖州一木工程有限公司', foreign)).msg).toBe('图片不存在，请重新上传')
  expect((await found('湖州一木工程有限公司', own)).code).toBe(200)
  expect((await colleague.get(`/oss/corp?resource=${own.resource}`)).code).toBe(200)
  // The public copy has a key of its own, so the original still needs a signed address.
  expect((await founder.fetch(`/files/${own.resource}`)).status).toBe(403)
  const { data } = await founder.get<{ logo: string }[]>('/v1/corp/joined')
  // The demo logos have logo- in their keys, an uploaded one a random hex key; that singles out
  // the new company.
  expect((await fetch(data.find(({ logo }) => !logo.includes('logo-'))!.logo)).status).toBe(200)
})

test('the largest picture passes, one byte more is refused', async () => {
  const client = await Client.start()
  await client.enter('13800000001')
  // The limit counts decoded bytes: the 10,485,760 that pass travel as 13,981,016 base64
  // characters.
  expect((await client.post('/oss/corp/base64', picture(largestFile))).code).toBe(200)
  expect((await client.post('/oss/corp/base64', picture(largestFile + 1))).msg).toBe('图片大小超过限制')
})

test('the office viewer names the file it was asked for, as text', async () => {
  const client = await Client.start()
  const src = encodeURIComponent('http://127.0.0.1/a.docx?sign=1&expires=2<script>')
  const answer = await client.fetch(`/op/view.aspx?src=${src}`)
  // The & and < have to arrive as character references, so that the browser shows them instead of
  // reading them as markup.
  expect(await answer.text()).toContain('a.docx?sign=1&#38;expires=2&#60;script&#62;')
})
