/*
 * Draws a team's row with its id, its details and an optional checkbox. The card keeps no state:
 * pressing the card or the checkbox calls the same `onSelect`, and the caller answers with a new
 * `selected`.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { pressArea } from '@/components/button/pressArea'
import { CHECKBOX_REACH, Checkbox } from '@/components/checkbox/Checkbox'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { TeamInfo } from '../fields/TeamInfo'

/**
 * Props that the component doesn't pick out by name go on to `TeamInfo` through `...team`.
 */
interface Props {
  /**
   * Blocks the card and the checkbox together, so neither can get round the other.
   */
  readonly disabled?: boolean | undefined
  /** Draws a line below the card. */
  readonly divider?: boolean | undefined
  readonly managerName: string | null | undefined
  /**
   * Gets no argument, as the checkbox's new value is dropped. The caller has to toggle the
   * selection itself.
   */
  readonly onSelect?: (() => void) | undefined
  /**
   * Without it, there is no checkbox and the card can't be pressed, even if `onSelect` is given.
   */
  readonly selectable?: boolean | undefined
  readonly selected?: boolean | undefined
  readonly teamId: string
  readonly teamLogoUrl?: string | null | undefined
  /**
   * Also labels the checkbox for screen readers.
   */
  readonly teamName: string
}

/** A team with a checkbox. The whole card can be pressed. */
export const SelectableTeamCard = ({
  disabled,
  divider,
  onSelect,
  selectable,
  selected,
  teamId,
  ...team
}: Props) => (
  <Pressable
    {...pressArea}
    disabled={!selectable || disabled}
    onPress={onSelect}
    style={[styles.card, divider && styles.divider]}
  >
    <Text style={styles.number}>{teamId}</Text>
    <View style={styles.team}>
      <TeamInfo {...team} />
    </View>
    {selectable ? (
      <Checkbox
        accessibilityLabel={team.teamName}
        checked={selected}
        disabled={disabled}
        hitSlop={CHECKBOX_REACH}
        onValueChange={() => onSelect?.()}
      />
    ) : null}
  </Pressable>
)

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    flexDirection: 'row',
    minHeight: 56,
    // Cuts off the checkbox's touch area where it would cover the neighbouring cards.
    overflow: 'hidden',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  divider: { borderBottomColor: rgba(COLORS.BLACK, 0.04), borderBottomWidth: 1 },
  number: { ...LETTERING.text, color: COLORS.SCORPION, width: 40 },
  team: { flex: 1 },
})
