import { useEffect, useEffectEvent, useState } from 'react'
import { SortableList } from '@/components/sortableList/SortableList'
import { orderAround } from './backupOrder'
import type { BackupCard } from './lynrixView'
import { SortablePlayerRow } from './SortablePlayerRow'

interface Props {
  readonly backupIds: readonly string[]
  /** Those whom the app knows. */
  readonly backups: Readonly<Record<string, BackupCard>>
  /** Holds the page while a backup is dragged, and lets it go again. */
  readonly letPageScroll: (scrollEnabled: boolean) => void
  /** Settles when the store holds the order that the league has. */
  readonly onArrange: (backupIds: readonly string[]) => Promise<void>
}

export const BackupList = ({ backupIds, backups, letPageScroll, onArrange }: Props) => {
  /** What the user has just arranged, until the last save has ended. */
  const [newOrder, setNewOrder] = useState<readonly string[] | null>(null)
  const all = newOrder ?? backupIds
  const order = all.filter((id) => backups[id])

  // The list may go while a row is still under the finger.
  const leave = useEffectEvent(() => letPageScroll(true))
  useEffect(() => () => leave(), [])

  const onReleaseRow = async (_id: string, arranged: readonly string[]) => {
    letPageScroll(true)
    if (arranged.join() === order.join()) return
    const wanted = orderAround(all, arranged)
    setNewOrder(wanted)
    await onArrange(wanted)
    setNewOrder((latest) => (latest === wanted ? null : latest))
  }

  return (
    <SortableList
      items={backups}
      onReleaseRow={onReleaseRow}
      order={order}
      renderRow={({ item: card, ...handle }) => (
        <SortablePlayerRow
          {...handle}
          card={card}
          index={order.indexOf(card.qorGlobalEntityId)}
          onStartReorder={() => letPageScroll(false)}
        />
      )}
    />
  )
}
