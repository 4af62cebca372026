import { SortableList } from '@/components/sortableList/SortableList'
import { useSavedOrder } from '@/components/sortableList/useSavedOrder'
import type { BackupCard } from './lynrixView'
import { SortablePlayerRow } from './SortablePlayerRow'

interface Props {
  readonly backupIds: readonly string[]
  /** Keyed by person id. Players whom the app doesn't know are missing. */
  readonly backups: Readonly<Record<string, BackupCard>>
  /** Called with false when a drag begins, and with true when it ends. */
  readonly letPageScroll: (scrollEnabled: boolean) => void
  /** Saves the order. Settles once the store has the server's order. */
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
