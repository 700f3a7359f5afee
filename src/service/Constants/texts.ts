/**
 * Fixed Chinese messages; the lengths in the three error texts are wording only and enforce
 * nothing.
 */
export const texts = {
  No_net: '网络突然开小差了，\n请重新加载或换个网络试试～',
  Net_Err: '似乎已经断开网络连接',
  Net_Now_NoData: '当前时间段内没有任何收支记录',
  Remark_Placeholder: '请输入备注信息（50字以内）',
  Raw_Source_Tip: '旧数据暂无详情',
  Error_RecepitCode: '发票代码必须为10~12位数字和字母组合',
  Error_RecepitNumber: '发票号码必须为8位纯数字',
  Error_RecepitCheckCode: '发票校验码必须为20位纯数字',
} as const
