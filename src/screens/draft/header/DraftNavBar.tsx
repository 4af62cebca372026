/*
 * Turns the draft state into a coloured bar with one line of text, and adds an animated ellipsis
 * while a nomination is awaited. The look and two of the texts come from the store through the
 * connector. The announcement of a new pick lives outside the store and comes from useNewPick, so
 * the component itself decides which text is shown.
 */
import { StatusBar, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { draftNavBarStyles } from '@/components/navBar/headerStyles'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { withNavigationFocus } from '@/navigation/withNavigationFocus'
import { draftView } from '../frame/draftView'
import { AnimatedEllipsis } from './AnimatedEllipsis'
import { getDraftStatusText, getMoveText, getNewPickText, isNominating } from './draftStatusText'
import { headerLook } from './headerLook'
import { useNewPick } from './newPick'

/**
 * The ellipsis needs all three conditions: a pause hides it, and so does a move of the user's own,
 * whose text already ends in “…”.
 */
const connector = connect(
  draftView(() => ({ draftState }) => ({
    isWaiting: isNominating(draftState) && !draftState.paused && !draftState.move,
    look: headerLook(draftState),
    moveText: getMoveText(draftState),
    text: getDraftStatusText(draftState),
  })),
  {},
)

/** The header's background, and the line with the state of the draft. */
export const BaseDraftNavBar = (props: ConnectedProps<typeof connector>) => {
  const { isWaiting, look, moveText, text } = props
  // The user's own move goes before a new pick, and both go before the status. A new pick by a
  // team without a name gives no text, so the line falls through to the status.
  const newPick = useNewPick()
  return (
    <View style={[draftNavBarStyles.container, { backgroundColor: look.body }]}>
      <StatusBar backgroundColor={COLORS.CERULEAN} barStyle="light-content" />
      <View style={[draftNavBarStyles.draftStatusBar, { backgroundColor: look.line }]}>
        <Text
          accessibilityLiveRegion="polite"
          numberOfLines={1}
          style={draftNavBarStyles.draftStatusBarText}
        >
          {moveText || (newPick && getNewPickText(newPick)) || text}
        </Text>
        {isWaiting ? (
          <AnimatedEllipsis color={COLORS.BLACK} maxOpacity={0.64} minOpacity={0.16} size={4} />
        ) : null}
      </View>
    </View>
  )
}

export const DraftNavBar = withNavigationFocus(connector(BaseDraftNavBar))
