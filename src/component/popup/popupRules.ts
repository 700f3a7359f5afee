/**
 * Holds as plain data how each pop-up is laid out and which ways out it offers without a choice.
 * The presets below carry the rules that several pop-ups share; an entry of `popupRules` spreads
 * one, and what it writes after the spread wins. `satisfies` checks the entries against this
 * interface while the table keeps its exact keys, so a lookup by a name that isn't there fails to
 * compile. A flag that is left out counts as no.
 */
export interface PopupRules {
  /** What screen readers call it. */
  name: string
  /**
   * This union is why the presets end in `as const`: otherwise their `place` would widen to
   * `string`, and entries that spread them would fail `satisfies`.
   */
  place: 'centre' | 'bottom'
  /** The colour laid over the page behind. */
  backdrop: string
  /** A tap beside the content closes it. */
  backdropCloses?: boolean
  /**
   * The system's back key does what "取消" does, in the browser Escape. Otherwise the key does nothing while it shows.
   */
  backKeyCloses?: boolean
  /** When a page has opened over its own, it comes back with it, and with what was written, instead of closing. */
  returns?: boolean
}

const half = 'rgba(0, 0, 0, 0.5)'
/**
 * Entries built on a preset must name it after the spread: `...question, backdrop: dark` gives
 * 0.65, the other order would leave the 0.4 of `question`.
 */
const dark = 'rgba(0, 0, 0, 0.65)'
/**
 * Both ways out are open. An entry that wants one shut must say so with `false`, since leaving the
 * flag out keeps the `true` from here.
 */
const sheet = { place: 'bottom', backdrop: half, backdropCloses: true, backKeyCloses: true } as const
/**
 * The back key closes it, a tap beside it doesn't. So `AlertView` ignores the tap, while
 * `PayMethodPopup` adds `backdropCloses` itself. `HideContactPopup` takes the back key away again
 * and is left with neither.
 */
const question = { place: 'centre', backdrop: 'rgba(0, 0, 0, 0.4)', backKeyCloses: true } as const
/**
 * For pop-ups in which the user writes something that must outlive a visit to another page.
 * Whether a tap beside closes them is still up to the entry: `RejectReasonDialog` allows it,
 * `ApprovalOpinionPopup` doesn't.
 */
const wordsAsked = { ...question, returns: true } as const
/**
 * Only the colour differs from `sheet`. `BottomListMenu` also switches the back key off, so there
 * a tap beside the list is the one way out of the two.
 */
const slidingSheet = { ...sheet, backdrop: 'rgba(51, 51, 51, 0.4)' } as const
/**
 * Neither flag is set, so by itself it must be answered through its content. A flag added here
 * would open that way out for every entry that spreads it; `ForecastSourcePopup` shows how to add
 * both to one alone.
 */
const notice = { place: 'centre', backdrop: half } as const

/** How each pop-up can be closed without a choice. They differ on purpose: some must be answered. */
export const popupRules = {
  AlertView: { name: '提示', ...question },
  ApprovalOpinionPopup: { name: '审批意见', ...wordsAsked },
  RejectReasonDialog: { name: '拒绝原因', ...wordsAsked, backdropCloses: true },
  CloseOrderPopup: { name: '关闭订单', ...wordsAsked, backdropCloses: true },
  PayPasswordPopup: { name: '支付密码', ...question, backdropCloses: true },
  SetPayPasswordPopup: { name: '设置支付密码', ...question, backdropCloses: true },
  PayMethodPopup: { name: '支付方式', ...question, backdropCloses: true },
  OrderAccountPopup: { name: '账户', ...question, backdropCloses: true },
  DelayRemindPopup: { name: '延时提醒', ...question },
  OrderHandlePopup: { name: '处理订单', ...question, backdropCloses: true },
  TimePickerPopup: { name: '设置时间', ...question, backdropCloses: true },
  ReportDateRangePicker: { name: '选择时间范围', ...question, backdrop: dark },
  YearMonthPicker: { name: '选择年月', ...question, backdrop: dark },
  HelpTipModal: { name: '使用帮助', ...question, backdrop: dark },
  SubmitSuccessPopup: { name: '提交成功', ...notice },
  IdentifyErrorMenu: { name: '识别失败', ...notice },
  WriteOffCautionModal: { name: '注意', ...notice },
  ListMovedTip: { name: '列表移到了这里', ...notice },
  IdentifyAgainPopup: { name: '重新识别', ...notice },
  TransferIntroPopup: { name: '发票使用权', ...notice },
  TransferredToPopup: { name: '发票使用权已转交', ...notice },
  CopyInfoMenu: { name: '请选择发票', ...notice },
  OtherInfoPopup: { name: '行程', place: 'centre', backdrop: dark, backKeyCloses: true },
  JoinApplyPopup: { name: '申请加入企业', ...notice },
  ForecastSourcePopup: { name: '现金流预测取值变更', ...notice, backdropCloses: true, backKeyCloses: true },
  HideContactPopup: { name: '隐藏联系方式', ...question, backKeyCloses: false },
  InvitationPopup: { name: '邀请加入', ...notice },
  RefusalPopup: { name: '拒绝加入', ...notice },
  RemovalPopup: { name: '移除员工', ...notice },
  UrgeSuccessPopup: { name: '催办', ...notice },
  EarlySettlementPopup: { name: '提前结算', ...notice },
  RepaymentNoticePopup: { name: '提交成功', ...notice },
  RepaymentConfirmPopup: { name: '确认还款', ...notice },
  PaymentCodePopup: { name: '付款码', ...question, backdrop: 'rgba(0, 0, 0, 0.67)', returns: true },
  LogisticsPopup: { name: '物流信息', ...notice },
  ItemPopup: { name: '明细', ...notice },
  ChangeLogPopup: { name: '变更记录', ...notice },
  AddSubCategoryPopup: { name: '新增子分类', ...notice },
  ReasonGridModal: { name: '选择事由', place: 'centre', backdrop: dark, backdropCloses: true },
  EntryCopyPopup: {
    name: '复制',
    place: 'bottom',
    backdrop: 'rgba(0, 0, 0, 0.3)',
    backdropCloses: true,
    backKeyCloses: true,
  },
  CheckListPopup: { name: '选择', place: 'bottom', backdrop: half, backdropCloses: true },
  IconGridMenu: { name: '操作', ...sheet },
  InvoiceEntrySelector: { name: '录入发票', ...sheet },
  InvoiceEntrySheet: { name: '录入发票', ...sheet },
  PhoneChoiceSheet: { name: '选择电话', ...sheet },
  LoanSharePopup: { name: '分享', ...sheet },
  PropertyPageTipPopup: { name: '房产证示例', ...notice, backdropCloses: true, backKeyCloses: true },
  PhotoPickerSheet: { name: '选择图片', ...sheet },
  PictureViewer: { name: '查看图片', place: 'centre', backdrop: 'black', backKeyCloses: true },
  PictureMenu: { name: '图片操作', ...sheet, backdrop: 'transparent' },
  PopoverMenu: { name: '菜单', ...question, backdrop: 'rgba(0, 0, 0, 0.3)', backdropCloses: true },
  StampTypeMenu: { name: '印章类型', ...sheet },
  WheelSheet: { name: '选择', ...sheet },
  BoundedCalendarPicker: { name: '选择日期', place: 'bottom', backdrop: dark, backdropCloses: true },
  CalendarPicker: { name: '选择日期', place: 'bottom', backdrop: dark },
  FutureCalendarPicker: { name: '选择日期', place: 'bottom', backdrop: dark, backdropCloses: true },
  BottomListMenu: { name: '选择', ...slidingSheet, backKeyCloses: false },
  DetailTypeMenu: { name: '选择明细', ...slidingSheet },
  ProvinceCityPicker: { name: '选择地区', ...slidingSheet },
  RegionPicker: { name: '选择地区', ...slidingSheet },
} satisfies Record<string, PopupRules>
