/*
 * The part of React Native's refresh control props that pulling needs.
 */
import type { RefreshControlProps } from 'react-native'

export type PullProps = Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'enabled' | 'style' | 'children'>
