/*
 * Lists the rules of the drafting league in three blocks: roster positions, league settings and
 * scoring. The functions in draftRuleRows turn the settings into rows or groups, with the game's
 * config as a second source for the positions and the scoring, and the components of the league's
 * information screen draw them.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { i18nService } from '@/i18n/i18nService'
import { RuleGroups } from '@/screens/league/information/RuleGroups'
import { RuleRows } from '@/screens/league/information/RuleSection'
import type { RootState } from '@/store/types'
import {
  getLeagueSettingsData,
  getRosterPositionsData,
  getScoringSettingsData,
} from './draftRuleRows'
import { roomLeague } from './roomLeague'
import { SettingsBlock } from './SettingsBlock'

/**
 * roomLeague may give no league, so the settings can be undefined, and then none of the blocks
 * appears.
 */
const connector = connect((state: RootState) => ({
  config: state.gameState.vuzazadConfig,
  settings: roomLeague(state)?.settings,
}))

/** The rules of the drafting league; nothing for a mock draft. */
export const BaseDraftRules = ({ config, settings }: ConnectedProps<typeof connector>) =>
  settings ? (
    <>
      <SettingsBlock title={i18nService.t('leagueRules.rosterPositions')}>
        <RuleRows rules={getRosterPositionsData(settings, config)} />
      </SettingsBlock>
      <SettingsBlock title={i18nService.t('leagueRules.leagueSettings')}>
        <RuleRows rules={getLeagueSettingsData(settings)} />
      </SettingsBlock>
      <SettingsBlock title={i18nService.t('leagueRules.scoringRules')}>
        <RuleGroups groups={getScoringSettingsData(settings, config)} />
      </SettingsBlock>
    </>
  ) : null

export const DraftRules = connector(BaseDraftRules)
