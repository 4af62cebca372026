import { Button } from '@/components/button/Button'
import { i18nService } from '@/i18n/i18nService'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { FormFooter } from '@/screens/join/FormFooter'

interface Props {
  /** Whether the commissioner chooses the members. */
  readonly isByApplication: boolean
  readonly isJoining: boolean
  readonly leagueId: string
  readonly onJoin: () => void
}

export const JoinFooter = ({ isByApplication, isJoining, leagueId, onJoin }: Props) => (
  <FormFooter>
    {isByApplication ? (
      <Button
        accessibilityLabel="Apply to league"
        onPress={() => debouncedNavigate(SCREENS.FAN_LEAGUES_APPLY.KEY, { leagueId })}
        primary
        testID="APPLY_TO_LEAGUE_BUTTON"
      >
        Apply to League
      </Button>
    ) : (
      <Button
        accessibilityLabel="Join league"
        disabled={isJoining}
        onPress={onJoin}
        primary
        testID="JOIN_LEAGUE_BUTTON"
      >
        {i18nService.t('joinLeagueScreen.joinLeague')}
      </Button>
    )}
  </FormFooter>
)
