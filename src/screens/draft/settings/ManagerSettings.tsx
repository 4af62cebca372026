/*
 * Shows switches for the user's own draft settings: autopick, the pick evaluator, sound, and the
 * display of drafted players and adaptive rank. The block keeps no state. A switch shows a value
 * from the draft state and hands a change to an action, whose effect comes back through the store.
 * Autopick has another source than the rest, as it is read from the user's team and changed with a
 * draft command.
 */
import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { setAutopick } from '@/api/draft/commands'
import { ListItem } from '@/components/list/ListItem'
import { ListItemTitle } from '@/components/list/ListItemTitle'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { ToggleWithWords } from '@/components/toggle/ToggleWithWords'
import { Analytics } from '@/config/analytics/Analytics'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_DRAFT_PICK_EVALUATOR } from '@/config/features/features'
import {
  setDraftPickEvaluatorDisplay,
  setDraftSounds,
  setViewAdaptiveRankColumn,
  setViewDraftedPlayers,
} from '@/domain/draft/draftRoomActions'
import { getDraftTeam } from '@/domain/draft/selectors'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { SettingsBlock } from './SettingsBlock'

/**
 * The user's team may not be found or may have no autopick value. Boolean turns both cases into
 * off, so that the switch gets a real boolean.
 */
const connector = connect(
  ({ draftState }: RootState) => ({
    autopick: Boolean(getDraftTeam({ draftState, teamId: draftState.teamId })?.autopick),
    hasAdaptiveRank: draftState.userViewAdaptiveRankColumn,
    hasDrafted: draftState.userViewDraftedPlayers,
    hasEvaluator: draftState.userDraftPickEvaluatorDisplay,
    hasSounds: draftState.userPlayDraftSounds,
  }),
  {
    setAutopick,
    setDraftPickEvaluatorDisplay,
    setDraftSounds,
    setViewAdaptiveRankColumn,
    setViewDraftedPlayers,
  },
)

/** Settings that apply only to the user. */
export const BaseManagerSettings = (props: ConnectedProps<typeof connector>) => {
  // The other switches pass their action directly, but this one also reports the change. It gets
  // the new value, so turning the switch on is tracked with the linkType On and then handed to the
  // action.
  const showAdaptiveRank = (isOn: boolean) => {
    const { viewAdaptiveRank } = trackingValues.action
    Analytics.shared.trackAction({ ...viewAdaptiveRank, linkType: isOn ? 'On' : 'Off' })
    props.setViewAdaptiveRankColumn(isOn)
  }
  // The evaluator's switch also depends on a feature flag. The flag is read during rendering and
  // isn't one of the connected props.
  return (
    <SettingsBlock title="Manager Settings">
      <SettingSwitch
        accessibilityLabel="Autopick toggle"
        description="System drafts players based on team needs. Helpful if leaving before drafting entire team."
        onValueChange={props.setAutopick}
        title="Autopick"
        value={props.autopick}
      />
      {FeatureService.shared.isKeyEnabled(FEATURE_DRAFT_PICK_EVALUATOR) ? (
        <SettingSwitch
          accessibilityLabel="Draft Pick Evaluator toggle"
          description="See the difference in draft rounds between where you are picking a player and where other users are picking him."
          onValueChange={props.setDraftPickEvaluatorDisplay}
          title="Draft Pick Evaluator"
          value={props.hasEvaluator}
        />
      ) : null}
      <SettingSwitch
        accessibilityLabel="Play draft sound toggle"
        description="Hear when the draft starts, when you’re on the clock and when your time is running out."
        onValueChange={props.setDraftSounds}
        title="Sound"
        value={props.hasSounds}
      />
      <SettingSwitch
        accessibilityLabel="View drafted players"
        onValueChange={props.setViewDraftedPlayers}
        title="View Drafted Players"
        value={props.hasDrafted}
      />
      <SettingSwitch
        accessibilityLabel="View adaptive rank"
        description="Custom pick recommended based on adaptive Value Based Drafting (VBD), and other heuristics. Incorporates projected points, position, and picks that have been made."
        onValueChange={showAdaptiveRank}
        title="View Adaptive Rank"
        value={props.hasAdaptiveRank}
      />
    </SettingsBlock>
  )
}

export const ManagerSettings = connector(BaseManagerSettings)

/**
 * Takes the types from ToggleWithWords, so that they follow if the toggle changes. Required makes
 * the three props mandatory here even where the toggle has them as optional, so a switch without a
 * label, a handler or a value doesn't compile.
 */
interface SwitchProps
  extends Required<
    Pick<ComponentProps<typeof ToggleWithWords>, 'accessibilityLabel' | 'onValueChange' | 'value'>
  > {
  /**
   * Without a description the row shows the title alone, as for the drafted players.
   */
  readonly description?: string
  readonly title: string
}

/**
 * Stands below the component that uses it, which works because the name is first read when the
 * block renders, after the module has loaded. The title and the description become children of the
 * toggle, and the remaining props go to it unchanged.
 */
const SettingSwitch = ({ description, title, ...toggle }: SwitchProps) => (
  <ListItem divider paddingVertical={8}>
    <ToggleWithWords {...toggle}>
      <ListItemTitle>{title}</ListItemTitle>
      {description ? (
        <Text sentences style={styles.description}>
          {description}
        </Text>
      ) : null}
    </ToggleWithWords>
  </ListItem>
)

const styles = StyleSheet.create({
  description: { ...LETTERING.text, color: COLORS.SCORPION, paddingRight: 16 },
})
