import { useEffect, useRef, useState } from 'react'
import { type FlatList, type ScrollView, useWindowDimensions } from 'react-native'
import { hasMotion } from '@/platform/system/motion'
import { COLUMN_WIDTH, GAP, ROW_HEIGHT } from './boardSizes'
import type { BoardPlace, BoardRow } from './boardView'

interface Followed {
  readonly currentPlace: BoardPlace | undefined
  readonly isFocused: boolean
  readonly isRunning: boolean
}

/** Events when the user scrolls: `onScrollEndDrag` on Android, the others in browsers. */
const userScrolls = (onScroll: () => void): object => ({
  onPointerCancel: onScroll,
  onScrollEndDrag: onScroll,
  onWheel: onScroll,
})

/** Keeps the current pick in view, until the user scrolls during the draft. */
export const useAutoFollow = ({ currentPlace, isFocused, isRunning }: Followed) => {
  const columns = useRef<ScrollView>(null)
  const rows = useRef<FlatList<BoardRow>>(null)
  const [isAutoFollowing, setIsAutoFollowing] = useState(true)
  const { width } = useWindowDimensions()

  const scrollToCurrentPick = () => {
    if (!(currentPlace && isFocused && isAutoFollowing)) return
    const { column, row } = currentPlace
    const middle = COLUMN_WIDTH * column + GAP - (width - COLUMN_WIDTH) / 2
    const animated = hasMotion()
    columns.current?.scrollTo({ animated, x: Math.max(0, middle) })
    // The previous round stays in view.
    rows.current?.scrollToOffset({ animated, offset: Math.max(0, ROW_HEIGHT * (row - 1)) })
  }
  useEffect(scrollToCurrentPick, [currentPlace, isAutoFollowing, isFocused, width])

  const stop = () => {
    if (isRunning) setIsAutoFollowing(false)
  }
  // The lists can't scroll before their first layout.
  const scroller = { ...userScrolls(stop), onContentSizeChange: scrollToCurrentPick }
  return {
    columns: { ...scroller, ref: columns },
    follow: () => setIsAutoFollowing(true),
    isAutoFollowing,
    rows: { ...scroller, ref: rows },
  }
}
