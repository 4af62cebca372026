/*
 * Ends the trades list with a suggestion, if there is one, and the league's rules. The
 * suggestion's key holds the league and team, so each team gets a fresh component that reads its
 * own hidden week.
 */
import { memo } from 'react'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_TRADE_MACHINE } from '@/config/features/features'
import { useLanguage } from '@/i18n/useLanguage'
import { SuggestedTrade } from './SuggestedTrade'
import { TradeRules } from './TradeRules'
import type { TradesView } from './tradesView'

interface Props extends Pick<TradesView, 'id' | 'recommended' | 'rules'> {
  /** The reason why the league allows no trades now. */
  readonly stop: string | undefined
}

/** Velora's suggestion and the league's rules. */
export const TradesFooter = memo(({ id, recommended, rules, stop }: Props) => {
  // `memo` skips redraws while the props are the same, so the language is followed through this
  // hook.
  useLanguage()
  // A stop removes the suggestion, but the rules stay visible.
  const canSuggest = !stop && FeatureService.shared.isKeyEnabled(FEATURE_TRADE_MACHINE)
  return (
    <>
      {recommended && canSuggest ? (
        <SuggestedTrade id={id} key={`${id.leagueId} ${id.teamId}`} recommended={recommended} />
      ) : null}
      {rules ? <TradeRules rules={rules} /> : null}
    </>
  )
})
