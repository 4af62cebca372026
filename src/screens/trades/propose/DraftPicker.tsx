/*
 * Lists draft picks under a header, one row with a checkbox for each. It keeps no state: the
 * parent passes in the rows and the ticked ids, hears of a press through the callback, and has to
 * pass new ids before a checkbox changes.
 */
import { StyleSheet, View } from 'react-native'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { Checkbox } from '@/components/checkbox/Checkbox'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import type { PickRow } from '../tradeTeams'

interface Props {
  /**
   * Row ids serve as React keys, so they must be unique within the list.
   */
  readonly draftPicks: readonly PickRow[]
  /**
   * Gets only the id, not the checkbox's new value, so the parent has to toggle.
   */
  readonly onDraftPickSelect: (id: string) => void
  /**
   * An id without a row here ticks nothing.
   */
  readonly selectedDraftPickIds: readonly string[]
}

/** A team's future draft picks, with checkboxes. */
export const DraftPicker = ({ draftPicks, onDraftPickSelect, selectedDraftPickIds }: Props) => (
  <>
    <SectionHeader>
      <SectionHeaderSubhead>DRAFT PICKS</SectionHeaderSubhead>
    </SectionHeader>
    {draftPicks.map(({ id, round, teamName }) => (
      <View key={id} style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.round}>{`Round ${round}`}</Text>
          <Text style={styles.team}>{teamName}</Text>
        </View>
        <Checkbox
          accessibilityLabel={`Round ${round}, ${teamName}`}
          checked={selectedDraftPickIds.includes(id)}
          onValueChange={() => onDraftPickSelect(id)}
        />
      </View>
    ))}
  </>
)

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    borderBottomColor: rgba(COLORS.BLACK, 0.04),
    borderBottomWidth: 1,
    flexDirection: 'row',
    padding: 16,
  },
  texts: { flex: 1 },
  round: { ...LETTERING.strongLead, color: COLORS.MINE_SHAFT },
  team: { ...LETTERING.caption, color: COLORS.SCORPION },
})
