import { colorOf, createCanvas } from '../pictures/canvas'
import { outlineOf, place } from '../pictures/marks'
import { readOutline } from '../pictures/outline'

const WHITE = colorOf('#ffffff')

/** The league's own ads: for its game, its championship and its broadcasts. */
const HOUSE_BANNERS = [
  { ground: '#011a36', light: '#00aacc', mark: 'football' },
  { ground: '#00572b', light: '#9fd356', mark: 'trophy' },
  { ground: '#7a1f3d', light: '#ffb238', mark: 'television-play' },
] as const

/** Pixels per point, so that banners are sharp on phone screens. */
const FINENESS = 2

type HouseBanner = (typeof HOUSE_BANNERS)[number]

/** Draws a banner of any size: its icon in a beam of light. */
const draw = ({ ground, light, mark }: HouseBanner, width: number, height: number): Buffer => {
  const canvas = createCanvas(width * FINENESS, height * FINENESS, width)
  const middle = width / 2
  const side = Math.min(width, height)

  canvas.fill(readOutline(`M0,0H${width}V${height}H0`), colorOf(ground))
  for (const spread of [2.4, 1.6, 0.9]) {
    const [top, foot] = [middle - side * spread * 0.4, middle - side * spread]
    const beam = `M${top},0H${width - top}L${width - foot},${height}H${foot}`
    canvas.fill(readOutline(beam), colorOf(light), 0.3)
  }
  canvas.fill(place(outlineOf(mark), middle, height / 2, side * 0.7), WHITE)
  return canvas.toPng()
}

/** Each banner is drawn only once per size. */
const drawn = new Map<string, Buffer>()

/** The banners take turns. */
export const houseBanner = (turn: number, width: number, height: number): Buffer => {
  const banner = HOUSE_BANNERS[turn % HOUSE_BANNERS.length] ?? HOUSE_BANNERS[0]
  const key = [banner.mark, width, height].join()
  const picture = drawn.get(key) ?? draw(banner, width, height)
  drawn.set(key, picture)
  return picture
}
