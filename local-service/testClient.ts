import type { FastifyInstance } from 'fastify'
import { demoPassword } from './data/staff'
import { createServer } from './server'

interface Reply<Data = unknown> {
  status: number
  code: number | string
  msg: string
  data: Data
}

export interface UserData {
  id: number
  userId: number
  status: string
  type: string
  token: { accessToken: string; refreshToken: string }
  corporations: { id: number; name: string }[]
  corp?: { id: number; name: string }
  authes: { route: string }[]
}

const running: FastifyInstance[] = []
afterAll(() => Promise.all(running.splice(0).map((server) => server.close())))

/** Calls the service in tests the way the app does: one client is one person's app. */
export class Client {
  token = ''

  private constructor(readonly address: string) {}

  /** A service with fresh demo data and somebody who is not signed in. */
  static async start(app?: string) {
    const server = createServer({ test: true, app })
    running.push(server)
    return new Client(await server.listen({ host: '127.0.0.1', port: 0 }))
  }

  /** Another person's app at the same service. */
  another = () => new Client(this.address)

  fetch = (path: string, init?: RequestInit) => fetch(this.address + path, init)

  async call<Data>(method: string, path: string, sent?: object): Promise<Reply<Data>> {
    const answer = await this.fetch(path.startsWith('/_test') ? path : `/mapi${path}`, {
      method,
      body: sent && JSON.stringify(sent),
      headers: {
        'content-type': 'application/json;charset=UTF-8',
        ...(this.token && { authorization: `Bearer ${this.token}` }),
      },
    })
    return { status: answer.status, ...((await answer.json()) as Omit<Reply<Data>, 'status'>) }
  }

  get = <Data>(path: string) => this.call<Data>('GET', path)
  post = <Data>(path: string, body?: object) => this.call<Data>('POST', path, body)
  put = <Data>(path: string, body?: object) => this.call<Data>('PUT', path, body)

  async login(phone: string, password = demoPassword) {
    const { data } = await this.post<UserData>('/v1/pub/login/password', { phone, password, status: 'LOGIN' })
    this.token = data.token.accessToken
    return data
  }

  /** Logs in and enters the first company, or the one with that name. */
  async enter(phone: string, name?: string) {
    const { corporations } = await this.login(phone)
    const corpId = corporations.find((each) => !name || each.name === name)?.id
    const { data } = await this.post<UserData>(`/v1/personal/login/corp?phone=${phone}&corpId=${corpId}`)
    this.token = data.token.accessToken
    return data
  }

  /** What a call under `/_test/` answers. */
  async test<Answer>(path: string) {
    return (await (await this.fetch(`/_test/${path}`)).json()) as Answer
  }

  code = (phone: string) => this.test<string>(`code?phone=${phone}`)
}
