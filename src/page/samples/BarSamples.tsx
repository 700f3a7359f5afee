/*
 * Shows the navigation bar with and without its left side, with a long title, another back colour
 * and the `whiteBack` variant, most of them paired with a button for the right side.
 */
import { View } from 'react-native'
import { NavAddButton } from '@/component/page/NavAddButton'
import { NavBar } from '@/component/page/NavBar'
import { NavEditButton } from '@/component/page/NavEditButton'
import { NavListButton } from '@/component/page/NavListButton'
import { NavSaveButton } from '@/component/page/NavSaveButton'
import { Tool } from '@/service/Tool'
import { Sample } from './Sample'

const pressed = () => Tool.showToast('已点击')

/**
 * A button is a sibling of its bar, not a child, so each pair shares a `View` of its own.
 */
export const BarSamples = () => (
  <Sample title="导航栏">
    <View>
      <NavBar hideLeft={false} title="业务付款" navBack={pressed} />
      <NavEditButton rightFunc={pressed} />
    </View>
    <View>
      <NavBar hideLeft title="关于2026年第三季度办公用品采购的付款申请" />
      <NavAddButton rightFunc={pressed} />
    </View>
    <View>
      <NavBar hideLeft={false} title="选择开户行" navBack={pressed} />
      <NavSaveButton rightFunc={pressed} />
    </View>
    <View>
      <NavBar hideLeft={false} title="新增报销" navBack={pressed} backColor="#2fb98a" />
      <NavListButton rightFunc={pressed} />
    </View>
    <NavBar hideLeft={false} title="所属项目" navBack={pressed} whiteBack />
  </Sample>
)
