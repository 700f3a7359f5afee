/** What stands on the gesture library. Import it through `useGestures` alone, which tells why. */
export { GestureHandlerRootView } from 'react-native-gesture-handler'
export { default as Swipeable } from 'react-native-gesture-handler/ReanimatedSwipeable'
export { default as Sortable } from 'react-native-sortables'
export { Gallery } from 'react-native-zoom-toolkit'
