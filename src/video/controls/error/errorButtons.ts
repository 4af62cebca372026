import type { ButtonTextSize } from '../../button/buttonLook'

interface Look {
  readonly from: number
  readonly padding: number
  readonly textSize: ButtonTextSize
}

const LOOKS: readonly Look[] = [
  { from: 1080, padding: 14, textSize: 'large' },
  { from: 750, padding: 12, textSize: 'medium+' },
  { from: 230, padding: 10, textSize: 'medium' },
]

const SMALLEST: Look = { from: 0, padding: 8, textSize: 'small' }

/** The size at which an error's two buttons fit side by side into a player of this width. */
export const errorButtonsByWidth = (width: number): Look =>
  LOOKS.find(({ from }) => width >= from) ?? SMALLEST
