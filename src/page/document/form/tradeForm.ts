import { changeOf, toDocument } from '@/attachment/files'
import type { UploadedFiles } from '@/attachment/useUploadList'
import { documentSubmitted } from '@/page/approval/form/documentSubmitted'
import { filed } from '@/page/approval/form/filed'
import { ask } from '@/screen/ask'
import type { Place } from '@/screen/questions'
import { newest, submitOnce } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { Person } from '@/service/endpoints/approvalApi'
import type { TradeConfig, TradeInstance } from '@/service/endpoints/tradeApi'
import { add } from '@/service/money'
import type { Amount } from '@/service/money'
import type { Thunk } from '@/store/createAppStore'

/** What the forms of all configurable documents hold: the end of the form, and what their type says. */
export interface TradeForm {
  /** Until the type's configuration has come, or failed to. */
  isloading: boolean
  config: TradeConfig | null
  /** The day of settlement. */
  date: number | null
  /** One for each node of the approval, and who receives a copy. */
  auditors: Pick<Person, 'id' | 'name'>[]
  refers: Pick<Person, 'id' | 'name'>[]
  remark: string
}

export const newTradeForm = (saved?: TradeInstance): TradeForm => ({
  isloading: true,
  config: null,
  auditors: [],
  refers: [],
  remark: saved?.remark ?? '',
  date: saved ? (saved.settleDate ?? null) : Date.now(),
})

/** Loads what a type of document asks for. Lists that it lacks are empty. */
export const getTradePretreatment =
  (templateId: Id | undefined, screen: Pick<Screen<TradeForm>, 'setState'>): Thunk =>
  async () => {
    await ask(() => Api.getTradePretreatment(undefined, `${templateId}/instance/pretreatment`), {
      hud: false,
      needsData: '暂无单据配置',
      done(config) {
        if (!config) return
        screen.setState({
          config: {
            ...config,
            fees: config.fees ?? [],
            dataSets: config.dataSets ?? [],
            accounts: config.accounts ?? [],
            fixedClients: config.fixedClients ?? [],
            tradeTypes: config.tradeTypes ?? [],
            detailTypes: config.detailTypes ?? [],
            auditors: config.auditors ?? [],
          },
        })
      },
    })
    screen.setState({ isloading: false })
  }

/** Whether the type asks for this. */
export const asksFor = (config: TradeConfig | null, what: keyof NonNullable<TradeConfig['format']>) =>
  config?.format?.[what]?.enabled === true

export const isPeriodic = (config: TradeConfig | null) => config?.format?.settle?.periodic === true

/** The day on which the document is settled: a type can prescribe it. */
export const settlesOn = ({ config, date }: TradeForm) => (isPeriodic(config) && config?.settleDate) || date

/** What every document sends. */
export const tradeBody = ({ config, auditors, refers, remark }: TradeForm) => ({
  type: config?.type,
  templateId: config?.templateId,
  needRepayment: config?.repayment ?? false,
  remark,
  auditors: auditors.map(({ id, name }, index) => ({ auditor: name, auditorId: id, idx: index + 1 })),
  refers: refers.map(({ id, name }) => ({ cc: name, ccId: id })),
})

/** An edit sends every file that it shows, and those that were removed. */
export const documentsOf = (files: UploadedFiles, isEdit: boolean) =>
  isEdit
    ? files.getModifyFile().map(({ response }) => ({ ...changeOf(response), ...toDocument(response) }))
    : files.getFiles().map(({ response }) => toDocument(response))

/** An edit starts a new run: its approvers are chosen anew, unless the type is known to have none. */
export const lacksApprovers = ({ config, auditors }: TradeForm) =>
  (!config || asksFor(config, 'process')) && !auditors.length

type SentForm = Pick<Screen, 'dispatch'> & {
  submitSucMenu: { show(text?: string): void }
  readonly params: unknown
}

/** What every document sends of its money. */
export interface SentDocument {
  id?: Id
  templateId?: Id
  /** Of a transfer, which has no entries. */
  amount?: Amount
  items: readonly { amount?: Amount; deleted?: boolean }[]
}

const sumOf = ({ amount, items }: SentDocument) =>
  amount ?? items.reduce((sum, entry) => (entry.deleted ? sum : add(sum, entry.amount)), 0)

/** The list of these documents alone tells those of one type from others. */
const filedNew = (document: SentDocument) => ({
  ...filed(),
  watch: newest(
    (paging) => Api.getMineBillPage({ ...paging, templateId: document.templateId ?? '', keyword: '', verified: '' }),
    (row) => isLike(row, { amount: sumOf(document) }, 'amount'),
  ),
})

const sends =
  (operation: 'addTradeInstance' | 'editTradeInstance', success: string, placeOf: (document: SentDocument) => Place) =>
  (body: SentDocument, screen: SentForm): Thunk =>
  () =>
    ask(() => submitOnce(screen, placeOf(body), Api[operation], body), {
      done() {
        documentSubmitted(screen, success)
        const { refreshList } = (screen.params ?? {}) as { refreshList?: () => void }
        if (refreshList) setTimeout(refreshList, 500)
      },
    })

export const addTradeInstance = sends('addTradeInstance', '提交成功', filedNew)
export const editTradeInstance = sends('editTradeInstance', '编辑成功', (body) => filed(undefined, sumOf(body)))
