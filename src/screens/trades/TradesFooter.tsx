import { memo } from 'react'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_TRADE_MACHINE } from '@/config/features/features'
import { useLanguage } from '@/i18n/useLanguage'
import { SuggestedTrade } from './SuggestedTrade'
import { TradeRules } from './TradeRules'
import type { TradesView } from './tradesView'

/** Velora's suggestion and the league's rules. */
export const TradesFooter = memo(
  ({ id, recommended, rules, stop }: Pick<TradesView, 'id' | 'recommended' | 'rules' | 'stop'>) => {
    useLanguage()
    const canSuggest = !stop && FeatureService.shared.isKeyEnabled(FEATURE_TRADE_MACHINE)
    return (
      <>
        {recommended && canSuggest ? (
          <SuggestedTrade id={id} key={`${id.leagueId} ${id.teamId}`} recommended={recommended} />
        ) : null}
        {rules ? <TradeRules rules={rules} /> : null}
      </>
    )
  },
)
