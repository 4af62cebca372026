import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { pauseDraft, setDuration, undoPick } from '@/api/draft/commands'
import { getUserId } from '@/auth/userSelectors'
import { Button } from '@/components/button/Button'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { isLeagueCommissioner, isLeagueManager } from '@/domain/league/roles'
import type { RootState } from '@/store/types'
import { roomLeague } from './roomLeague'
import { SettingsBlock } from './SettingsBlock'

const connector = connect(
  (state: RootState) => {
    const { draftState, gameState, userState } = state
    const ofUser = { league: roomLeague(state), userId: getUserId(userState) }
    return {
      isCommissioner: isLeagueCommissioner(ofUser),
      isManager: isLeagueManager(ofUser),
      paused: draftState.paused,
      timePerPick: draftState.timePerPick,
      times: gameState.settings?.draftPickTime?.options,
    }
  },
  { pauseDraft, setDuration, undoPick },
)

/** For those who run the league. What they do shows once the server has told everybody. */
export const BaseDraftControls = (props: ConnectedProps<typeof connector>) => {
  const { isCommissioner, isManager, paused, timePerPick, times } = props
  if (!isManager) return null
  return (
    <SettingsBlock title="Control the Draft">
      <View style={styles.controls}>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <Button
              accessibilityLabel="Undo Last Pick"
              disabled={!paused}
              onPress={() => props.undoPick()}
              tertiary
              uppercase
            >
              Undo Last Pick
            </Button>
          </View>
          {isCommissioner ? (
            <View style={styles.button}>
              <Button
                accessibilityHint="Pause or resume the draft"
                accessibilityLabel="Pause or resume"
                onPress={() => props.pauseDraft(!paused)}
                text
              >
                <View style={styles.face}>
                  <Icon
                    color={COLORS.SCORPION}
                    name={paused ? ICON_TYPES.PLAY : ICON_TYPES.PAUSE}
                    size={24}
                  />
                  <Text style={styles.faceText}>{paused ? 'RESUME' : 'PAUSE'}</Text>
                </View>
              </Button>
            </View>
          ) : null}
        </View>
        <Dropdown
          accessibilityLabel="Time per pick dropdown"
          enabled={paused}
          label="Time per pick"
          onValueChange={(value: number) => props.setDuration({ type: 'time_per_pick', value })}
          selectedValue={timePerPick}
        >
          {Object.entries(times ?? {}).map(([seconds, label]) => (
            <Dropdown.Option key={seconds} label={label} value={Number(seconds)} />
          ))}
        </Dropdown>
      </View>
    </SettingsBlock>
  )
}

export const DraftControls = connector(BaseDraftControls)

const styles = StyleSheet.create({
  controls: { gap: 16, padding: 16 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
  face: { alignItems: 'center', flexDirection: 'row', gap: 8, height: 36 },
  faceText: { ...LETTERING.label, color: COLORS.SCORPION },
})
