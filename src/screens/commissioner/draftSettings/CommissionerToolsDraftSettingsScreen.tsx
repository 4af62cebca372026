/*
 * Builds the editor for a league's draft from its settings, the catalogue of options and the draft
 * times in the store. `load` requests the times and the settings, `useEditor` holds the user's
 * changes, and the functions from `draftRules` decide what follows from a change, what is still
 * missing and what is sent. The days on offer are derived again on each render from the form's
 * current values, so they can change while the user edits.
 */
import { connect } from 'react-redux'
import { draftTimes } from '@/api/vuzazad/actions/draftTimes'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { draft } from '@/domain/constants'
import {
  type DraftTimes,
  getDraftDateOptions,
  getDraftTimeOptions,
  timesInReach,
} from '@/domain/draftTimes/draftDay'
import { RULES_OF_FORMAT, titleInTools } from '@/domain/league/ruleTable'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { useBeforeDraft } from '@/screens/league/useBeforeDraft'
import { allWorked } from '@/store/allWorked'
import type { AppThunk, RootState } from '@/store/types'
import { DropdownField } from '../fields/DropdownField'
import { LinkRow } from '../fields/LinkRow'
import { Lock } from '../fields/Lock'
import { PillField } from '../fields/PillField'
import { Section } from '../fields/Section'
import { TextField } from '../fields/TextField'
import { loadSettings } from '../frame/loadSettings'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import { textOfReasons } from '../frame/refusal'
import { offerFrom, reasonsAgainst } from '../frame/ruleFields'
import { DRAFTED } from '../frame/untilDraft'
import { useEditor } from '../frame/useEditor'
import { OFFLINE_TEAMS } from '../help/commissionerTools'
import {
  draftRulesOf,
  followDraftRules,
  getShownMoment,
  missingMoment,
  toAttributes,
} from './draftRules'

/**
 * Both requests are dispatched at once, neither waiting for the other. The editor needs both: the
 * times fill the dropdowns, and the settings limit which of them are in reach.
 */
const load =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    allWorked([dispatch(draftTimes()), dispatch(loadSettings(leagueId))])

/**
 * Its empty value matches the empty day and time that `getShownMoment` returns after a change of
 * type, so the dropdowns have an entry to select. If the type is unchanged, an empty day counts as
 * no choice and the league's own day is shown again.
 */
const BLANK = { label: ' ', value: '' }

/** Labels of the auction's fields for screen readers. */
const AUCTION_LABELS = {
  auctionBudget: 'Budget',
  auctionNominationTime: 'Nomination time limit',
  auctionBidInitialTime: 'Offer time',
  auctionBidResetTime: 'Offer reset time',
} as const

const connector = connect(({ draftTimesState }: RootState) => ({ times: draftTimesState }))

interface Props extends EditorProps {
  /**
   * The times as the store holds them, before `timesInReach` narrows them down.
   */
  readonly times: RootState['draftTimesState']
}

/** The draft's date and rules. They can only be changed before the draft. */
const DraftSettingsEditor = ({ catalogue, league, leagueId, settings, ...props }: Props) => {
  // The starting point for `followDraftRules`, `missingMoment` and `getShownMoment`. All three
  // must get the same one, or the form could show a day that the check before saving judges
  // differently.
  const initial = draftRulesOf(settings, catalogue)
  const { changes, field, reasons, values } = useEditor({
    follow: followDraftRules(initial),
    initial,
    // After a refused save, the error dialog leaves out reasons that point to a field. The
    // auction's fields show theirs themselves.
    isTold: ({ pointer }) => pointer === undefined,
    leagueId,
    missing: missingMoment(initial),
    toAttributes,
  })
  // Takes the form's values as well as the saved settings, so the limit follows changes that
  // aren't saved yet.
  const times = timesInReach(props.times, settings, values)
  const isBeforeDraft = useBeforeDraft(league)
  const { draftFormat, draftType } = values
  // The day and time are taken from here and not from `values`, because a new type has to empty
  // them. If a live draft on September 3 becomes automatic, both are '' until the user chooses a
  // day.
  const { draftDate, draftDateTime } = getShownMoment(initial, changes)
  // The chosen day is passed along with either set of times. It therefore counts in both lists,
  // and their lengths differ just by the days that are out of reach.
  const daysAmong = (offered: DraftTimes) =>
    getDraftDateOptions({ ...offered, draftType, selectedDraftDate: draftDate })
  const days = daysAmong(times)
  // With five days in the store and two in reach, this is true and the dropdown explains the
  // limit. Once the draft has begun there is nothing left to choose, so the explanation is
  // dropped.
  const hasFewerDays = isBeforeDraft && days.length < daysAmong(props.times).length

  const offer = offerFrom(catalogue)
  const { startWeek } = settings
  // Option values may be strings, so they are converted before the comparison. With a `startWeek`
  // of 3, the options 2 and 3 give false, and a 4 gives true. The advice to start later is left
  // out if no later week is on offer.
  const canStartLater = offer('startWeek').options.some(({ value }) => Number(value) > startWeek)
  // The league's own day keeps `days` from being empty, even if no other day is in reach. Such a
  // league reads the first text, and a league without a day reads the second.
  const limit = days.length
    ? `Your draft has to end before the games of Week ${startWeek}.`
    : `No day is left for this draft before Week ${startWeek}.`
  // One name selects both the field's value and its options, so the two can't get mixed up.
  const pills = (name: 'draftFormat' | 'draftOrderType' | 'draftPickTime' | 'draftType') => (
    <PillField {...field(name)} {...offer(name)} />
  )

  // `Lock` reaches the fields through a context, so they need no prop for it. The fields for date,
  // time and format rules follow the form's values, but the link for offline teams follows the
  // saved `settings.draftType`: choosing offline doesn't show it until the settings say so.
  return (
    <ScreenContainer avoidKeyboard scroll>
      <Lock reason={isBeforeDraft ? undefined : DRAFTED}>
        <Section help="DRAFT" title="Draft">
          {pills('draftType')}
          {draftType === draft.auto || draftType === draft.live ? (
            <DropdownField
              accessibilityLabel="Draft date dropdown"
              onValueChange={field('draftDate').onValueChange}
              options={[BLANK, ...days]}
              subtitle={
                hasFewerDays
                  ? `${limit}${canStartLater ? ' You can choose a later start in League Info.' : ''}`
                  : undefined
              }
              title="Draft Date"
              value={draftDate}
            />
          ) : null}
          {draftType === draft.live ? (
            <DropdownField
              accessibilityLabel="Draft time dropdown"
              onValueChange={field('draftDateTime').onValueChange}
              options={[
                BLANK,
                ...getDraftTimeOptions({
                  ...times,
                  selectedDraftDate: draftDate,
                  selectedDraftDateTime: draftDateTime,
                }),
              ]}
              title="Draft Time"
              value={draftDateTime}
            />
          ) : null}
          {isBeforeDraft && settings.draftType === draft.offline ? (
            <LinkRow
              onPress={() => debouncedNavigate(SCREENS.WEB_VIEW.KEY, OFFLINE_TEAMS)}
              title={OFFLINE_TEAMS.TITLE}
            />
          ) : null}
          {pills('draftFormat')}
          {draftFormat === 'standard' ? (
            <>
              {pills('draftOrderType')}
              {pills('draftPickTime')}
            </>
          ) : null}
          {draftFormat === 'auction'
            ? RULES_OF_FORMAT.auction.map((name) => (
                <TextField
                  {...field(name)}
                  accessibilityLabel={`${AUCTION_LABELS[name]} text field`}
                  errorText={textOfReasons(reasonsAgainst(name, reasons), '')}
                  key={name}
                  title={titleInTools(name)}
                />
              ))
            : null}
        </Section>
      </Lock>
    </ScreenContainer>
  )
}

/**
 * The connected component is what `ofLeague` wraps, so `times` comes from the store and the
 * wrapper needn't supply it.
 */
export const CommissionerToolsDraftSettingsScreen = ofLeague(connector(DraftSettingsEditor), load)
