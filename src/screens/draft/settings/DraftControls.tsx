/*
 * Offers undo, pause and the draft's clocks to those who run the league. The connected state
 * decides who sees what: managers get the block, and the pause button also needs the commissioner.
 * The format of the draft selects a list of clocks, and one dropdown is built from each entry.
 * Presses and choices go out as commands, while the shown values come from the store, so the
 * component keeps no copy of them. Undo and the dropdowns are enabled just during a pause.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { pauseDraft, setDuration, undoPick } from '@/api/draft/commands'
import { Button } from '@/components/button/Button'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { getUndoablePlayerId } from '@/domain/draft/picks'
import { isSalaryCapDraft } from '@/domain/draft/selectors'
import { isLeagueCommissioner, isLeagueManager } from '@/domain/league/roles'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { roomLeague } from './roomLeague'
import { SettingsBlock } from './SettingsBlock'
import { useUndo } from './useUndo'

/**
 * Describes a clock as data, so that a draft format needs a list of these and no markup of its
 * own. The name in seconds reads the current time from the props, setting finds the options, and
 * type goes out with a change.
 */
interface Clock {
  /** Commissioners can type this time in the league's rules, so it may be none of the options. */
  readonly isTyped?: true
  readonly label: string
  /** The field of `draftState` with the clock's seconds. */
  readonly seconds: 'timePerBidInitial' | 'timePerBidReset' | 'timePerNomination' | 'timePerPick'
  /** The league setting whose options the dropdown offers. */
  readonly setting: string
  /** The draft server's name for the clock. */
  readonly type: string
}

const PICK_CLOCKS: readonly Clock[] = [
  {
    label: 'Time per pick',
    seconds: 'timePerPick',
    setting: 'draftPickTime',
    type: 'time_per_pick',
  },
]
/**
 * For salary cap drafts, in the order in which the clocks matter for a sale. The dropdowns appear
 * in the same order.
 */
const SALE_CLOCKS: readonly Clock[] = [
  {
    isTyped: true,
    label: 'Time per nomination',
    seconds: 'timePerNomination',
    setting: 'auctionNominationTime',
    type: 'nomination',
  },
  {
    isTyped: true,
    label: 'Time for the first offer',
    seconds: 'timePerBidInitial',
    setting: 'auctionBidInitialTime',
    type: 'bid_initial',
  },
  {
    isTyped: true,
    label: 'Time after each offer',
    seconds: 'timePerBidReset',
    setting: 'auctionBidResetTime',
    type: 'bid_reset',
  },
]

const connector = connect(
  (state: RootState) => {
    const { draftState, gameState, userState } = state
    const ofUser = { league: roomLeague(state), userId: getUserId(userState) }
    // The times keep the names that the clocks have in seconds, because props[clock.seconds] looks
    // them up. A clock with another field needs that field here too.
    return {
      isCommissioner: isLeagueCommissioner(ofUser),
      isManager: isLeagueManager(ofUser),
      catalogue: gameState.settings,
      clocks: isSalaryCapDraft(draftState) ? SALE_CLOCKS : PICK_CLOCKS,
      paused: draftState.paused,
      pickedId: getUndoablePlayerId(draftState),
      timePerBidInitial: draftState.timePerBidInitial,
      timePerBidReset: draftState.timePerBidReset,
      timePerNomination: draftState.timePerNomination,
      timePerPick: draftState.timePerPick,
    }
  },
  { pauseDraft, setDuration, undoPick },
)

/**
 * Lets the commissioner and co-commissioners control the draft. Changes show once the server
 * confirms them.
 */
export const BaseDraftControls = (props: ConnectedProps<typeof connector>) => {
  // The commands are called through props, because the imported functions of the same names aren't
  // bound to the store.
  const { catalogue, clocks, isCommissioner, isManager, paused, pickedId } = props
  const { isPending, undo } = useUndo(pickedId, props.undoPick)
  // Comes after useUndo, since React needs the same hooks in each render, even if the user's role
  // changes while the screen is open.
  if (!isManager) return null
  const optionsOf = ({ isTyped, seconds, setting }: Clock) => {
    const held = props[seconds]
    // A typed time of 37 gives an extra option with the value 37 and the text 37 seconds. If the
    // time is missing or zero, nothing is added.
    const own = isTyped && held ? { [held]: `${held} seconds` } : {}
    // Spreading the league's options last lets their texts win where the typed time is among them,
    // so no time appears twice. Keys that are whole numbers come out in ascending order, which
    // would put 37 between 30 and 60. They come out as strings, hence the Number around an
    // option's value, which has to match the number in selectedValue. Without a catalogue the
    // typed time is the one option left.
    return Object.entries<string>({ ...own, ...catalogue?.[setting]?.options })
  }
  // Undo needs both a pause and a pick that can be taken back. The pause button sends the opposite
  // of the current state, so its icon and word name what a press will do.
  return (
    <SettingsBlock title="Control the Draft">
      <View style={styles.controls}>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <Button
              accessibilityLabel="Undo Last Pick"
              disabled={!(paused && pickedId)}
              loading={isPending}
              onPress={undo}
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
        {clocks.map((clock) => (
          <Dropdown
            accessibilityLabel={`${clock.label} dropdown`}
            enabled={paused}
            key={clock.type}
            label={clock.label}
            onValueChange={(value: number) => props.setDuration({ type: clock.type, value })}
            selectedValue={props[clock.seconds]}
          >
            {optionsOf(clock).map(([value, text]) => (
              <Dropdown.Option key={value} label={text} value={Number(value)} />
            ))}
          </Dropdown>
        ))}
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
