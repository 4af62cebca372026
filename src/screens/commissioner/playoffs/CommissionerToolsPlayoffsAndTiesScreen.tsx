import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { getSettingChoices } from '@/domain/game/settingChoices'
import { withOwnPlan } from '@/screens/league/rules/settingValues'
import { PillField } from '../fields/PillField'
import { Section } from '../fields/Section'
import { SwitchField } from '../fields/SwitchField'
import { loadSettings } from '../frame/loadSettings'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import type { Reason } from '../frame/refusal'
import { useEditor } from '../frame/useEditor'
import {
  followPlayoffs,
  getNumPlayoffTeamsOptions,
  getPlayoffWeekOptions,
  playoffValues,
  toPlayoffAttributes,
  withWeeks,
} from './playoffRules'

const NONE = { label: 'None', value: '0' }

const isTold = ({ pointer }: Reason) => pointer === undefined

const BasePlayoffsEditor = ({ leagueId, settings, ...props }: EditorProps) => {
  const catalogue = withOwnPlan(props.catalogue, settings)
  const { choose, field, values } = useEditor({
    follow: followPlayoffs(catalogue),
    initial: playoffValues(settings),
    isTold,
    leagueId,
    toAttributes: toPlayoffAttributes,
  })
  const { numPlayoffTeams, playoffEndWeek, playoffSegmentSize, playoffStartWeek } = values
  const weeks = getPlayoffWeekOptions(catalogue, playoffSegmentSize, numPlayoffTeams)
  return (
    <ScreenContainer scroll>
      <Section help="PLAYOFFS" title="Playoffs">
        <PillField
          {...field('playoffSegmentSize')}
          options={getSettingChoices(catalogue?.playoffSegmentSize?.options)}
          title="Weeks Per Playoff Matchup"
        />
        <PillField
          {...field('numPlayoffTeams')}
          options={[NONE, ...getNumPlayoffTeamsOptions(catalogue, playoffSegmentSize)]}
          subtitle='Selecting "None" will disable playoffs'
          title="Playoff Teams"
        />
        {weeks.length ? (
          <PillField
            onValueChange={(chosen) => choose(withWeeks(values, chosen))}
            options={weeks}
            title="Playoff Weeks"
            value={`${playoffStartWeek}-${playoffEndWeek}`}
          />
        ) : null}
      </Section>
      <Section help="TIES" title="Ties">
        <PillField
          {...field('standingsTiebreaker')}
          options={getSettingChoices(catalogue?.standingsTiebreaker?.options)}
          title="Standings Tiebreaker"
        />
        <SwitchField
          {...field('isWeeklyTiesAllowed')}
          accessibilityLabel="Allow matchup ties toggle"
          title="Allow Matchup Ties"
        />
        {values.isWeeklyTiesAllowed ? null : (
          <PillField
            {...field('weeklyTiebreaker')}
            options={getSettingChoices(catalogue?.weeklyTiebreaker?.options)}
            title="Matchup Tiebreaker"
          />
        )}
      </Section>
    </ScreenContainer>
  )
}

/** How the season ends, and what decides between equals. */
export const CommissionerToolsPlayoffsAndTiesScreen = ofLeague(BasePlayoffsEditor, loadSettings)
