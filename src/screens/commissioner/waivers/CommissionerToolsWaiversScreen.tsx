/*
 * Lets the commissioner edit a league's waiver, add/drop and trade rules in one form. The league's
 * settings become the editor's starting values through `waiverValues`, and `toWaiverAttributes`
 * turns the changes into groups of attributes. Each input spreads `field(name)` for its value and
 * change handler, and those with a list of choices also spread `offer(name)`. Inputs that depend
 * on another rule are drawn only while `RULES` counts them for the current values, so they come
 * and go as the user edits.
 */
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { RULES, titleInTools } from '@/domain/league/ruleTable'
import { DropdownField } from '../fields/DropdownField'
import { Lock } from '../fields/Lock'
import { PillField } from '../fields/PillField'
import { Section } from '../fields/Section'
import { SwitchField } from '../fields/SwitchField'
import { TextField } from '../fields/TextField'
import { loadSettings } from '../frame/loadSettings'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import { offerFrom } from '../frame/ruleFields'
import { untilEnd } from '../frame/untilEnd'
import { useEditor } from '../frame/useEditor'
import { followWaivers, toWaiverAttributes, waiverValues } from './waiverRules'

/**
 * The pills work with strings but the field behind them is used as a yes/no value, so '1' stands
 * for true and '0' for false. Both conversions below depend on exactly these two values.
 */
const POST_DRAFT_PLAYERS = [
  { label: 'Free Agents', value: '0' },
  { label: 'Follow Waiver Rules', value: '1' },
]

/**
 * Builds the form from props that `ofLeague` supplies. The lock has to be worked out first,
 * because both the editor and the `Lock` wrapper use it.
 */
const BaseWaiversEditor = ({ catalogue, leagueId, settings }: EditorProps) => {
  const lock = untilEnd(settings)
  const { field, values } = useEditor({
    follow: followWaivers,
    initial: waiverValues(settings),
    leagueId,
    // Hands the editor the same reason that `Lock` gets, so the form and its editor agree on
    // whether changes are held back.
    missing: () => lock,
    toAttributes: toWaiverAttributes,
  })
  const offer = offerFrom(catalogue)
  // This field is named `usePostDraftWaivers`, while its title is looked up under
  // `postDraftWaivers`. It is taken out here because its value and handler need converting:
  // choosing '1' calls `onValueChange(true)`, and a true value selects the '1' pill again.
  const postDraft = field('usePostDraftWaivers')
  return (
    <ScreenContainer avoidKeyboard scroll>
      <Lock reason={lock}>
        <Section help="WAIVERS" title="Waivers">
          <PillField {...field('numWaiverDays')} {...offer('numWaiverDays')} />
          {RULES.waiverType.counts(values) ? (
            <PillField {...field('waiverType')} {...offer('waiverType')} />
          ) : null}
          {RULES.waiverBudget.counts(values) ? (
            <TextField
              {...field('waiverBudget')}
              accessibilityLabel="Seasonal budget text field"
              keyboardType="numeric"
              title={titleInTools('waiverBudget')}
            />
          ) : null}
          <PillField
            onValueChange={(chosen) => postDraft.onValueChange(chosen === '1')}
            options={POST_DRAFT_PLAYERS}
            title={titleInTools('postDraftWaivers')}
            value={postDraft.value ? '1' : '0'}
          />
          <SwitchField
            {...field('useWaiverLock')}
            accessibilityLabel="Lock free agents at gametime toggle"
            title={titleInTools('waiverLock')}
          />
        </Section>
        <Section help="ADDS_DROPS" title="Adds & Drops">
          <DropdownField
            {...field('maxPlayerAddsWeek')}
            {...offer('maxPlayerAddsWeek')}
            accessibilityLabel="Max adds per week dropdown"
          />
          <DropdownField
            {...field('maxPlayerAddsSeason')}
            {...offer('maxPlayerAddsSeason')}
            accessibilityLabel="Max adds per season dropdown"
          />
          <SwitchField
            {...field('useUndroppableList')}
            accessibilityLabel="Top players undroppable toggle"
            title={titleInTools('undroppableList')}
          />
          <PillField {...field('rosterLockType')} {...offer('rosterLockType')} />
        </Section>
        <Section help="TRADES" title="Trades">
          <PillField {...field('tradeReviewType')} {...offer('tradeReviewType')} />
          {RULES.numTradeReviewDays.counts(values) ? (
            <PillField {...field('numTradeReviewDays')} {...offer('numTradeReviewDays')} />
          ) : null}
          <PillField {...field('tradeDeadlineDate')} {...offer('tradeDeadlineDate')} />
          <DropdownField
            {...field('maxPlayerTradesSeason')}
            {...offer('maxPlayerTradesSeason')}
            accessibilityLabel="max trades per season dropdown"
          />
        </Section>
      </Lock>
    </ScreenContainer>
  )
}

export const CommissionerToolsWaiversScreen = ofLeague(BaseWaiversEditor, loadSettings)
