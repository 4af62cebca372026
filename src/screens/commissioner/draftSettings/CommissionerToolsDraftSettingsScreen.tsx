import { connect } from 'react-redux'
import { draftTimes } from '@/api/vuzazad/actions/draftTimes'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { getSettingChoices } from '@/domain/game/settingChoices'
import { isLeaguePreDraft } from '@/domain/league/roles'
import { allWorked } from '@/store/allWorked'
import type { AppThunk, RootState } from '@/store/types'
import { DropdownField } from '../fields/DropdownField'
import { PillField } from '../fields/PillField'
import { Section } from '../fields/Section'
import { TextField } from '../fields/TextField'
import { loadSettings } from '../frame/loadSettings'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import { textOfReasons } from '../frame/refusal'
import { useEditor } from '../frame/useEditor'
import { getDraftDateOptions, getDraftTimeOptions } from './draftOptions'
import {
  draftRulesOf,
  followDraftRules,
  getShownMoment,
  missingMoment,
  toAttributes,
} from './draftRules'

const load =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    allWorked([dispatch(draftTimes()), dispatch(loadSettings(leagueId))])

const BLANK = { label: ' ', value: '' }

const PILLS = {
  draftFormat: 'Draft Format',
  draftOrderType: 'Draft Order',
  draftPickTime: 'Time Per Pick',
  draftType: 'Draft Type',
} as const

const AUCTION = [
  { name: 'auctionBudget', title: 'Budget', says: 'Budget' },
  {
    name: 'auctionNominationTime',
    title: 'Nomination Time Limit (Seconds)',
    says: 'Nomination time limit',
  },
  { name: 'auctionBidInitialTime', title: 'Offer Time (Seconds)', says: 'Offer time' },
  { name: 'auctionBidResetTime', title: 'Offer Reset Time (Seconds)', says: 'Offer reset time' },
] as const

const connector = connect(({ draftTimesState }: RootState) => ({ times: draftTimesState }))

interface Props extends EditorProps {
  readonly times: RootState['draftTimesState']
}

/** When and how the league drafts, for as long as it hasn't. */
const DraftSettingsEditor = ({ catalogue, league, leagueId, settings, times }: Props) => {
  const initial = draftRulesOf(settings)
  const { changes, field, reasons, values } = useEditor({
    follow: followDraftRules(initial, catalogue),
    initial,
    // The others stand at their fields.
    isTold: ({ pointer }) => pointer === undefined,
    leagueId,
    missing: missingMoment(initial),
    toAttributes,
  })
  const enabled = isLeaguePreDraft({ league })
  const { draftFormat, draftType } = values
  const { draftDate, draftDateTime } = getShownMoment(initial, changes)

  const textField = (name: keyof typeof values) => ({
    onValueChange: field(name).onValueChange,
    value: String(values[name] ?? ''),
  })
  const pills = (name: keyof typeof PILLS) => (
    <PillField
      {...textField(name)}
      enabled={enabled}
      options={getSettingChoices(catalogue?.[name]?.options)}
      title={PILLS[name]}
    />
  )
  const getErrorText = (name: string) =>
    textOfReasons(
      reasons.filter(({ pointer }) => pointer === `/data/attributes/draftSettings/${name}`),
      '',
    )

  return (
    <ScreenContainer avoidKeyboard scroll>
      <Section help="DRAFT" title="Draft">
        {pills('draftType')}
        {['auto', 'live'].includes(draftType) ? (
          <DropdownField
            accessibilityLabel="Draft date dropdown"
            enabled={enabled}
            onValueChange={field('draftDate').onValueChange}
            options={[
              BLANK,
              ...getDraftDateOptions({ ...times, draftType, selectedDraftDate: draftDate }),
            ]}
            title="Draft Date"
            value={draftDate}
          />
        ) : null}
        {draftType === 'live' ? (
          <DropdownField
            accessibilityLabel="Draft time dropdown"
            enabled={enabled}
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
        {pills('draftFormat')}
        {draftFormat === 'standard' ? (
          <>
            {pills('draftOrderType')}
            {pills('draftPickTime')}
          </>
        ) : null}
        {draftFormat === 'auction'
          ? AUCTION.map(({ name, says, title }) => (
              <TextField
                {...textField(name)}
                accessibilityLabel={`${says} text field`}
                editable={enabled}
                errorText={getErrorText(name)}
                key={name}
                title={title}
              />
            ))
          : null}
      </Section>
    </ScreenContainer>
  )
}

export const CommissionerToolsDraftSettingsScreen = ofLeague(connector(DraftSettingsEditor), load)
