/*
 * Lets a commissioner edit the playoff plan and how ties are handled. The settings become form
 * values through `playoffValues`, `useEditor` holds the edits, and `toPlayoffAttributes` shapes
 * them for the request. A change of one playoff field can bring others along through
 * `followPlayoffs`, because together they form one plan. The fields on offer depend on the current
 * values, so they are worked out again on each render.
 */
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import {
  getNumPlayoffTeamsOptions,
  getPlayoffWeekOptions,
  withOwnPlan,
} from '@/domain/league/playoffPlan'
import { RULES, titleInTools } from '@/domain/league/ruleTable'
import { Lock } from '../fields/Lock'
import { PillField } from '../fields/PillField'
import { Section } from '../fields/Section'
import { SwitchField } from '../fields/SwitchField'
import { loadSettings } from '../frame/loadSettings'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import type { Reason } from '../frame/refusal'
import { offerFrom } from '../frame/ruleFields'
import { untilEnd } from '../frame/untilEnd'
import { useEditor } from '../frame/useEditor'
import { followPlayoffs, playoffValues, toPlayoffAttributes, withWeeks } from './playoffRules'

/**
 * The value must equal the number of teams that `playoffValues` gives to a league without a plan,
 * or no pill would be selected there.
 */
const NONE = { label: 'None', value: '0' }

/**
 * Reasons that point to a setting are left out; a general one such as "Too late." passes.
 */
const isTold = ({ pointer }: Reason) => pointer === undefined

const BasePlayoffsEditor = ({ leagueId, settings, ...props }: EditorProps) => {
  // The same catalogue must go into the initial values, the following changes and the options, so
  // that a selected value is looked up in the list it was offered from.
  const catalogue = withOwnPlan(props.catalogue, settings)
  const lock = untilEnd(settings)
  const { choose, field, values } = useEditor({
    follow: followPlayoffs(catalogue),
    initial: playoffValues(settings, catalogue),
    isTold,
    leagueId,
    // The reason that locks the fields is also given to the editor. It is undefined as long as the
    // season runs.
    missing: () => lock,
    toAttributes: toPlayoffAttributes,
  })
  // Start and end are separate values, but the pills offer them as one. Weeks 15 and 16 are joined
  // to `15-16` to find the selected pill, and `withWeeks` splits a newly chosen value again.
  const { numPlayoffTeams, playoffEndWeek, playoffSegmentSize, playoffStartWeek } = values
  const offer = offerFrom(catalogue)
  // With "None" there are 0 teams and no weeks to offer. The list is then empty, and the field for
  // the weeks is not drawn.
  const weeks = getPlayoffWeekOptions(catalogue, playoffSegmentSize, numPlayoffTeams)
  return (
    <ScreenContainer scroll>
      <Lock reason={lock}>
        <Section help="PLAYOFFS" title="Playoffs">
          <PillField {...field('playoffSegmentSize')} {...offer('playoffSegmentSize')} />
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
          <PillField {...field('standingsTiebreaker')} {...offer('standingsTiebreaker')} />
          <SwitchField
            {...field('isWeeklyTiesAllowed')}
            accessibilityLabel="Allow matchup ties toggle"
            title={titleInTools('weeklyTiesAllowed')}
          />
          {RULES.weeklyTiebreaker.counts({ weeklyTiesAllowed: values.isWeeklyTiesAllowed }) ? (
            <PillField {...field('weeklyTiebreaker')} {...offer('weeklyTiebreaker')} />
          ) : null}
        </Section>
      </Lock>
    </ScreenContainer>
  )
}

/**
 * The editor reads its settings straight from its props, so it is wrapped together with the loader
 * instead of being used as a screen itself.
 */
export const CommissionerToolsPlayoffsAndTiesScreen = ofLeague(BasePlayoffsEditor, loadSettings)
