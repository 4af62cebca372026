/*
 * Shows a league's rules in four titled sections: draft, roster positions, league settings and
 * scoring. Each section passes the league's settings through a function that turns them into
 * display rows, and no rule is worked out here.
 */
import { type ConnectedProps, connect } from 'react-redux'
import type { LeagueSettings } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import type { RootState } from '@/store/types'
import { RuleGroups } from '../rules/RuleGroups'
import { RuleRows } from '../rules/RuleSection'
import { InformationSection } from './InformationSection'
import {
  reduceDraftInfoForDisplay,
  reduceLeagueSettingsForDisplay,
  reduceRosterPositionsForDisplay,
} from './leagueRuleRows'
import { reduceScoringSettingsForDisplay } from './scoringGroups'

/**
 * These come from the game's state and not from the league. Both are references into the store, so
 * `connect` renders again only when one of them is replaced.
 */
const connector = connect(({ gameState }: RootState) => ({
  catalogue: gameState.settings,
  config: gameState.vuzazadConfig,
}))

interface Props extends ConnectedProps<typeof connector> {
  readonly settings: LeagueSettings
}

/**
 * Scoring rules come as groups, so they need `RuleGroups` where the other sections use `RuleRows`.
 */
const BaseLeagueRules = ({ catalogue, config, settings }: Props) => (
  <>
    <InformationSection title={i18nService.t('leagueRules.draft')}>
      <RuleRows rules={reduceDraftInfoForDisplay(settings)} />
    </InformationSection>
    <InformationSection title={i18nService.t('leagueRules.rosterPositions')}>
      <RuleRows rules={reduceRosterPositionsForDisplay(settings, config)} />
    </InformationSection>
    <InformationSection title={i18nService.t('leagueRules.leagueSettings')}>
      <RuleRows rules={reduceLeagueSettingsForDisplay(settings, catalogue)} />
    </InformationSection>
    <InformationSection title={i18nService.t('leagueRules.scoringRules')}>
      <RuleGroups groups={reduceScoringSettingsForDisplay(settings, config)} />
    </InformationSection>
  </>
)

/** By what a league plays. */
export const LeagueRules = connector(BaseLeagueRules)
