import { CLUBS, type ClubIdentity } from '../season/clubs'
import { type Color, colorOf, createCanvas } from './canvas'
import { clubMark, outlineOf, place } from './marks'
import { readOutline } from './outline'

const WHITE = colorOf('#ffffff')
const MIDNIGHT = colorOf('#011a36')
const FLOODLIGHT = colorOf('#00aacc')
const GRASS = colorOf('#00572b')
const GRAY = colorOf('#858585')

const DISC = readOutline(
  'M12,0A12,12 0 0,1 24,12A12,12 0 0,1 12,24A12,12 0 0,1 0,12A12,12 0 0,1 12,0',
)
const CREST = readOutline('M2,2H22V12C22,17.5 17.5,21 12,23.5C6.5,21 2,17.5 2,12')
const HEXAGON = readOutline('M12,0L22.4,6V18L12,24L1.6,18V6')
const SQUARE = readOutline('M0,0H24V24H0')

const lightness = ([red, green, blue]: Color) => 0.3 * red + 0.59 * green + 0.11 * blue

/** Of the club's second colour and white, the one that stands out on the first. */
const markColor = ({ colors }: ClubIdentity): Color => {
  const [ground, second] = [colorOf(colors.primary), colorOf(colors.secondary)]
  return Math.abs(lightness(second) - lightness(ground)) > 70 ? second : WHITE
}

/** The same text always picks the same item. */
const pickBy = <Item>(items: readonly Item[], text: string): Item | undefined => {
  let sum = 7
  for (const sign of text) sum = (sum * 31 + (sign.codePointAt(0) ?? 0)) % 104_729
  return items[sum % items.length]
}

const someClub = (text: string): ClubIdentity => {
  const club = pickBy(CLUBS, text)
  if (club) return club
  throw new Error('There are no clubs')
}

/** The club's mark on a crest in its colours. */
export const drawClub = (club: ClubIdentity, size = 240): Buffer => {
  const canvas = createCanvas(size, size, 24)
  canvas.fill(CREST, markColor(club))
  canvas.fill(place(CREST, 12, 12, 21.6), colorOf(club.colors.primary))
  canvas.fill(place(clubMark(club.abbreviation), 12, 11.4, 14), markColor(club))
  return canvas.toPng()
}

const TEAM_MARKS = [
  'football',
  'football-helmet',
  'trophy',
  'rocket',
  'crown',
  'shark',
  'owl',
  'penguin',
  'skull',
  'ghost',
  'castle',
  'lightning-bolt',
  'pine-tree',
  'jellyfish',
  'sword-cross',
  'snail',
]

/** A team whose manager has picked no picture still looks like no other. */
export const drawTeam = (id: string): Buffer => {
  const club = someClub(`team ${id}`)
  const canvas = createCanvas(240, 240, 24)
  canvas.fill(SQUARE, colorOf(club.colors.primary))
  canvas.fill(place(HEXAGON, 12, 12, 19), WHITE, 0.12)
  const mark = outlineOf(pickBy(TEAM_MARKS, id) ?? 'football')
  canvas.fill(place(mark, 12, 12, 13), markColor(club))
  return canvas.toPng()
}

export const drawLeague = (id: string): Buffer => {
  const club = someClub(`league ${id}`)
  const canvas = createCanvas(240, 240, 24)
  canvas.fill(DISC, MIDNIGHT)
  canvas.fill(place(DISC, 12, 12, 21), colorOf(club.colors.primary))
  canvas.fill(place(outlineOf('trophy'), 12, 12, 13), markColor(club))
  return canvas.toPng()
}

/** Head and shoulders in the club's jersey, the mark behind; in grey for nobody in particular. */
export const drawPlayer = (club?: ClubIdentity): Buffer => {
  const canvas = createCanvas(240, 240, 24)
  const ground = club ? colorOf(club.colors.primary) : GRAY
  canvas.fill(SQUARE, WHITE)
  canvas.fill(SQUARE, ground, 0.16)
  if (club) canvas.fill(place(clubMark(club.abbreviation), 17, 7.5, 15), ground, 0.2)
  canvas.fill(place(outlineOf('account'), 12, 14, 25), ground)
  return canvas.toPng()
}

/** A stretch of the field under the lights, with what the story is about. */
export const drawStory = (mark: string): Buffer => {
  const canvas = createCanvas(960, 540, 96)
  canvas.fill(readOutline('M0,0H96V54H0'), MIDNIGHT)
  for (const size of [44, 64, 90]) canvas.fill(place(DISC, 48, 20, size), FLOODLIGHT, 0.16)
  canvas.fill(readOutline('M0,40H96V54H0'), GRASS)
  for (const line of [0, 1, 2, 3, 4, 5, 6, 7]) {
    const top = 6 + line * 12
    const foot = 48 + (top - 48) * 1.5
    canvas.fill(readOutline(`M${top},40H${top + 0.5}L${foot + 0.8},54H${foot}`), WHITE, 0.6)
  }
  canvas.fill(place(outlineOf(mark), 48, 20, 24), WHITE)
  return canvas.toPng()
}
