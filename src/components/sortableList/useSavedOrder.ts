import { useEffect, useEffectEvent, useState } from 'react'
import { orderAround } from './sortOrder'

interface Saved {
  readonly items: Readonly<Record<string, unknown>>
  /** The saved order of the keys. Keys without an item keep their places. */
  readonly order: readonly string[]
  /** Called with true after a drag. The list's owner stops the scrolling when a drag starts. */
  readonly letPageScroll: (scrollEnabled: boolean) => void
  /** Resolves once `order` is up to date. */
  readonly save: (order: readonly string[]) => Promise<unknown>
}

/** For a `SortableList` whose order is saved. While saving, it already shows the new order. */
export const useSavedOrder = ({ items, letPageScroll, order: held, save }: Saved) => {
  /** The user's new order, until the last save has ended. */
  const [newOrder, setNewOrder] = useState<readonly string[] | null>(null)
  const kept = newOrder?.filter((key) => held.includes(key)) ?? held
  // Keys that were added in the meantime come last.
  const all = [...kept, ...held.filter((key) => !kept.includes(key))]
  const order = all.filter((key) => items[key] !== undefined)

  // The list can disappear during a drag.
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
