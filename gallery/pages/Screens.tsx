/*
 * Shows whole screen layouts inside frames of a fixed height: a scrolling column with a footer, a
 * narrow column, a loading state, and a list that reports whether a banner is in view. The two
 * stateful samples each keep their own state, and both fill their lists from the same standings.
 */
import { type PropsWithChildren, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderRight } from '@/components/card/SectionHeaderRight'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { ListItem } from '@/components/list/ListItem'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { InViewport } from '@/components/viewport/scrollViewport'
import { ViewportProvider } from '@/components/viewport/ViewportProvider'
import { share } from '@/platform/system/share'
import { Page, Specimen } from '../Page'

/**
 * The order is the ranking, as Standings numbers the teams by index, and the names double as React
 * keys, so none may occur twice.
 */
const STANDINGS = [
  'Red Zone Rebels',
  'Fourth and Long',
  'Sunday Scaries',
  'Hail Marys',
  'Blitz Brothers',
  'The Long Snappers',
  'Play Action Heroes',
  'Goal Line Stand',
  'Two Minute Drill',
  'Bye Week Blues',
]

/**
 * Returns the rows as an array without a view around them, so they join the list or column of
 * whoever draws them.
 */
const Standings = () =>
  STANDINGS.map((team, index) => (
    <ListItem divider key={team}>
      <ListItemTitle>{`${index + 1}. ${team}`}</ListItemTitle>
    </ListItem>
  ))

/**
 * The league parameter is repeated nine times, 14 characters each, which adds 126 characters and
 * makes the message a long one.
 */
const INVITATION = {
  title: 'Join my league',
  message: `Click to sign up: https://league.test/registration/join?${'leagueId=7001&'.repeat(9)}`,
}

/**
 * The fixed height bounds the content, so that a scroll view inside has something to scroll within
 * instead of growing with its rows; what sticks out is cut off.
 */
const Screen = ({ children }: PropsWithChildren) => <View style={styles.screen}>{children}</View>

const AdInList = () => {
  // Starts as out of view and changes when InViewport calls onChange. The sentence it controls
  // sits above the scroll view, so it stays readable while the list moves, and the ten standings
  // come before the banner.
  const [isSeen, setIsSeen] = useState(false)
  return (
    <Screen>
      <Text>{isSeen ? 'The banner is in view' : 'The banner is out of view'}</Text>
      <ViewportProvider>
        <ScrollView scrollEventThrottle={16} testID="listWithBanner">
          <Standings />
          <InViewport keepVisible onChange={setIsSeen}>
            <Text style={styles.banner}>Tickets for the final are on sale</Text>
          </InViewport>
        </ScrollView>
      </ViewportProvider>
    </Screen>
  )
}

const WeeklyStandings = () => {
  // Each refresh adds one, so pulling once turns 'Week 1' into 'Week 2'. Nothing is loaded, which
  // is why refreshing can stay false.
  const [week, setWeek] = useState(1)
  return (
    <Screen>
      <ScreenContainer
        column
        footer={<Button onPress={() => undefined}>Join league</Button>}
        onRefresh={() => setWeek(week + 1)}
        refreshing={false}
        scroll
        testID="standings"
      >
        <SectionHeader>
          <SectionHeaderTitle>{`Week ${week}`}</SectionHeaderTitle>
          <SectionHeaderRight width={120}>
            <Button onPress={() => share(INVITATION)} text>
              Share
            </Button>
          </SectionHeaderRight>
        </SectionHeader>
        <Standings />
      </ScreenContainer>
    </Screen>
  )
}

export const Screens = () => (
  <Page>
    <Specimen name="A scrolling column over a footer" wide>
      <WeeklyStandings />
    </Specimen>
    <Specimen name="A narrow column without padding" wide>
      <Screen>
        <ScreenContainer avoidKeyboard column narrow noPadding>
          <SectionHeader paddingHorizontal={16}>
            <SectionHeaderSubhead>Division East</SectionHeaderSubhead>
          </SectionHeader>
          <ListItem>
            <ListItemTitle>Red Zone Rebels</ListItemTitle>
          </ListItem>
        </ScreenContainer>
      </Screen>
    </Specimen>
    <Specimen name="Loading">
      <Screen>
        <ScreenContainer loading />
      </Screen>
    </Specimen>
    <Specimen name="A list that tracks what is in view">
      <AdInList />
    </Specimen>
    <Specimen dark name="A heading on a dark screen">
      <SectionHeaderSubhead dark>Game log</SectionHeaderSubhead>
    </Specimen>
  </Page>
)

const styles = StyleSheet.create({
  screen: { height: 320, overflow: 'hidden' },
  banner: { height: 48, padding: 12, textAlign: 'center' },
})
