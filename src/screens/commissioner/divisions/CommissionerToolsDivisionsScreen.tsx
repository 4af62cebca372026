/*
 * Edits a league's divisions: whether there are any, how many, their names and the teams in each.
 * The form keeps flat values, and every change passes through followDivisions, which keeps names,
 * count and teams consistent. For display, toDivisions turns these values into a list whose order
 * is also the order sent to the server. That shared order lets a refused save show each reason
 * beside the right division.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Stepper } from '@/components/stepper/Stepper'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { isOffseason, isPlayoffs } from '@/domain/league/weeks'
import { showDialog } from '@/platform/views/dialog'
import type { RootState } from '@/store/types'
import { Field } from '../fields/Field'
import { Section } from '../fields/Section'
import { SwitchField } from '../fields/SwitchField'
import { TextField } from '../fields/TextField'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import type { Reason } from '../frame/refusal'
import { trackField } from '../frame/saveSettings'
import { useForm } from '../frame/useEditor'
import { DivisionSection } from './DivisionSection'
import { loadDivisions, saveDivisions } from './divisionActions'
import {
  type DivisionValues,
  divisionValues,
  followDivisions,
  getErrorText,
  toDivisions,
  trackedDivisions,
} from './divisionRules'

/**
 * A single division means that divisions are off, so the stepper stops at two; the switch does the
 * rest.
 */
const FEWEST = 2
const MOST = 4

const connector = connect(
  ({ gameState, leagueState }: RootState) => ({
    season: gameState.vuzazad,
    users: leagueState.users,
  }),
  { saveDivisions },
)

type Props = ConnectedProps<typeof connector> & EditorProps

const BaseDivisionsEditor = (props: Props) => {
  // This saveDivisions is the connected prop, which dispatches the thunk and resolves with its
  // result. The imported function of the same name would only create the thunk.
  const { league, leagueId, saveDivisions, season, settings, users } = props
  // The reasons of the last refused save. They refer to divisions by position, not by key.
  const [reasons, setReasons] = useState<readonly Reason[]>([])
  const isLocked =
    isPlayoffs({ leagueSettings: settings, state: season }) ||
    isOffseason({ leagueSettings: settings })

  // Sends all shown values instead of the changes, because the list of divisions is built from
  // names and teams together. Resolves with false if nothing was saved.
  const save = async (_changes: object, shown: DivisionValues) => {
    if (isLocked) {
      showDialog({ title: 'Error', message: "The league's playoffs have already started." })
      return false
    }
    for (const [name, value] of trackedDivisions(shown)) trackField(name, value)
    // Old reasons go before the request starts, so they aren't shown while the new answer is
    // pending.
    setReasons([])
    const refused = await saveDivisions(leagueId, shown)
    setReasons(refused ?? [])
    // Only null means saved. An empty list of reasons is still truthy, so it counts as a refusal.
    return !refused
  }
  const { field, values } = useForm({
    follow: followDivisions,
    initial: divisionValues(league),
    save,
  })
  const { divisionNames, divisionsEnabled, numDivisions, teamDivisions } = values
  // With divisions off, the form still holds one division, and saving sends it, but no name field
  // or team section appears for it.
  const divisions = divisionsEnabled ? toDivisions(values) : []
  const options = divisions.map(({ key, name }) => ({ label: name, value: key }))

  // Steps must be by one, because followDivisions adds at most one division per change. From 3,
  // step(-1) gives 2: the third division goes and its teams move to the first.
  const step = (by: number) => () => field('numDivisions').onValueChange(numDivisions + by)
  // Copies the map and changes one team: moving team 2 in { 1: '1', 2: '1' } to '2' gives { 1:
  // '1', 2: '2' }.
  const onMoveTeam = (teamId: string) => (division: string) =>
    field('teamDivisions').onValueChange({ ...teamDivisions, [teamId]: division })

  // Errors are looked up by index, edits are made by key. The two can differ: with keys 7 and 9,
  // the second division has index 1 but key 9.
  return (
    <ScreenContainer avoidKeyboard scroll>
      <Section help="DIVISIONS_SCHEDULING_PLAYOFFS" title="League Divisions">
        <Text style={styles.text}>
          Divisions are a great way to break playoff ties, mix up the schedule, and create
          rivalries.
        </Text>
        <SwitchField
          {...field('divisionsEnabled')}
          accessibilityLabel="Divisions toggle"
          disabled={isLocked}
          title="Divisions"
        />
        {divisionsEnabled ? (
          <Field
            end={
              <Stepper
                onStepDown={step(-1)}
                onStepUp={step(1)}
                stepDownDisabled={isLocked || numDivisions <= FEWEST}
                stepUpDisabled={isLocked || numDivisions >= MOST}
                value={numDivisions}
              />
            }
            title="Number of Divisions"
          />
        ) : null}
        {divisions.map(({ key, name }, index) => (
          <TextField
            accessibilityLabel="Division name text field"
            editable={!isLocked}
            errorText={getErrorText(reasons, 'divisionNames', index)}
            key={key}
            onValueChange={(typed) =>
              field('divisionNames').onValueChange({ ...divisionNames, [key]: typed })
            }
            title={`Division ${index + 1} Name`}
            value={name}
          />
        ))}
      </Section>
      {divisions.map((division, index) => (
        <DivisionSection
          division={division}
          divisions={options}
          error={getErrorText(reasons, 'teamDivisions', index)}
          isLocked={isLocked}
          key={division.key}
          onMoveTeam={onMoveTeam}
          teams={league.teams}
          users={users}
        />
      ))}
    </ScreenContainer>
  )
}

export const CommissionerToolsDivisionsScreen = ofLeague(
  connector(BaseDivisionsEditor),
  loadDivisions,
)

const styles = StyleSheet.create({
  text: { ...LETTERING.text, paddingBottom: 8, paddingHorizontal: 16 },
})
