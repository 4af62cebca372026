/*
 * Shows the building blocks of a dashboard: carousels, comparison cards, columns, a logo and a
 * picture background. The two carousel components keep the latest event in state and write it into
 * the title of their specimen, so a swipe or a press can be checked by reading the page.
 * Suggestions takes its players from the Redux store, while the other samples use fixed text. The
 * page itself only arranges these parts and holds no state.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useStore } from 'react-redux'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { Carousel } from '@/components/carousel/Carousel'
import { CarouselPagination } from '@/components/carousel/CarouselPagination'
import { Column } from '@/components/columns/Column'
import { Columns } from '@/components/columns/Columns'
import { ComparisonCard } from '@/components/comparisonCard/ComparisonCard'
import { ImageBackground } from '@/components/imageBackground/ImageBackground'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { VeloraLogo } from '@/components/velora/VeloraLogo'
import { getPlayerDetail } from '@/domain/player/selectors'
import { QOR_PLUS_HERO_QOR_NETWORK } from '@/forOtherApps/theme/pictures'
import type { RootState } from '@/store/types'
import { Page, Specimen } from '../Page'

/**
 * Entries are passed on as vuzazadTeamAction and also serve as carousel keys, so they must differ.
 * Their number sets how many suggestions are tried.
 */
const WAYS = ['ADD', 'CLAIM', ''] as const

/**
 * The strings are both the text on the cards and their keys, so two equal matchups would collide.
 */
const MATCHUPS = [
  'Sandwich Formation vs Bye Week Blues',
  'Robin Goodfellows vs The Long Snappers',
  'Vale of Cheers vs Porch Light Pirates',
]

/**
 * Also fills the columns further down, where the name is simply any text.
 */
const Matchup = ({ name }: { readonly name: string }) => (
  <Card>
    <CardItem padding={24}>
      <Text h3 style={styles.centred}>
        {name}
      </Text>
    </CardItem>
  </Card>
)

const Matchups = () => {
  // Starts at the first item because onSwipe has not reported anything yet. Without this the title
  // would be empty until the first swipe.
  const [shown, setShown] = useState(MATCHUPS[0])
  return (
    <Specimen name={`Shown: ${shown}`} wide>
      <Carousel
        accessibilityLabel="Matchups"
        data={MATCHUPS}
        keyExtractor={(name) => name}
        onSwipe={({ item }) => setShown(item)}
        renderItem={({ item }) => <Matchup name={item} />}
      >
        <CarouselPagination />
      </Carousel>
    </Specimen>
  )
}

/** A carousel of suggestions: a player to add, one to claim, and one without such a button. */
const Suggestions = () => {
  // Reads the state directly and does not subscribe, so a later change in the store does not by
  // itself redraw the suggestions. They pick up new players at the next render for another reason,
  // such as a press.
  const { playerState } = useStore<RootState>().getState()
  const [pressed, setPressed] = useState('None yet')
  // Combines lookup and filter: flatMap drops the empty array that stands in for a missing detail,
  // so the list holds found players only. A store without players gives an empty list.
  const players = Object.keys(playerState.players ?? {}).flatMap(
    (playerId) => getPlayerDetail({ playerId, playerState }) ?? [],
  )
  // The first player is compared with those after him: the card at index 0 gets the second player,
  // index 1 the third and index 2 the fourth. Four players are therefore needed to fill the three
  // cards.
  const [starter, ...replacements] = players
  return (
    <Specimen name={`Pressed: ${pressed}`} wide>
      <Carousel
        accessibilityLabel="Suggestions"
        data={WAYS}
        keyExtractor={(way) => way}
        marginHorizontal={12}
        peekEnabled
        renderItem={({ index, item }) => {
          // May be undefined when the store has too few players, in which case the item renders
          // nothing. For a falsy item the card gets a copy of the replacement with another
          // qorTeamAbbr; the spread leaves the original object unchanged.
          const replacement = replacements[index]
          return starter && replacement ? (
            <View style={styles.suggestion}>
              <ComparisonCard
                onComparePress={() => setPressed('Compare')}
                onDismissPress={() => setPressed('Close')}
                onReplacePress={({ vuzazadTeamAction }) => setPressed(vuzazadTeamAction)}
                replacement={item ? replacement : { ...replacement, qorTeamAbbr: '' }}
                replacementValue="+6.2"
                starter={starter}
                starterValue="11.8"
                subtitle="2,456 options evaluated"
                title="Starter Points"
                vuzazadTeamAction={item}
              />
            </View>
          ) : null
        }}
      />
    </Specimen>
  )
}

/**
 * CarouselPagination appears in two ways on this page: inside a Carousel without props of its own,
 * and here alone, where the current page and the total have to be passed in.
 */
export const Dashboard = () => (
  <Page>
    <Matchups />
    <Suggestions />
    <Specimen name="Larger page dots">
      <CarouselPagination
        currentPage={1}
        indicatorCurrentColor={COLORS.JADE}
        indicatorSize={16}
        totalPages={3}
      />
    </Specimen>
    <Specimen name="Columns" wide>
      <Columns mode="mainDetail">
        <Column>
          <Matchup name="Lineup: two of your starters are injured this week" />
        </Column>
        <Column>
          <Matchup name="Waivers" />
        </Column>
      </Columns>
    </Specimen>
    <Specimen name="Monogram">
      <View style={styles.onDark}>
        <VeloraLogo />
      </View>
      <View style={styles.onBright}>
        <VeloraLogo accent />
      </View>
    </Specimen>
    <Specimen name="Picture background" wide>
      <ImageBackground source={QOR_PLUS_HERO_QOR_NETWORK} style={styles.picture}>
        <Text h2 style={styles.caption}>
          Live on Sunday
        </Text>
      </ImageBackground>
    </Specimen>
  </Page>
)

/**
 * The two monogram backgrounds show the plain logo on a dark colour and the accented one on a
 * bright colour.
 */
const styles = StyleSheet.create({
  caption: { color: COLORS.WHITE, padding: 16 },
  centred: { textAlign: 'center' },
  onBright: { backgroundColor: COLORS.SPRING_GREEN, padding: 8 },
  onDark: { backgroundColor: COLORS.MIDNIGHT, padding: 8 },
  picture: { height: 200, justifyContent: 'flex-end' },
  suggestion: { paddingHorizontal: 4 },
})
