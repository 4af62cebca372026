import type { ComponentType } from 'react'
import { useSelector } from 'react-redux'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { EmptyList } from '@/components/table/EmptyList'
import { getTradingStopNow } from '@/domain/trade/tradingStop'

/** A step of a trade, in whose place stands the reason while the league lets nobody trade. */
export const whileTrading = <Props extends object>(Step: ComponentType<Props>) => {
  const StepWhileTrading = (props: Props) => {
    const stop = useSelector(getTradingStopNow)
    if (!stop) return <Step {...props} />
    return (
      <ScreenContainer>
        <EmptyList
          body="Players can still be added and dropped."
          header={stop}
          iconName={ICON_TYPES.SWAP}
          iconSize={116}
        />
      </ScreenContainer>
    )
  }
  return StepWhileTrading
}
