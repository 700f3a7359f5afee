export interface PopupRules {
  place: 'centre' | 'bottom'
  /** The colour laid over the page behind. */
  backdrop: string
  /** A tap beside the content closes it. */
  backdropCloses?: boolean
  /** The system's back key does what "取消" does, in the browser Escape. Otherwise the key does nothing while it shows. */
  backKeyCloses?: boolean
}

const half = 'rgba(0, 0, 0, 0.5)'
const dark = 'rgba(0, 0, 0, 0.65)'
const sheet = { place: 'bottom', backdrop: half, backdropCloses: true, backKeyCloses: true } as const
const question = { place: 'centre', backdrop: 'rgba(0, 0, 0, 0.4)', backKeyCloses: true } as const
const slidingSheet = { ...sheet, backdrop: 'rgba(51, 51, 51, 0.4)' } as const
const notice = { place: 'centre', backdrop: half } as const

/** How each pop-up can be closed without a choice. They differ on purpose: some must be answered. */
export const popupRules = {
  AlertView: question,
  ApprovalOpinionPopup: question,
  CloseOrderPopup: { ...question, backdropCloses: true },
  OrderHandlePopup: { ...question, backdropCloses: true },
  ReportDateRangePicker: { ...question, backdrop: dark },
  YearMonthPicker: { ...question, backdrop: dark },
  HelpTipModal: { ...question, backdrop: dark },
  SubmitSuccessPopup: notice,
  IdentifyErrorMenu: notice,
  WriteOffCautionModal: notice,
  ListMovedTip: notice,
  IdentifyAgainPopup: notice,
  TransferIntroPopup: notice,
  TransferredToPopup: notice,
  CopyInfoMenu: notice,
  OtherInfoPopup: { place: 'centre', backdrop: dark, backKeyCloses: true },
  JoinApplyPopup: notice,
  UrgeSuccessPopup: notice,
  EarlySettlementPopup: notice,
  ItemPopup: notice,
  ReasonGridModal: { place: 'centre', backdrop: dark, backdropCloses: true },
  EntryCopyPopup: { place: 'bottom', backdrop: 'rgba(0, 0, 0, 0.3)', backdropCloses: true, backKeyCloses: true },
  CheckListPopup: { place: 'bottom', backdrop: half, backdropCloses: true },
  IconGridMenu: sheet,
  InvoiceEntrySelector: sheet,
  InvoiceEntrySheet: sheet,
  PhotoPickerSheet: sheet,
  PictureViewer: { place: 'centre', backdrop: 'black', backKeyCloses: true },
  PictureMenu: { ...sheet, backdrop: 'transparent' },
  WheelSheet: sheet,
  BoundedCalendarPicker: { place: 'bottom', backdrop: dark, backdropCloses: true },
  CalendarPicker: { place: 'bottom', backdrop: dark },
  FutureCalendarPicker: { place: 'bottom', backdrop: dark, backdropCloses: true },
  BottomListMenu: { ...slidingSheet, backKeyCloses: false },
  DetailTypeMenu: slidingSheet,
  ProvinceCityPicker: slidingSheet,
  RegionPicker: slidingSheet,
} satisfies Record<string, PopupRules>
