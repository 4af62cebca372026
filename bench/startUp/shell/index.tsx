/*
 * Registers an app with a single screen, whose text comes from a Redux store. The screen sits in a
 * tab navigator, which is itself the only screen of a stack navigator, so the text can't appear
 * before all of these have rendered.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { registerRootComponent } from 'expo'
import { Text } from 'react-native'
import { Provider, useSelector } from 'react-redux'
import { createStore } from 'redux'

// A minimal app: a stack, tabs, a store and one text. The real app's start is compared with it.

const store = createStore(() => ({ text: 'The bare shell' }))

/**
 * `bench/startUp.ts` waits for this `testID` to end its measurement.
 */
const Home = () => <Text testID="text">{useSelector(({ text }: { text: string }) => text)}</Text>

const Tab = createBottomTabNavigator()
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen component={Home} name="home" />
  </Tab.Navigator>
)

const Stack = createStackNavigator()

/**
 * The store's provider is outermost, because `Home` reads from it.
 */
const Shell = () => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen component={Tabs} name="tabs" />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
)

registerRootComponent(Shell)
