/*
 * Edits the keeper rules: how many players a team keeps, when they lock and whether draft picks
 * can be traded. The settings become form values through `keeperRulesOf`, and `toKeeperAttributes`
 * turns the changes back into attributes when they are saved. `lockDays` is used twice: as the
 * options of the date dropdown, and in `followKeeperRules`, which picks a date when the type of
 * lock changes. The note to managers has its own screen, which a link opens.
 */
import { useIsFocused } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Stepper } from '@/components/stepper/Stepper'
import { RULES, titleInTools } from '@/domain/league/ruleTable'
import { useMinute } from '@/loading/useMinute'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { KEEPERS_PAGE } from '@/screens/league/help/learnMore'
import { PageButton } from '@/screens/league/help/PageButton'
import { DropdownField } from '../fields/DropdownField'
import { Field } from '../fields/Field'
import { LinkRow } from '../fields/LinkRow'
import { PillField } from '../fields/PillField'
import { Section } from '../fields/Section'
import { SwitchField } from '../fields/SwitchField'
import { loadSettings } from '../frame/loadSettings'
import { type EditorProps, ofLeague } from '../frame/ofLeague'
import { offerFrom } from '../frame/ruleFields'
import { untilEnd } from '../frame/untilEnd'
import { useEditor } from '../frame/useEditor'
import {
  followKeeperRules,
  getLockDays,
  keeperRulesOf,
  mostKeepers,
  toDraftPickTrades,
  toKeeperAttributes,
  tradesPicks,
} from './keeperRules'

/** Sets how many players a team can keep for the next season, and until when they are chosen. */
const KeeperSettingsEditor = ({ catalogue, leagueId, settings }: EditorProps) => {
  // The days depend on today's date, so they are derived from the time that `useMinute` gives and
  // not kept from the first render. The list is empty if the settings have no readable limit.
  const lockDays = getLockDays(settings.maxKeeperLockDate, new Date(useMinute(useIsFocused())))
  // A change of the lock type also changes the date. With days from August 30, a lock on a date
  // selects August 30, and a lock at the draft sets the date to undefined. Changes of other fields
  // leave the date alone.
  const { field, values } = useEditor({
    follow: followKeeperRules(lockDays),
    initial: keeperRulesOf(settings),
    leagueId,
    toAttributes: toKeeperAttributes,
  })
  // The value is a number here, so the stepper can add and subtract 1. As a string, '1' + 1 would
  // become '11'.
  const keepers = field('numKeeperPlayers')
  // The setting is a string but a switch needs a boolean, so `tradesPicks` and `toDraftPickTrades`
  // convert between them.
  const trades = field('draftPickTrades')
  // The stepper stops at 0 and at the highest number in the catalogue: options 0 and 1 allow one
  // step up. Without a catalogue `mostKeepers` gives 0, so the number can't be raised. The rules'
  // `counts` get the form's current values, not the saved ones, so the lock fields appear as soon
  // as a step makes them matter.
  return (
    <ScreenContainer scroll>
      <Section help="KEEPERS" title="Keeper Settings">
        <Field
          end={
            <Stepper
              onStepDown={() => keepers.onValueChange(keepers.value - 1)}
              onStepUp={() => keepers.onValueChange(keepers.value + 1)}
              stepDownDisabled={keepers.value <= 0}
              stepUpDisabled={keepers.value >= mostKeepers(catalogue?.numKeeperPlayers?.options)}
              value={keepers.value}
            />
          }
          title={titleInTools('numKeeperPlayers')}
        />
        {RULES.keeperLockType.counts(values) ? (
          <>
            <PillField {...field('keeperLockType')} {...offerFrom(catalogue)('keeperLockType')} />
            {RULES.keeperLockDate.counts(values) ? (
              <DropdownField
                {...field('keeperLockDate')}
                accessibilityLabel="Keeper lock date dropdown"
                options={lockDays}
                title={titleInTools('keeperLockDate')}
              />
            ) : null}
            <SwitchField
              accessibilityLabel="Allow draft pick trades toggle"
              disabled={untilEnd(settings) !== undefined}
              onValueChange={(isTraded) => trades.onValueChange(toDraftPickTrades(isTraded))}
              subtitle="In-season only"
              title={titleInTools('draftPickTrades')}
              value={tradesPicks(trades.value)}
            />
          </>
        ) : null}
        <LinkRow
          onPress={() => debouncedNavigate(SCREENS.COMMISSIONER_TOOLS_KEEPER_NOTE.KEY)}
          subtitle="Post a note..."
          title="Note To Managers"
        />
        <View style={styles.page}>
          <PageButton page={KEEPERS_PAGE} />
        </View>
      </Section>
    </ScreenContainer>
  )
}

export const CommissionerToolsKeeperSettingsScreen = ofLeague(KeeperSettingsEditor, loadSettings)

const styles = StyleSheet.create({ page: { paddingHorizontal: 16 } })
