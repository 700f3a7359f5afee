/*
 * Draws one word inside a tab bar, a stack and a store provider, and registers that tree as the
 * root component. The store has no actions of its own; its reducer gives the same content each
 * time, and exists to put the number and image picker libraries to use.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import BigNumber from 'bignumber.js'
import { registerRootComponent } from 'expo'
import * as ImagePicker from 'expo-image-picker'
import { LinearGradient } from 'expo-linear-gradient'
import { Text } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Provider } from 'react-redux'
import { applyMiddleware, createStore } from 'redux'
import { thunk } from 'redux-thunk'

// What the start of the real app is measured against: the same libraries, and one page with a word on it.
const store = createStore(
  () => ({ amount: new BigNumber(0), sources: ImagePicker.MediaTypeOptions }),
  applyMiddleware(thunk),
)
const Stack = createNativeStackNavigator()
const Tabs = createBottomTabNavigator()

/**
 * The bench takes the first screen as reached once the root element has text. The gradient and the
 * drawing make their libraries take part in that first frame.
 */
const Word = () => (
  <LinearGradient colors={['white', 'white']}>
    <Svg width={10} height={10}>
      <Path d="M0 0H10" />
    </Svg>
    <Text>首页</Text>
  </LinearGradient>
)

const Main = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Word" component={Word} />
  </Tabs.Navigator>
)

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Main" component={Main} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
))
