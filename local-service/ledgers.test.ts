import { Client } from './testClient'

interface Sum {
  amount: number
  clearing: number
  difference: number
}
interface Row extends Sum {
  id: number
  shortName: string
}
interface Part {
  title: string
  amount: number
}

const cents = (amounts: number[]) => Math.round(amounts.reduce((sum, amount) => sum + amount * 100, 0))

test.each(['PAY', 'GAIN'])(
  '%s: documents add up to their part, parts to the project, projects to the total',
  async (type) => {
    const client = await Client.start()
    await client.enter('13800000001')
    const read = async <Data>(path: string) => (await client.get<Data>(`${path}type=${type}&pageSize=999`)).data
    for (const of of ['contract', 'project']) {
      const sum = await read<Sum>(`/v1/${of}/standingbook/sum?`)
      const { list } = await read<{ list: Row[] }>(`/v1/${of}/standingbook/page?`)
      expect(cents(list.map(({ clearing }) => clearing))).toBe(cents([sum.clearing]))
      expect(cents([sum.clearing, sum.difference])).toBe(cents([sum.amount]))
    }
    const [project] = (await read<{ list: Row[] }>('/v1/project/standingbook/page?')).list
    const details = '/v1/project/standingbook/details'
    const { total, list } = await read<{ total: number; list: Part[] }>(`${details}/list?projId=${project!.id}&`)
    expect(total).toBe(project!.clearing)
    expect(cents(list.map(({ amount }) => amount))).toBe(cents([total]))
    const [part] = list
    const name = encodeURIComponent(part!.title)
    const documents = await read<{ list: Part[] }>(`${details}/info/page/v2?projId=${project!.id}&title=${name}&`)
    expect(cents(documents.list.map(({ amount }) => amount))).toBe(cents([part!.amount]))
  },
)
