/*
 * Renders the dropdowns that pick a draft: now or later, and for later a day and then a time. No
 * state is held here. The values shown come from `drafts.chosen`, and a pick goes up through
 * `onChange` as a partial change, which the screen merges into its choice; `useOpenDrafts` then
 * works out again what is available and passes it back down.
 */
import { StyleSheet, View } from 'react-native'
import { Dropdown } from '@/components/dropdown/Dropdown'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { i18nService } from '@/i18n/i18nService'
import { draftDayText } from '../draftDay'
import { type DraftChoice, draftTimeOptions, type Urgency } from './draftChoice'
import type { useOpenDrafts } from './useOpenDrafts'

interface Props {
  readonly drafts: ReturnType<typeof useOpenDrafts>
  /**
   * Gets just the fields that change. A new day comes with an empty `leagueId`, because a league
   * belongs to the day it was found on.
   */
  readonly onChange: (change: Partial<DraftChoice>) => void
}

const urgencyText = (urgency: Urgency) => i18nService.t(`joinLeagueScreen.draftUrgency.${urgency}`)

/** Dropdowns for the day and time of a draft. */
const LaterDrafts = ({ drafts, onChange }: Props) => {
  // While another format's days load, `days` still holds the old ones and `hasDays` is false, so
  // the old day stays visible but disabled, and "No Drafts Scheduled" can't appear too early. With
  // no days, `chosen.day` is empty and the time dropdown is left out.
  const { chosen, days, hasDays, isLoading, leagues, retry } = drafts
  return (
    <>
      <Dropdown
        accessibilityLabel="Draft date dropdown"
        enabled={hasDays && !isLoading && days.length > 0}
        onValueChange={(day) => onChange({ day, leagueId: '' })}
        selectedValue={chosen.day}
      >
        {hasDays && !days.length ? <Dropdown.Option label="No Drafts Scheduled" value="" /> : null}
        {days.map((offered) => (
          <Dropdown.Option key={offered} label={draftDayText(offered)} value={offered} />
        ))}
      </Dropdown>
      {retry ? <LoadFailure onPress={retry} text="Couldn’t load drafts" /> : null}
      {chosen.day && !retry ? (
        <Dropdown
          accessibilityLabel="Draft time dropdown"
          enabled={!isLoading}
          onValueChange={(leagueId) => onChange({ leagueId })}
          selectedValue={chosen.leagueId}
        >
          {draftTimeOptions(leagues).map((option) => (
            <Dropdown.Option key={option.value} {...option} />
          ))}
        </Dropdown>
      ) : null}
    </>
  )
}

/** The choice between drafting now and drafting later. */
export const DraftTimes = (props: Props) => {
  const { drafts, onChange } = props
  const { urgencies, urgency } = drafts.chosen
  return (
    <View style={styles.times}>
      <Dropdown
        accessibilityLabel="Draft urgency dropdown"
        onValueChange={(wanted) => onChange({ urgency: wanted })}
        selectedValue={urgency}
      >
        {urgencies.map((offered) => (
          <Dropdown.Option key={offered} label={urgencyText(offered)} value={offered} />
        ))}
      </Dropdown>
      {urgency === 'later' ? <LaterDrafts {...props} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({ times: { gap: 16, paddingHorizontal: 16 } })
