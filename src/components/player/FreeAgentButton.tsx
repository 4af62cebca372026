import type { ComponentProps } from 'react'
import { useSelector } from 'react-redux'
import { isAddLockedNow } from '@/domain/roster/lock'
import type { RootState } from '@/store/types'
import { AddPlayerButton } from './AddPlayerButton'
import { BarredMove } from './BarredMove'

type Props = Pick<ComponentProps<typeof AddPlayerButton>, 'fromScreen' | 'playerId' | 'small'>

/** The add button, or a lock if the player can't be added now. */
export const FreeAgentButton = (props: Props) => {
  const isLocked = useSelector((state: RootState) => isAddLockedNow(state, props.playerId))
  return isLocked ? (
    <BarredMove barred="LOCKED" small={props.small} />
  ) : (
    <AddPlayerButton {...props} />
  )
}
