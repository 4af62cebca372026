/*
 * Lays out a league's settings in four sections: draft, roster positions, league settings and
 * scoring. In each one a reduce function turns the settings into titled texts, which `RuleRows` or
 * `RuleGroups` then draws. The store supplies the game data that gives names to ids, so a parent
 * passes just `settings` and `hasHelp`.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import type { LeagueSettings } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import type { RootState } from '@/store/types'
import { KEEPERS_PAGE, LEAGUE_SETTINGS, LEARN_MORE } from '../help/learnMore'
import { PageButton } from '../help/PageButton'
import { reduceDraftInfoForDisplay } from './draftInfo'
import { InformationSection } from './InformationSection'
import { RuleGroups } from './RuleGroups'
import { RuleRows } from './RuleSection'
import { reduceRosterPositionsForDisplay } from './rosterPositions'
import { reduceScoringSettingsForDisplay } from './scoringGroups'
import { hasValue, reduceLeagueSettingsForDisplay, WHOLE_RULES } from './settingRows'

/**
 * `config` may be undefined. Roster rows then show slot ids as titles, and the scoring section
 * stays without groups, because statistics of an unknown category are skipped.
 */
const connector = connect(({ gameState }: RootState) => ({
  catalogue: gameState.settings,
  config: gameState.vuzazadConfig,
}))

interface Props extends ConnectedProps<typeof connector> {
  /** For members: shows icons that open help, and the link for choosing keepers. */
  readonly hasHelp: boolean
  /**
   * Must be present, as the reduce functions read its fields directly. `LeagueInformationScreen`
   * returns before this point when there are no settings.
   */
  readonly settings: LeagueSettings
}

/**
 * Without help, the first three sections get no topic and the keepers button is gone; scoring has
 * no topic in either case. The league settings are filtered with `hasValue` here, while the draft
 * rows arrive already filtered.
 */
const BaseLeagueRules = ({ catalogue, config, hasHelp, settings }: Props) => (
  <>
    <InformationSection
      title={i18nService.t('leagueRules.draft')}
      topic={hasHelp ? LEARN_MORE.DRAFT : undefined}
    >
      <RuleRows rules={reduceDraftInfoForDisplay(settings)} />
    </InformationSection>
    <InformationSection
      title={i18nService.t('leagueRules.rosterPositions')}
      topic={hasHelp ? LEARN_MORE.ROSTERS : undefined}
    >
      <RuleRows
        rules={reduceRosterPositionsForDisplay({
          known: config?.rosterSlots,
          rosterSlots: settings.rosterSlots,
        })}
      />
    </InformationSection>
    <InformationSection
      title={i18nService.t('leagueRules.leagueSettings')}
      topic={hasHelp ? LEAGUE_SETTINGS : undefined}
    >
      <RuleRows
        rules={reduceLeagueSettingsForDisplay({ catalogue, rows: WHOLE_RULES, settings }).filter(
          hasValue,
        )}
      />
      {hasHelp ? (
        <View style={styles.page}>
          <PageButton page={KEEPERS_PAGE} />
        </View>
      ) : null}
    </InformationSection>
    <InformationSection title={i18nService.t('leagueRules.scoringRules')}>
      <RuleGroups groups={reduceScoringSettingsForDisplay(settings, config)} />
    </InformationSection>
  </>
)

export const LeagueRules = connector(BaseLeagueRules)

const styles = StyleSheet.create({ page: { paddingHorizontal: 16 } })
