/*
 * Shows a live player with a drawer of other games, once for touch and once for a remote control
 * on a scaled television screen. Both drawers are built from the same cards and write to the same
 * choice, but they differ in how a tile receives its press. The title of the chosen game and the
 * number of presses on the content guide are rendered as text below the players.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { sampleSources } from '@/testing/video/sampleSources'
import { FOCUS_IDS } from '@/video/controls/television/neighbours'
import { QORTouchableHighlight } from '@/video/controls/television/QORTouchableHighlight'
import { getChannelChangerCards } from '@/watch/cards/channelChanger'
import type { ChannelChangerCard } from '@/watch/channelChangerCard'
import { ChannelTile } from '@/watch/screen/ChannelChanger'
import { CARD_GAP, CARD_WIDTH } from '@/watch/screen/watchScreenStyles'
import { Page, Specimen } from '../Page'
import { StillPlayer } from '../StillPlayer'
import { Screen } from './Television'

/**
 * Computed once at load, so the card objects keep their identity, on which the comparison with the
 * chosen card depends.
 */
const GAMES = getChannelChangerCards(sampleSources).filter(({ cardType }) => cardType === 'game')

const FIRST_ITEM = 'drawerItem'
/**
 * Place 0 gives "drawerItem" without a number, and place 2 gives "drawerItem2". Place -1 gives
 * "drawerItem-1", an ID that no tile has, and so does the place after the last tile.
 */
const idOf = (place: number) => (place ? `${FIRST_ITEM}${place}` : FIRST_ITEM)

const LIVE = { live: true, playing: true }

/**
 * Both players get the same labels and height, and only the content differs. The height is fixed
 * here and has to leave room for the tiles.
 */
const drawerWith = (content: React.ReactNode) => ({
  content,
  drawerProps: {
    actionPromptText: 'More games',
    contentHeight: 112,
    openDrawerTitle: 'On air now',
  },
})

/** Video players with a drawer that shows other games. */
export const VideoDrawer = () => {
  // Shared by both players, so a game chosen in one is marked in the other too. Undefined until
  // the first choice, when no tile is selected and no title is shown.
  const [chosen, choose] = useState<ChannelChangerCard>()
  const [guides, setGuides] = useState(0)
  // The press handler is optional because only the touch drawer passes one. Under a remote, the
  // focusable wrapper handles the press instead.
  const tileOf = (card: ChannelChangerCard, onPress?: () => void) => (
    <View key={card.id} style={styles.tile}>
      <ChannelTile card={card} onPress={onPress} selected={card === chosen} />
    </View>
  )
  // Scrolls sideways, so a finger can reach tiles that do not fit the player's width.
  const tiles = (
    <ScrollView contentContainerStyle={styles.row} horizontal>
      {GAMES.map((card) => tileOf(card, () => choose(card)))}
    </ScrollView>
  )
  // Arrow keys follow the listed neighbours rather than positions on the screen: left and right go
  // to the adjacent places, and up returns to the play button. The IDs must therefore match idOf
  // exactly. The wrapper reports its focus to the child function, which colours the frame around
  // the tile.
  const remoteTiles = (
    <View style={styles.row}>
      {GAMES.map((card, place) => (
        <QORTouchableHighlight
          key={card.id}
          nativeID={idOf(place)}
          neighbours={{
            left: [idOf(place - 1)],
            right: [idOf(place + 1)],
            up: [FOCUS_IDS.PLAY_PAUSE],
          }}
          onPress={() => choose(card)}
        >
          {({ isFocused }) => (
            <View style={[styles.frame, isFocused && styles.focused]}>{tileOf(card)}</View>
          )}
        </QORTouchableHighlight>
      ))}
    </View>
  )
  return (
    <Page>
      <Specimen name="By touch" wide>
        <StillPlayer
          operatedBy="finger"
          settings={{ enableLiveStop: true, renderDrawerControl: drawerWith(tiles) }}
          state={LIVE}
        />
      </Specimen>
      <Specimen name="By remote control" wide>
        <Screen>
          <StillPlayer
            operatedBy="remote"
            settings={{
              enableLiveStop: true,
              // Only the remote player offers the guide. Counting here makes a press observable
              // without opening anything.
              onContentGuidePressed: () => setGuides(guides + 1),
              renderDrawerControl: drawerWith(remoteTiles),
              shouldShowContentGuide: true,
            }}
            state={LIVE}
          />
        </Screen>
      </Specimen>
      <Text testID="watched">{chosen?.video?.title}</Text>
      <Text testID="guides">{guides}</Text>
    </Page>
  )
}

/**
 * The frame has a transparent border of 2 even without focus, and focus changes only its colour.
 * If the border appeared with the focus, the tiles would shift.
 */
const styles = StyleSheet.create({
  focused: { borderColor: COLORS.WHITE },
  frame: { borderColor: COLORS.TRANSPARENT, borderRadius: 8, borderWidth: 2 },
  row: { flexDirection: 'row', gap: CARD_GAP },
  tile: { width: CARD_WIDTH },
})
