import { useEffect, useEffectEvent, useState } from 'react'
import { orderAround } from './sortOrder'

interface Saved {
  readonly items: Readonly<Record<string, unknown>>
  /** The keys in the order that is held; those without an item keep their places in it. */
  readonly order: readonly string[]
  /** Holds the page while a row is dragged, and lets it go again. */
  readonly letPageScroll: (scrollEnabled: boolean) => void
  /** Settles when what is held is up to date. */
  readonly save: (order: readonly string[]) => Promise<unknown>
}

/** For a `SortableList` whose order is saved: it stays as the user has left it until then. */
export const useSavedOrder = ({ items, letPageScroll, order: held, save }: Saved) => {
  /** What he has just arranged, until the last save has ended. */
  const [newOrder, setNewOrder] = useState<readonly string[] | null>(null)
  const kept = newOrder?.filter((key) => held.includes(key)) ?? held
  // Whoever has come since stands at the end.
  const all = [...kept, ...held.filter((key) => !kept.includes(key))]
  const order = all.filter((key) => items[key] !== undefined)

  // The list may go while a row is still under the finger.
  const leave = useEffectEvent(() => letPageScroll(true))
  useEffect(() => () => leave(), [])

  const onReleaseRow = async (_key: string, arranged: readonly string[]) => {
    letPageScroll(true)
    if (arranged.join() === order.join()) return
    const wanted = orderAround(all, arranged)
    setNewOrder(wanted)
    await save(wanted)
    setNewOrder((latest) => (latest === wanted ? null : latest))
  }

  return { onReleaseRow, order }
}
