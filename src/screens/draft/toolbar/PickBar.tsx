import { useEffect, useRef } from 'react'
import { FlatList, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { hasMotion } from '@/platform/system/motion'
import { scrollByKeys } from '@/platform/views/scrollByKeys'
import { COLUMN_WIDTH } from '../board/boardSizes'
import { draftView } from '../frame/draftView'
import { BAR_SHADOW, barStyles } from './barStyles'
import { TeamCell } from './TeamCell'
import { ToolbarShadow } from './ToolbarShadow'
import { createTurnsView, getPickTurns, type TeamTurn } from './teamTurns'

const connector = connect(draftView(createTurnsView(getPickTurns)), {})

const placeOf = (_turns: unknown, index: number) => ({
  index,
  length: COLUMN_WIDTH,
  offset: COLUMN_WIDTH * index,
})

/** Scrolls a pick to the middle of the bar. The first picks stay at the left. */
const showPick = (list: FlatList<TeamTurn> | null, index: number, animated: boolean) => {
  if (index > 0) list?.scrollToIndex({ animated, index, viewPosition: 0.5 })
}

/** All picks of the draft in a row, which scrolls to the current one. */
export const BasePickBar = ({ turns }: ConnectedProps<typeof connector>) => {
  const list = useRef<FlatList<TeamTurn>>(null)
  const current = turns.findIndex(({ onclock }) => onclock)

  useEffect(() => scrollByKeys(list.current), [])
  useEffect(() => showPick(list.current, current, hasMotion()), [current])

  return (
    <View style={barStyles.bar}>
      <FlatList
        contentContainerStyle={barStyles.row}
        data={turns}
        getItemLayout={placeOf}
        horizontal
        keyExtractor={({ key }) => key}
        // The list can't scroll before its first layout.
        onContentSizeChange={() => showPick(list.current, current, false)}
        onLayout={() => showPick(list.current, current, false)}
        ref={list}
        renderItem={({ item }) => <TeamCell compact turn={item} />}
        showsHorizontalScrollIndicator={false}
        windowSize={3}
      />
      <ToolbarShadow height={BAR_SHADOW} />
    </View>
  )
}

export const PickBar = connector(BasePickBar)
