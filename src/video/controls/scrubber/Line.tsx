import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { rgba } from '@/components/theme/rgba'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { AboveThumb } from './AboveThumb'

export interface LineProps {
  readonly aboveThumb: ReactNode
  /** Drawn over the whole track. */
  readonly children: ReactNode
  /** The user is choosing a time, by dragging or with a remote control. */
  readonly isTouched: boolean
  /** In seconds, like `value`. */
  readonly max: number
  readonly value: number
}

interface Props extends LineProps {
  readonly length: number
  /** The thumb's diameter and the track's thickness. */
  readonly size: { readonly thumb: number; readonly track: number }
}

/** The scrubber's line, filled up to the thumb. */
export const Line = (props: Props) => {
  const { length, max, size, value } = props
  const { thumb, track } = size
  const at = max ? Math.min(1, Math.max(0, value / max)) * length : 0
  return (
    <>
      <View pointerEvents="none" style={[styles.track, { height: track }]}>
        <View style={[styles.played, { width: at }]} />
        {props.children}
      </View>
      <View
        pointerEvents="none"
        style={[
          styles.thumb,
          { borderRadius: thumb / 2, height: thumb, left: at - thumb / 2, width: thumb },
        ]}
      />
      {props.isTouched ? (
        <AboveThumb at={at} length={length}>
          {props.aboveThumb}
        </AboveThumb>
      ) : null}
    </>
  )
}

const styles = StyleSheet.create({
  played: { backgroundColor: THEME_COLORS.BLUE_QOR_DIGITAL, height: '100%' },
  thumb: {
    backgroundColor: THEME_COLORS.WHITE,
    boxShadow: `0 0 2px ${rgba(THEME_COLORS.BLACK, 0.5)}`,
    position: 'absolute',
  },
  track: { backgroundColor: THEME_COLORS.GREY_BACKGROUND },
})
