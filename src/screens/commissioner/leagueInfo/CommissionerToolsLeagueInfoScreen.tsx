/*
 * Edits the league's name, password, first week and visibility, and offers to delete the league
 * before its draft. `load` gets the settings, the password and the draft times together, and
 * `leagueInfoOf` merges the league, its settings and the password into one set of form values.
 * `useEditor` tracks the edits and saves them through `toAttributes`. The draft times take another
 * path: they come from the store and narrow the weeks on offer.
 */
import { StyleSheet, View } from 'react-native'
import { connect } from 'react-redux'
import { draftTimes } from '@/api/vuzazad/actions/draftTimes'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { startWeeksInReach } from '@/domain/draftTimes/draftDay'
import { titleInTools } from '@/domain/league/ruleTable'
import { loadLeaguePassword } from '@/screens/league/leaguePassword'
import { DeleteLeague } from '@/screens/league/rules/DeleteLeague'
import { useBeforeDraft } from '@/screens/league/useBeforeDraft'
import type { AppThunk, RootState } from '@/store/types'
import { Field } from '../fields/Field'
import { PillField } from '../fields/PillField'
import { Section } from '../fields/Section'
import { SwitchField } from '../fields/SwitchField'
import { TextField } from '../fields/TextField'
import { loadSettings } from '../frame/loadSettings'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import { offerFrom } from '../frame/ruleFields'
import { useEditor } from '../frame/useEditor'
import { isShownToAll, leagueInfoOf, toAttributes, toViewable } from './leagueInfo'

/**
 * What `load` passes to the editor beyond the settings, which arrive as a prop of their own.
 */
interface Loaded {
  /** Missing if it couldn't be loaded. The other fields still work. */
  readonly password: string | undefined
}

/**
 * Resolves to false if the settings couldn't be loaded, and otherwise to an object, even when its
 * password is undefined. That keeps a failed password apart from a failed load.
 */
const load =
  (leagueId: string): AppThunk<Promise<Loaded | false>> =>
  async (dispatch) => {
    // The three requests run at the same time. The result of `draftTimes` isn't read here, so its
    // failure doesn't count as a failed load if its promise resolves.
    const [password, hasSettings] = await Promise.all([
      dispatch(loadLeaguePassword(leagueId)),
      dispatch(loadSettings(leagueId)),
      dispatch(draftTimes()),
    ])
    return hasSettings && { password }
  }

/**
 * The editor reads the draft times from the store, because `load` doesn't return them.
 */
const connector = connect(({ draftTimesState }: RootState) => ({ times: draftTimesState }))

interface Props extends EditorProps<Loaded> {
  readonly times: RootState['draftTimesState']
}

const LeagueInfoEditor = (props: Props) => {
  const { catalogue, league, leagueId, loaded, settings, times } = props
  // `untracked` keeps the password out of analytics. A new secret field would have to be listed
  // here too.
  const { field } = useEditor({
    initial: leagueInfoOf(league, settings, loaded.password),
    leagueId,
    toAttributes,
    untracked: ['leaguePassword'],
  })
  const isPreDraft = useBeforeDraft(league)
  // The same field serves both cases: pills before the draft, and plain text such as “Week 2”
  // after it.
  const startWeek = field('startWeek')
  const startWeeks = offerFrom(catalogue)('startWeek')
  // The catalogue can still list weeks that the draft can no longer precede. If it has weeks 1 and
  // 2 and just week 2 is in reach, the lengths 1 and 2 differ, and the subtitle explains the gap.
  const weeksInReach = startWeeksInReach(startWeeks.options, times, settings)
  // The form holds '1' or '0' and the switch a boolean, so the value is converted in both
  // directions.
  const viewable = field('viewable')
  return (
    <ScreenContainer avoidKeyboard scroll>
      <Section>
        <TextField
          {...field('leagueName')}
          accessibilityLabel="League name text field"
          title="League Name"
        />
        <TextField
          {...field('leaguePassword')}
          accessibilityLabel="League password text field"
          helperText={loaded.password === undefined ? 'Couldn’t load the password.' : undefined}
          secureTextEntry
          title="League Password"
        />
        {isPreDraft ? (
          <PillField
            {...startWeek}
            options={weeksInReach}
            subtitle={
              weeksInReach.length < startWeeks.options.length
                ? 'Earlier weeks begin before your draft can end.'
                : undefined
            }
            title={startWeeks.title}
          />
        ) : (
          <Field subtitle={`Week ${startWeek.value}`} title={titleInTools('startWeek')} />
        )}
        <SwitchField
          {...field('autoActivate')}
          accessibilityLabel="Auto-Activate next year toggle"
          subtitle="Automatically activates your league for the following season"
          title={titleInTools('autoActivate')}
        />
        <SwitchField
          accessibilityLabel="Viewable by public toggle"
          onValueChange={(isShown) => viewable.onValueChange(toViewable(isShown))}
          subtitle="League, teams, standings, and stats are viewable to the public through website."
          title={titleInTools('viewable')}
          value={isShownToAll(viewable.value)}
        />
        <Field subtitle={leagueId} title="League ID" />
      </Section>
      {isPreDraft ? (
        <Section>
          <View style={styles.end}>
            <DeleteLeague leagueId={leagueId} />
          </View>
        </Section>
      ) : null}
    </ScreenContainer>
  )
}

/**
 * The connector is inside `ofLeague`, so the editor gets `times` from the store on top of the
 * props that `ofLeague` passes.
 */
export const CommissionerToolsLeagueInfoScreen = ofLeague(connector(LeagueInfoEditor), load)

const styles = StyleSheet.create({ end: { paddingHorizontal: 16 } })
