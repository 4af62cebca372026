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

/** How a user scrolls: Android tells of his finger, a browser of that and of his wheel. */
const userScrolls = (onScroll: () => void): object => ({
  onPointerCancel: onScroll,
  onScrollEndDrag: onScroll,
  onWheel: onScroll,
})

/** Keeps the pick on the clock in view, until the user looks elsewhere while the draft runs. */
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
    // The round before it stays in view.
    rows.current?.scrollToOffset({ animated, offset: Math.max(0, ROW_HEIGHT * (row - 1)) })
  }
  useEffect(scrollToCurrentPick, [currentPlace, isAutoFollowing, isFocused, width])

  const stop = () => {
    if (isRunning) setIsAutoFollowing(false)
  }
  // Before they have been laid out, they can't scroll.
  const scroller = { ...userScrolls(stop), onContentSizeChange: scrollToCurrentPick }
  return {
    columns: { ...scroller, ref: columns },
    follow: () => setIsAutoFollowing(true),
    isAutoFollowing,
    rows: { ...scroller, ref: rows },
  }
}
