/*
 * Shows one team's drafted roster below a dropdown with the teams of the draft. The connected view
 * supplies the teams with their places already filled, and the local state holds nothing but the
 * id of the chosen team. On each render that id picks the team from the list, so new picks reach
 * the shown roster without a copy that could go stale. The same team also determines the page view
 * for tracking.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { VirtualizedScrollView } from '@/components/scroll/VirtualizedScrollView'
import { DEFAULT_CONTAINER_MAX_WIDTH } from '@/config/constants/containerWidths'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { trackingValues } from '@/tracking/trackingValues'
import { DraftTabFrame } from '../frame/DraftTabFrame'
import { useDraftPageView } from '../frame/draftPageView'
import { draftView } from '../frame/draftView'
import { DraftRosterList } from './DraftRosterList'
import { createRosterView } from './rosterView'

const connector = connect(draftView(createRosterView), {})

type Props = ConnectedProps<typeof connector> & FocusProps

/** The roster of the user's team, or of another one that the user chooses. */
export const BaseDraftRosterScreen = ({ isFocused, isSalaryCap, teamId, teams }: Props) => {
  // The user's team is just the initial value. useState ignores later values of teamId, so a
  // choice in the dropdown survives updates of the draft.
  const [shownId, setShownId] = useState(teamId)
  // The team is always found, because only users with a team can enter the draft room.
  const shown = teams.find((team) => team.teamId === shownId)
  // Choosing another team changes the page view as well, since a team brings its own. The general
  // one stands in if no team has the chosen id.
  useDraftPageView(isFocused, shown?.pageView ?? trackingValues.view.draftRoster)
  return (
    <DraftTabFrame toolbar="draft roster screen">
      <VirtualizedScrollView contentContainerStyle={styles.column}>
        <View style={styles.choice}>
          <Dropdown
            accessibilityLabel="Team dropdown"
            onValueChange={setShownId}
            selectedValue={shownId}
            tertiary
          >
            {teams.map((team) => (
              <Dropdown.Option key={team.teamId} label={team.name} value={team.teamId} />
            ))}
          </Dropdown>
        </View>
        {shown ? <DraftRosterList isSalaryCap={isSalaryCap} roster={shown} /> : null}
      </VirtualizedScrollView>
    </DraftTabFrame>
  )
}

export const DraftRosterScreen = withNavigationFocus(connector(BaseDraftRosterScreen))

const styles = StyleSheet.create({
  column: {
    alignSelf: 'center',
    maxWidth: DEFAULT_CONTAINER_MAX_WIDTH,
    paddingBottom: 16,
    paddingHorizontal: 8,
    paddingTop: 16,
    width: '100%',
  },
  choice: { maxWidth: 296 },
})
