/*
 * Lets the user pick a logo from one category and save it for their team. The logos come from the
 * store and are loaded if they aren't there yet. A press on a cell only changes local state, and
 * the footer button sends the choice. After a successful save the whole logo navigator is closed,
 * while a failure leaves the screen and the choice as they were.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getTeamLogos } from '@/api/vuzazad/actions/team'
import { Button } from '@/components/button/Button'
import { Analytics } from '@/config/analytics/Analytics'
import { getSelectedLeagueTeamUserId } from '@/domain/selected/selectors'
import { useLoadOnce } from '@/loading/useLoad'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { NAVIGATORS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import type { RootState } from '@/store/types'
import { page } from '@/tracking/trackingData'
import { saveTeam } from '../editTeam/saveTeam'
import { LogoCell } from './LogoCell'
import { LogoLibraryPage } from './LogoLibraryPage'

const connector = connect(
  (state: RootState) => {
    const { leagueId, teamId } = getSelectedLeagueTeamUserId(state)
    return { leagueId, teamId, teamLogos: state.teamState.teamLogos }
  },
  { getTeamLogos, saveTeam },
)

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  readonly categoryName: string
}

/** The logos of one category. The user can choose one for their team. */
export const BaseTeamLogosCategoryScreen = (props: Props) => {
  const { categoryName, isFocused, leagueId, teamId, teamLogos } = props
  // The id of the chosen logo, empty until the user picks one. The team's present logo isn't
  // marked.
  const [selectedLogo, setSelectedLogo] = useState('')
  const [isSaving, setSaving] = useState(false)
  // Logos already in the store are used as they are, for this and other categories alike, so no
  // request is made for them.
  const load = useLoadOnce(isFocused && !teamLogos, () => props.getTeamLogos())
  useShown(isFocused, () => {
    const pageDetail = `edit team info:QOR team logos:${categoryName}`
    Analytics.shared.trackView(page('team', 'roster', pageDetail))
  })

  // The button is disabled while saving, which keeps a second press from sending the choice twice.
  const onSubmit = async () => {
    setSaving(true)
    // Must be taken before the wait, as it is compared with where the user is afterwards.
    const isHere = rememberPlace()
    const team = { leagueId, teamId, teamLogoId: selectedLogo }
    // The text is for the alert on failure. The result tells whether the save worked.
    const { isSaved } = await props.saveTeam(team, 'Error updating image')
    // Comes before the check, so that the button can be used again after a failed save.
    setSaving(false)
    // Someone who has moved on during the save isn't sent back from where they are now.
    if (isSaved && isHere()) NavigationService.goBack(NAVIGATORS.TEAM_LOGOS)
  }

  // Before the logos arrive, or for a category the store doesn't have, the grid is simply empty.
  // The page frame is told separately whether there are any logos at all, and shows the spinner or
  // the error.
  const { logos = [] } = teamLogos?.find((category) => category.categoryName === categoryName) ?? {}
  return (
    <LogoLibraryPage
      footer={
        <Button
          accessibilityLabel="Select logo"
          disabled={!selectedLogo || isSaving}
          loading={isSaving}
          onPress={onSubmit}
        >
          Select Logo
        </Button>
      }
      hasLogos={Boolean(teamLogos)}
      load={load}
    >
      <View accessibilityLabel={categoryName} accessibilityRole="radiogroup" style={styles.grid}>
        {logos.map(({ logoId, logoImageUrl }, index) => (
          <LogoCell
            isSelected={logoId === selectedLogo}
            key={logoId}
            label={`Logo ${index + 1}`}
            onPress={() => setSelectedLogo(logoId)}
            source={logoImageUrl}
          />
        ))}
      </View>
    </LogoLibraryPage>
  )
}

/**
 * The focus wrapper is outermost, so its props pass through the connector to the screen.
 */
export const TeamLogosCategoryScreen = withNavigationFocus(connector(BaseTeamLogosCategoryScreen))

/**
 * Wrapping makes the rows: each cell takes a third of the width, so every fourth one starts a new
 * line.
 */
const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } })
