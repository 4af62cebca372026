/*
 * Shows how far a new league has filled while the user waits in its queue. An effect starts
 * waitForDraft while the screen is focused and the app is in front, and its cleanup leaves the
 * queue. The thunk repeats the request, opens the draft itself and reports through setReached
 * whether the lobby answered. The number of open places takes another way, through the store, so
 * the count and the reconnecting message change separately.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { ProgressBar } from '@/components/progressBar/ProgressBar'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { keepAwake } from '@/platform/system/keepAwake'
import { useIsInFront } from '@/platform/system/useIsInFront'
import type { RootState } from '@/store/types'
import { Seats } from './Seats'
import { waitForDraft } from './waitForDraft'

/**
 * connect dispatches the thunk, so calling the prop returns the function that ends the wait.
 */
const connector = connect(
  ({ liveDraftLobbyState }: RootState) => ({ open: liveDraftLobbyState.numOpenSlotsRemaining }),
  { waitForDraft },
)

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  readonly draftFormat: string
}

/**
 * The store gives only the number of open places, so the size of the league has to be known here.
 */
const TEAMS = 10

/** The waiting room for a new league, which drafts as soon as it is full. */
export const BaseLiveDraftLobbyScreen = ({ draftFormat, isFocused, open, waitForDraft }: Props) => {
  const isInFront = useIsInFront()
  // Another screen in front or the app in the background ends the wait, and coming back starts a
  // new one.
  const isWaiting = isFocused && isInFront
  // True at first, so that no failure is shown before the first request has an answer.
  const [isReached, setReached] = useState(true)
  // The returned function becomes the effect's cleanup. When the draft format changes, React runs
  // it before the new wait begins, so the old queue is left first.
  useEffect(
    () => (isWaiting ? waitForDraft(draftFormat, setReached) : undefined),
    [draftFormat, isWaiting, waitForDraft],
  )
  // When the display turns off, the app is in the background, and the user would leave the queue.
  useEffect(() => (isWaiting ? keepAwake() : undefined), [isWaiting])
  // null means that no count has come yet, while 0 means a full league, so the two must not be
  // treated alike. With 7 open places, 3 are filled.
  const filled = open === null ? 0 : TEAMS - open
  return (
    <ScreenContainer column containerStyle={styles.content} scroll style={styles.screen}>
      <Text accessibilityRole="header" style={styles.title}>
        {open === 0
          ? 'Creating league, please wait up to 1 minute'
          : 'Draft will begin once league fills'}
      </Text>
      <ProgressBar color={COLORS.JADE} max={TEAMS} value={filled} />
      <View
        accessibilityLiveRegion="polite"
        // Otherwise, Android removes the view and reads nothing out.
        collapsable={false}
      >
        {open === null ? null : (
          <Text style={styles.line}>{`${filled} of ${TEAMS} teams are filled`}</Text>
        )}
        {isReached ? null : (
          <Text style={styles.line}>Can’t reach the waiting room. Reconnecting…</Text>
        )}
      </View>
      <Seats count={TEAMS} filled={filled} />
    </ScreenContainer>
  )
}

export const LiveDraftLobbyScreen = withNavigationFocus(connector(BaseLiveDraftLobbyScreen))

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.WHITE },
  content: { padding: 8 },
  title: { ...LETTERING.subheading, color: COLORS.MINE_SHAFT, paddingBottom: 8 },
  line: { ...LETTERING.finePrint, color: COLORS.SCORPION, paddingTop: 8 },
})
