import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { getSettingChoices } from '@/domain/game/settingChoices'
import { DropdownField } from '../fields/DropdownField'
import { PillField } from '../fields/PillField'
import { Section } from '../fields/Section'
import { SwitchField } from '../fields/SwitchField'
import { TextField } from '../fields/TextField'
import { loadSettings } from '../frame/loadSettings'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import { useEditor } from '../frame/useEditor'
import { followWaivers, toWaiverAttributes, waiverValues } from './waiverRules'

const POST_DRAFT_PLAYERS = [
  { label: 'Free Agents', value: '0' },
  { label: 'Follow Waiver Rules', value: '1' },
]

const BaseWaiversEditor = ({ catalogue, leagueId, settings }: EditorProps) => {
  const { field, values } = useEditor({
    follow: followWaivers,
    initial: waiverValues(settings),
    leagueId,
    toAttributes: toWaiverAttributes,
  })
  const hasWaivers = values.numWaiverDays !== '0'
  const postDraft = field('usePostDraftWaivers')
  return (
    <ScreenContainer avoidKeyboard scroll>
      <Section help="WAIVERS" title="Waivers">
        <PillField
          {...field('numWaiverDays')}
          options={getSettingChoices(catalogue?.numWaiverDays?.options)}
          title="Waiver Period"
        />
        {hasWaivers ? (
          <PillField
            {...field('waiverType')}
            options={getSettingChoices(catalogue?.waiverType?.options)}
            title="Waiver Type"
          />
        ) : null}
        {hasWaivers && values.waiverType === 'season budget' ? (
          <TextField
            {...field('waiverBudget')}
            accessibilityLabel="Seasonal budget text field"
            keyboardType="numeric"
            title="Seasonal Budget"
          />
        ) : null}
        <PillField
          onValueChange={(chosen) => postDraft.onValueChange(chosen === '1')}
          options={POST_DRAFT_PLAYERS}
          title="Post-Draft Players"
          value={postDraft.value ? '1' : '0'}
        />
        <SwitchField
          {...field('useWaiverLock')}
          accessibilityLabel="Lock free agents at gametime toggle"
          title="Lock Free Agents on Gametime"
        />
      </Section>
      <Section help="ADDS_DROPS" title="Adds & Drops">
        <DropdownField
          {...field('maxPlayerAddsWeek')}
          accessibilityLabel="Max adds per week dropdown"
          options={getSettingChoices(catalogue?.maxPlayerAddsWeek?.options)}
          title="Max Adds Per Week"
        />
        <DropdownField
          {...field('maxPlayerAddsSeason')}
          accessibilityLabel="Max adds per season dropdown"
          options={getSettingChoices(catalogue?.maxPlayerAddsSeason?.options)}
          title="Max Adds Per Season"
        />
        <SwitchField
          {...field('useUndroppableList')}
          accessibilityLabel="Top players undroppable toggle"
          title="Top Players Undroppable"
        />
        <PillField
          {...field('rosterLockType')}
          options={getSettingChoices(catalogue?.rosterLockType?.options)}
          title="Roster Lock Type"
        />
      </Section>
      <Section help="TRADES" title="Trades">
        <PillField
          {...field('tradeReviewType')}
          options={getSettingChoices(catalogue?.tradeReviewType?.options)}
          title="Trade Review Type"
        />
        {values.tradeReviewType === '' ? null : (
          <PillField
            {...field('numTradeReviewDays')}
            options={getSettingChoices(catalogue?.numTradeReviewDays?.options)}
            title="Trade Reject Time"
          />
        )}
        <PillField
          {...field('tradeDeadlineDate')}
          options={getSettingChoices(catalogue?.tradeDeadlineDate?.options)}
          title="Trade Deadline"
        />
        <DropdownField
          {...field('maxPlayerTradesSeason')}
          accessibilityLabel="max trades per season dropdown"
          options={getSettingChoices(catalogue?.maxPlayerTradesSeason?.options)}
          title="Max Trades Per Season"
        />
      </Section>
    </ScreenContainer>
  )
}

/** How players come and go between the teams. */
export const CommissionerToolsWaiversScreen = ofLeague(BaseWaiversEditor, loadSettings)
