import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { setAutopick } from '@/api/draft/commands'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { READABLE } from '@/components/theme/readable'
import { ToggleWithWords } from '@/components/toggle/ToggleWithWords'
import { draftStatus } from '@/domain/constants'
import { getDraftTeam } from '@/domain/draft/selectors'
import { draftView } from '../frame/draftView'

const connector = connect(
  // While the server sends the draft again, all teams count as on autopick. `draftView` keeps the
  // previous view meanwhile.
  draftView(() => ({ draftState }) => ({
    isShown:
      draftState.draftStatus !== draftStatus.postdraft &&
      Boolean(getDraftTeam({ draftState, teamId: draftState.teamId })?.autopick),
  })),
  { setAutopick },
)

/** Shown while the server picks for the user, with a switch to turn that off. */
export const BaseDraftAutopickBar = ({ isShown, setAutopick }: ConnectedProps<typeof connector>) =>
  isShown ? (
    <View style={styles.bar}>
      <ToggleWithWords
        accessibilityLabel="Autopick toggle"
        onValueChange={setAutopick}
        trackColor={TRACK_COLOR}
        value
      >
        <Text style={styles.text}>You are on autopick</Text>
      </ToggleWithWords>
    </View>
  ) : null

export const DraftAutopickBar = connector(BaseDraftAutopickBar)

const TRACK_COLOR = { false: COLORS.SILVER, true: COLORS.BUDDAH_GOLD }

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: COLORS.GOLD,
    flexDirection: 'row',
    minHeight: 48,
    paddingHorizontal: 16,
    width: '100%',
  },
  text: { ...LETTERING.strongText, color: READABLE.ON_BRIGHT },
})
