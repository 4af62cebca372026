/*
 * Draws a cup in the colour of one of the first three places. The place is looked up by word, and
 * the cup is a single filled path that scales with `size`.
 */
import { memo } from 'react'
import { Path, Svg } from '@/platform/views/svg'
import { COLORS } from '../theme/colors'

const PLACE_COLORS = new Map<string, string>([
  ['first', COLORS.CORN],
  ['second', COLORS.NOBEL],
  ['third', COLORS.ROSE_OF_SHARON],
])

/**
 * The last two outlines lie inside the handles of the first. The path's even-odd fill turns them
 * into holes.
 */
const CUP = [
  'M4.5 0 H13.5 V1.5 H17.5 V4 C17.5 6.8 15.6 8.6 12.9 8.9 C12.2 10 11.2 10.7 10 10.9',
  'V12.5 H12 V14.5 H14 V17 H4 V14.5 H6 V12.5 H8 V10.9',
  'C6.8 10.7 5.8 10 5.1 8.9 C2.4 8.6 0.5 6.8 0.5 4 V1.5 H4.5 Z',
  'M4.5 3.2 H2.2 V4 C2.2 5.6 3.1 6.7 4.6 7.1 C4.5 6.7 4.5 6.4 4.5 6 Z',
  'M13.5 3.2 V6 C13.5 6.4 13.5 6.7 13.4 7.1 C14.9 6.7 15.8 5.6 15.8 4 V3.2 Z',
].join(' ')

interface Props {
  /** "first", "second" or "third". */
  readonly place: string
  readonly size?: number | undefined
}

export const Trophy = memo(({ place, size = 18 }: Props) => {
  const color = PLACE_COLORS.get(place)
  // Another word, such as "fourth", has no colour and draws nothing.
  if (!color) return null
  return (
    <Svg height={size} testID={`trophy-${place}`} viewBox="0 0 18 17" width={size}>
      <Path d={CUP} fill={color} fillRule="evenodd" />
    </Svg>
  )
})
