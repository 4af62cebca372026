/*
 * Shows the tab view with three kinds of tab bar: the normal one, the premium one and one that
 * scrolls with fixed tab widths. Each sample is a record from tab titles to lines of text; Tabbed
 * turns the titles into routes, keeps the selected index and draws the lines of the current route
 * as list items.
 */
import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListItem } from '@/components/list/ListItem'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { TabView } from '@/components/tabs/TabView'
import { renderTabBar, TopTabBar } from '@/components/tabs/TopTabBar'
import { Page, Specimen } from '../Page'

/**
 * A title is both the label and the route key, and the tabs follow the order of the keys. Within a
 * tab the lines are React keys, so they must differ from each other.
 */
type Scenes = Readonly<Record<string, readonly string[]>>

const RULES: Scenes = {
  League: ['12 teams', 'Playoffs in weeks 15 to 17', 'Trades close on November 18'],
  Scoring: ['Passing touchdown: 4 points', 'Reception: 1 point', 'Fumble lost: −2 points'],
}

/**
 * Five tabs of 120 make a bar 600 wide, which has to scroll on narrower screens.
 */
const SCORING: Scenes = {
  Offense: ['25 passing yards: 1 point', '10 rushing yards: 1 point'],
  Kicking: ['Field goal of 50 yards and more: 5 points'],
  Defense: ['Sack: 1 point', 'Interception: 2 points'],
  Returns: ['Kickoff return touchdown: 6 points'],
  Fractions: ['Points count with two decimals'],
}

const WAIVERS: Scenes = {
  'Best Available': ['Running backs', 'Wide receivers', 'Tight ends'],
  Lineup: ['Projected: 118.4 points'],
}

interface Props {
  readonly scenes: Scenes
  readonly renderTabBar: ComponentProps<typeof TabView>['renderTabBar']
}

/**
 * The prop is renamed on arrival so that it does not hide the imported renderTabBar. When it is
 * undefined, the spread below leaves it out of TabView altogether.
 */
const Tabbed = ({ scenes, renderTabBar: renderBar }: Props) => {
  const [index, setIndex] = useState(0)
  // Computed on the first render and then kept, so the routes stay the same array while the index
  // changes. Passing other scenes later would not change the tabs.
  const [routes] = useState(() => Object.keys(scenes).map((title) => ({ key: title, title })))
  return (
    <View style={styles.screen}>
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) =>
          scenes[route.key]?.map((fact) => (
            <ListItem divider key={fact} onPress={() => undefined}>
              <ListItemTitle>{fact}</ListItemTitle>
            </ListItem>
          ))
        }
        {...(renderBar && { renderTabBar: renderBar })}
      />
    </View>
  )
}

export const Tabs = () => (
  <Page>
    <Specimen name="Normal">
      <Tabbed renderTabBar={renderTabBar} scenes={RULES} />
    </Specimen>
    <Specimen name="Premium">
      <Tabbed renderTabBar={(bar) => <TopTabBar {...bar} premium />} scenes={WAIVERS} />
    </Specimen>
    <Specimen name="Scrolling, with fixed widths">
      <Tabbed
        renderTabBar={(bar) => <TopTabBar {...bar} scrollEnabled tabStyle={styles.tab} />}
        scenes={SCORING}
      />
    </Specimen>
  </Page>
)

/**
 * The height of 240 gives the tab view a bounded area inside the page.
 */
const styles = StyleSheet.create({ screen: { height: 240 }, tab: { width: 120 } })
