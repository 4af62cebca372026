import { StatusBar, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { draftNavBarStyles } from '@/components/navBar/headerStyles'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { withNavigationFocus } from '@/navigation/withNavigationFocus'
import { draftView } from '../frame/draftView'
import { AnimatedEllipsis } from './AnimatedEllipsis'
import { getDraftStatusText, isNominating } from './draftStatusText'
import { headerLook } from './headerLook'
import { useNewPick } from './newPick'

const connector = connect(
  draftView(() => ({ draftState }) => ({ draftState })),
  {},
)

/** The header's ground, and the line that says what the draft is doing. */
export const BaseDraftNavBar = ({ draftState }: ConnectedProps<typeof connector>) => {
  const text = getDraftStatusText(draftState, useNewPick())
  const look = headerLook(draftState)
  return (
    <View style={[draftNavBarStyles.container, { backgroundColor: look.body }]}>
      <StatusBar backgroundColor={COLORS.CERULEAN} barStyle="light-content" />
      <View style={[draftNavBarStyles.draftStatusBar, { backgroundColor: look.line }]}>
        <Text
          accessibilityLiveRegion="polite"
          numberOfLines={1}
          style={draftNavBarStyles.draftStatusBarText}
        >
          {text}
        </Text>
        {isNominating(draftState) && !draftState.paused ? (
          <AnimatedEllipsis color={COLORS.BLACK} maxOpacity={0.64} minOpacity={0.16} size={4} />
        ) : null}
      </View>
    </View>
  )
}

export const DraftNavBar = withNavigationFocus(connector(BaseDraftNavBar))
