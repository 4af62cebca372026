/*
 * Builds a navigation app from a record of pages. Each key serves as an entry in the contents, a
 * screen of the stack and a path, so an address leads through the state made from it to the page
 * of that name. The screens are mounted once the store has the players.
 */
import {
  getStateFromPath,
  type ParamListBase,
  useNavigationContainerRef,
} from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import type { ComponentType, PropsWithChildren } from 'react'
import { useSelector } from 'react-redux'
import { AppFrame } from '@/app/AppFrame'
import { Text } from '@/components/text/Text'
import { NavigationContainer } from '@/platform/views/navigationContainer'
import type { RootState } from '@/store/types'
import { Page } from './Page'

type Pages = Readonly<Record<string, ComponentType>>

interface ContentsProps {
  readonly navigation: { readonly navigate: (name: string) => void }
}

const Stack = createStackNavigator()

/** Waits for the players, which load after the start and which many pages show. */
const PlayersAwaited = ({ children }: PropsWithChildren) =>
  useSelector(({ playerState }: RootState) => Boolean(playerState.players)) ? children : null

/** Makes an app of these pages. A page's name is its address. */
export const createGallery = (pages: Pages) => {
  const names = Object.keys(pages)
  const Contents = ({ navigation }: ContentsProps) => (
    <Page>
      {names.map((name) => (
        <Text key={name} onPress={() => navigation.navigate(name)}>
          {name}
        </Text>
      ))}
    </Page>
  )
  // The empty path opens the contents, and a page called buttons gets the path buttons. A page
  // called Contents would overwrite the empty path.
  const screens = { Contents: '', ...Object.fromEntries(names.map((name) => [name, name])) }
  const config = { screens }
  // Only the last address counts, and an empty list leads to the contents.
  const stateOfAll = (addresses: readonly string[]) =>
    getStateFromPath(addresses.at(-1) ?? '', config)
  const addresses = { config, prefixes: [], stateOfAll }
  // Defined once per gallery, as a component created during a render would be a new type each time
  // and lose its navigation state.
  const Navigation = () => (
    <NavigationContainer addresses={addresses} ref={useNavigationContainerRef<ParamListBase>()}>
      <Stack.Navigator screenOptions={{ cardStyle: { flex: 1 } }}>
        <Stack.Screen component={Contents} name="Contents" />
        {names.map((name) => (
          <Stack.Screen component={pages[name] ?? Page} key={name} name={name} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  )
  return () => (
    <AppFrame>
      <PlayersAwaited>
        <Navigation />
      </PlayersAwaited>
    </AppFrame>
  )
}
