/*
 * Collects the edits of the point types and statistics in one form until they are saved together.
 * Each edit goes through `changeValue` into the form, and each render derives the unsaved changes
 * from it: they enable the button, hold the page and are what a save sends. After a successful
 * save `settle` takes the sent changes off the list; after a failed one the form stays as it is,
 * ready for another try.
 */
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import { flowColumn } from '@/components/screenContainer/ScreenColumn'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { GameConfig } from '@/domain/game/types'
import type { LeagueSettings } from '@/domain/league/types'
import { useHeldPage } from '@/loading/useHeldPage'
import { PointTypes } from './PointTypes'
import { RuleGroup } from './RuleGroup'
import { ScoringWarning } from './ScoringWarning'
import { change, changesOf, type ScoringValues, settle, toForm } from './scoringForm'
import { SCORING_RULE_GROUPS } from './scoringRuleGroups'

interface Props {
  /** Reasons for refused values, with the same keys as the values. */
  readonly errors: unknown
  readonly isEditable: boolean
  /** Resolves with whether the changes were saved. */
  readonly onSave: (changes: ScoringValues) => Promise<boolean>
  readonly scoring: LeagueSettings['scoring'] | undefined
  readonly stats: GameConfig['stats'] | undefined
}

/**
 * Starts with the league's current scoring. Later loads don't overwrite a commissioner's changes;
 * other members always see the latest scoring.
 */
export const ScoringEditor = ({ errors, isEditable, onSave, scoring, stats }: Props) => {
  // `toForm` runs only when the editor is mounted, so a later `scoring` doesn't reach the form.
  const [form, setForm] = useState(() => toForm(scoring))
  const [isSaving, setSaving] = useState(false)
  // The updater gets the latest form, so edits in quick succession build on each other, and the
  // function can stay the same for all renders. That lets the memoized fields skip renders that
  // don't concern them.
  const changeValue = useCallback(
    (key: string, value: string | boolean) => setForm((held) => change(held, key, value)),
    [],
  )
  const changes = changesOf(form)
  // The form can still hold changes when the right to edit ends, for example with the season. They
  // no longer count then.
  const hasChanges = isEditable && Object.keys(changes).length > 0
  useHeldPage(hasChanges)
  const save = async () => {
    setSaving(true)
    // `onSave` has to resolve with `false` on failure: a rejection would leave the button disabled
    // and loading.
    const isSaved = await onSave(changes)
    // `changes` are those of the render in which the button was pressed, so they're exactly what
    // was sent. If "20" was sent and the user has typed "25" since, "25" stays unsaved, with "20"
    // as its old value.
    if (isSaved) setForm((held) => settle(held, changes))
    setSaving(false)
  }

  // Without the right to edit, the values come straight from the latest `scoring` and bypass the
  // form.
  const { values } = isEditable ? form : toForm(scoring)
  return (
    <ScreenContainer
      avoidKeyboard
      footer={
        isEditable ? (
          <Button
            accessibilityLabel="Save rule changes"
            disabled={isSaving || !hasChanges}
            loading={isSaving}
            onPress={save}
            primary
          >
            Save Rule Changes
          </Button>
        ) : null
      }
      scroll
    >
      <View style={styles.column}>
        {isEditable ? <ScoringWarning /> : null}
        <SectionHeader>
          <SectionHeaderSubhead uppercase={false}>Editable pre-playoffs</SectionHeaderSubhead>
        </SectionHeader>
        <View style={styles.cards}>
          <PointTypes isEditable={isEditable} onValueChange={changeValue} values={values} />
          {SCORING_RULE_GROUPS.map((group) => (
            <RuleGroup
              errors={errors}
              group={group}
              isEditable={isEditable}
              key={group.header}
              onValueChange={changeValue}
              stats={stats}
              values={values}
            />
          ))}
        </View>
      </View>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  column: flowColumn,
  cards: { gap: 8 },
})
