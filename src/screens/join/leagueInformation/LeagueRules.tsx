import { View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderSubhead } from '@/components/card/SectionHeaderSubhead'
import type { LeagueSettings } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import type { RootState } from '@/store/types'
import { RuleRows } from '../rules/RuleSection'
import { InformationSection } from './InformationSection'
import {
  reduceDraftInfoForDisplay,
  reduceLeagueSettingsForDisplay,
  reduceRosterPositionsForDisplay,
} from './leagueRules'
import { reduceScoringSettingsForDisplay } from './scoringGroups'

const connector = connect(({ gameState }: RootState) => ({
  catalogue: gameState.settings,
  config: gameState.vuzazadConfig,
}))

interface Props extends ConnectedProps<typeof connector> {
  readonly settings: LeagueSettings
}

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
      {reduceScoringSettingsForDisplay(settings, config).map(({ rules, title }) => (
        <View key={title}>
          <SectionHeader paddingHorizontal={16}>
            <SectionHeaderSubhead uppercase={false}>{title}</SectionHeaderSubhead>
          </SectionHeader>
          <RuleRows rules={rules} />
        </View>
      ))}
    </InformationSection>
  </>
)

/** By what a league plays. */
export const LeagueRules = connector(BaseLeagueRules)
