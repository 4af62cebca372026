import { NavigationContainer } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import type { ComponentType } from 'react'
import { AppFrame } from '@/app/AppFrame'
import { Text } from '@/components/text/Text'
import { Page } from './Page'

type Pages = Readonly<Record<string, ComponentType>>

interface ContentsProps {
  readonly navigation: { readonly navigate: (name: string) => void }
}

const Stack = createStackNavigator()

/** A gallery of these pages, each with its name as its address. */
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
  const screens = { Contents: '', ...Object.fromEntries(names.map((name) => [name, name])) }
  const linking = { prefixes: [], config: { screens } }
  return () => (
    <AppFrame>
      <NavigationContainer linking={linking}>
        <Stack.Navigator screenOptions={{ cardStyle: { flex: 1 } }}>
          <Stack.Screen component={Contents} name="Contents" />
          {names.map((name) => (
            <Stack.Screen component={pages[name] ?? Page} key={name} name={name} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </AppFrame>
  )
}
