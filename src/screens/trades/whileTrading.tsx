import type { ComponentType } from 'react'
import { useSelector } from 'react-redux'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { EmptyList } from '@/components/table/EmptyList'
import { getTradingStopNow } from '@/domain/trade/tradingStop'

/** Wraps a step of a trade. While the league allows no trades, the reason is shown instead. */
export const whileTrading = <Props extends object>(Step: ComponentType<Props>) => {
  const StepWhileTrading = (props: Props) => {
    const stop = useSelector(getTradingStopNow)
    if (!stop) return <Step {...props} />
    return (
      <ScreenContainer>
        <EmptyList header={stop} iconName={ICON_TYPES.SWAP} iconSize={116} />
      </ScreenContainer>
    )
  }
  return StepWhileTrading
}
