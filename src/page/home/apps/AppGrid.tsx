import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { PressArea } from '@/component/base/PressArea'
import { Constants } from '@/service/Constants/Constants'
import type { WorkAppTile } from '@/service/workApps'
import type { RootState } from '@/store/createAppStore'
import { CornerMark } from '../CornerMark'
import { AppTile } from './AppTile'

interface AppGridProps {
  /** What these apps are, for screen readers. */
  label: string
  apps: readonly WorkAppTile[]
  press: (app: WorkAppTile) => void
  size?: number
  /** Lies over every tile, in place of the count of people who wait to join. */
  sign?: ReactNode
}

/** Apps, five in a row. It scrolls with the page. */
export function AppGrid({ label, apps, press, size = 26, sign }: AppGridProps) {
  const waiting = useSelector(({ employeeListReducer }: RootState) => employeeListReducer.empApplyNum)
  const count = <CornerMark count={waiting} top={0} right={10} height={24} fontSize={15} />
  return (
    <View role="group" aria-label={label} style={styles.grid}>
      {apps.map((app, index) => (
        <PressArea key={index} style={styles.place} dimmed={0.6} onPress={() => press(app)}>
          <AppTile app={app} size={size}>
            {sign ?? (app.name === Constants.Block_Employee_Manager && count)}
          </AppTile>
        </PressArea>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  place: { width: '20%' },
})
