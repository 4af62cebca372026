/*
 * Shows player profiles as a horizontal strip of cards that snaps to one card at a time.
 * `activeIndex` decides which card is focused, which ones count as visible and which ones ignore
 * input; it changes when a swipe comes to rest. The card width follows from the window, and the
 * same value sets the layout, the snapping and the conversion between offset and index, so these
 * must change together. When the screen is shown, it also selects the user's own league, except in
 * a draft, and loads the watchlist.
 */
import { useContext, useEffect, useRef, useState } from 'react'
import {
  type CellRendererProps,
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { type ConnectedProps, connect } from 'react-redux'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { NARROW_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { selectOwnLeague } from '@/domain/selected/selectOwnLeague'
import { useSeasonMoment } from '@/loading/seasonMoment'
import { useShown } from '@/loading/useShown'
import type { ProfiledPlayer } from '@/navigation/openPlayerProfile'
import { StoreInView } from '@/navigation/StoreInView'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { inert } from '@/platform/system/keyboard'
import { PagedScrollView } from '@/platform/views/pagedScrollView'
import { clamp } from '@/util/values'
import { PlayerProfileContainer } from './PlayerProfileContainer'
import { closeProfiles } from './profileActions'
import { loadWatchlist } from './profileLoads'
import type { ProfileRoute } from './profileRoute'

/** Visible width of the cards to the left and right of the current one. */
const PEEK_PADDING = 8

const connector = connect(null, { loadWatchlist, selectOwnLeague })

interface Props extends ConnectedProps<typeof connector>, FocusProps, ProfileRoute {}

/**
 * The id is the list key, so a player should appear only once in `players`.
 */
const keyOf = ({ playerId }: ProfiledPlayer) => playerId

/** Makes a card as high as the list. In a browser, it would otherwise be as high as its content. */
const FullHeight = ({ children, onFocusCapture, onLayout, style }: CellRendererProps<unknown>) => (
  <View {...{ onFocusCapture, onLayout }} style={[style, styles.fullHeight]}>
    {children}
  </View>
)

/** The profiles of a list of players, side by side. The tapped player is in view first. */
export const BasePlayerProfileCarouselScreen = (props: Props) => {
  // What remains in `card` is handed to each profile as it is. The two actions are the bound props
  // here, not the imports of the same name.
  const { focusedPlayer, isFocused, loadWatchlist, players, selectOwnLeague, ...card } = props
  const { window } = useContext(LayoutContext)
  // Leaves room for a strip of the neighbouring cards. A window of 400 gives cards of 384, unless
  // the maximum is smaller.
  const width = Math.min(NARROW_CONTAINER_MAX_WIDTH, window.width - 2 * PEEK_PADDING)
  // Worked out once, so a later change of `focusedPlayer` doesn't move the strip. A player who
  // isn't in the list gives -1, which becomes the first card.
  const [firstIndex] = useState(() =>
    Math.max(
      0,
      players.findIndex(({ playerId }) => playerId === focusedPlayer),
    ),
  )
  const [activeIndex, setActiveIndex] = useState(firstIndex)
  const list = useRef<FlatList<ProfiledPlayer>>(null)
  // Starts at 0, which no real width equals, so the first content size always scrolls to the
  // active card.
  const drawnWidth = useRef(0)

  useShown(isFocused, () => {
    if (!card.draft) selectOwnLeague()
  })
  useShown(isFocused, loadWatchlist, [useSeasonMoment()])
  const isEmpty = players.length === 0
  // Closes the screen from an effect, since a render must not have side effects such as
  // navigation.
  useEffect(() => {
    if (isEmpty) closeProfiles()
  }, [isEmpty])

  /** Scrolls back to the current card when the width has changed, as after a rotation. */
  const keepCard = () => {
    // The content size can also change while the width stays the same. Scrolling then would
    // interrupt a swipe.
    if (width === drawnWidth.current) return
    drawnWidth.current = width
    // Offsets depend on the width: card 2 is at 768 with cards of 384, but at 880 with cards of
    // 440.
    list.current?.scrollToOffset({ animated: false, offset: activeIndex * width })
  }
  const rest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Rounds because a strip may stop slightly off: 870 / 440 is 1.98 and gives card 2. The clamp
    // covers a bounce past either end.
    const index = Math.round(nativeEvent.contentOffset.x / width)
    setActiveIndex(clamp(index, { max: players.length - 1, min: 0 }))
  }
  // `extraData` lists what `renderItem` reads from outside the item; without it, the list would
  // keep drawing old cards after a swipe. `getItemLayout` lets it open at `initialScrollIndex`
  // without measuring the cards before it. At offset `index * width`, the padding of the strip
  // leaves the card 8 from the edge, where its neighbour shows. With card 3 active, cards 2 to 4
  // count as visible, but only 3 is focused and takes input.
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.screen}>
      <FlatList
        CellRendererComponent={FullHeight}
        contentContainerStyle={styles.strip}
        data={players}
        decelerationRate="fast"
        disableIntervalMomentum
        extraData={[activeIndex, isFocused, width]}
        getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
        horizontal
        initialNumToRender={1}
        initialScrollIndex={firstIndex}
        keyExtractor={keyOf}
        maxToRenderPerBatch={3}
        onContentSizeChange={keepCard}
        onMomentumScrollEnd={rest}
        ref={list}
        renderItem={({ index, item }) => (
          <View {...inert(index !== activeIndex)} style={{ width }}>
            <StoreInView isInView={index === activeIndex}>
              <PlayerProfileContainer
                {...card}
                {...item}
                isFocused={index === activeIndex}
                isScreenFocused={isFocused}
                isVisible={Math.abs(index - activeIndex) < 2}
                width={width}
              />
            </StoreInView>
          </View>
        )}
        renderScrollComponent={(scroll) => <PagedScrollView {...scroll} />}
        showsHorizontalScrollIndicator={false}
        snapToInterval={width}
        style={[styles.list, { width: width + 2 * PEEK_PADDING }]}
        testID="playerProfiles"
        windowSize={10}
      />
    </SafeAreaView>
  )
}

/**
 * The focus wrapper is outermost, so `isFocused` reaches the screen through `connect` as an
 * ordinary prop.
 */
export const PlayerProfileCarouselScreen = withNavigationFocus(
  connector(BasePlayerProfileCarouselScreen),
)

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { alignSelf: 'center', flex: 1 },
  strip: { paddingHorizontal: PEEK_PADDING },
  fullHeight: { height: '100%' },
})
