/*
 * Shows how full a league is before its draft and lets people act on it. The counts and flags
 * arrive ready-made from the setup view through the card, so this code makes no store reads and
 * holds no state. It picks the texts by role, by kind of league and by whether the league can
 * draft yet. An invitation runs in the parent, which reports its progress back through
 * `isInviting`, while the manager's second button navigates directly.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Label } from '@/components/label/Label'
import { ProgressBar } from '@/components/progressBar/ProgressBar'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { draft } from '@/domain/constants'
import { i18nService } from '@/i18n/i18nService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import type { LeagueSetup } from './setupView'

interface Props extends LeagueSetup {
  /** True while an invitation is being prepared and shared. */
  readonly isInviting: boolean
  /**
   * Called without arguments: the parent already knows which league the invitation is for.
   */
  readonly onInvite: () => void
}

const openDirectorySettings = () => debouncedNavigate(SCREENS.LEAGUE_PUBLISH.KEY)

/** The number of teams in the league, and buttons to find more. */
export const FillBlock = ({ isInviting, onInvite, ...league }: Props) => {
  // `isInviting` and `onInvite` are taken out in the parameters, so `league` holds just the fields
  // of the setup view.
  const { fewestTeams, hasEnoughTeams, isManager, isOfficeLeague, maxTeams, numTeams } = league
  const title = isManager ? 'fillYourLeague' : 'helpFillYourLeague'
  // Only a draft in the app has a time that could be earlier.
  const waitsForSize = hasEnoughTeams && league.draft?.type !== draft.offline
  // Take a league with `numTeams` 4 and `fewestTeams` 4: the success label shows and the "needs"
  // text is gone. With 5 teams `hasEnoughTeams` is false, so the two swap. If `isOfficeLeague` is
  // true, neither appears. The reduce-teams texts also need `hasEnoughTeams`; one depends on being
  // a manager, the other on the kind of league, so a manager of an ordinary league gets both.
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={styles.title}>
        {i18nService.t(`leagueStandingsScreen.${title}`)}
      </Text>
      <ProgressBar color={COLORS.JADE} max={maxTeams} value={numTeams} />
      <View style={styles.count}>
        <Text style={styles.text}>
          {i18nService.t('leagueStandingsScreen.leagueSlotsFilled', { maxTeams, numTeams })}
        </Text>
        {hasEnoughTeams && !isOfficeLeague ? (
          <Label success>
            {i18nService.t('leagueStandingsScreen.enoughToDraft').toUpperCase()}
          </Label>
        ) : null}
      </View>
      {hasEnoughTeams || isOfficeLeague ? null : (
        <Text style={styles.text}>
          {i18nService.t('leagueStandingsScreen.draftNeeds', { count: fewestTeams })}
        </Text>
      )}
      {waitsForSize && isManager ? (
        <Text style={styles.text}>
          {i18nService.t('leagueStandingsScreen.reduceTeamsDescription')}
        </Text>
      ) : null}
      {waitsForSize && !isOfficeLeague ? (
        <Text style={styles.text}>
          {i18nService.t('leagueStandingsScreen.reduceTeamsNotQorLeagueDescription')}
        </Text>
      ) : null}
      <Button
        accessibilityLabel="Invite friends"
        disabled={isInviting}
        onPress={onInvite}
        primary
        uppercase
      >
        {i18nService.t('leagueStandingsScreen.inviteFriends')}
      </Button>
      {isManager ? (
        <Button
          accessibilityLabel="Open league to QOR fans"
          onPress={openDirectorySettings}
          text
          uppercase
        >
          {i18nService.t('leagueStandingsScreen.openLeagueToQorFans')}
        </Button>
      ) : null}
    </View>
  )
}

/**
 * `space-between` pushes the success label to the far edge; without the label the count stays at
 * the start of the row.
 */
const styles = StyleSheet.create({
  block: { gap: 8, padding: 16 },
  title: { ...LETTERING.subheading, color: COLORS.MINE_SHAFT },
  count: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  text: { ...LETTERING.text, color: COLORS.SCORPION },
})
