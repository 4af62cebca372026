import { SortableList } from '@/components/sortableList/SortableList'
import { useSavedOrder } from '@/components/sortableList/useSavedOrder'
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
  const { onReleaseRow, order } = useSavedOrder({
    items: backups,
    letPageScroll,
    order: backupIds,
    save: onArrange,
  })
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
