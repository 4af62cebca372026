import { CLUBS, type ClubIdentity } from '../season/clubs'
import { type Color, colorOf, createCanvas } from './canvas'
import { letterWord } from './lettering'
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

/** The club's second colour, or white if that is too close to the first one. */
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

type Canvas = ReturnType<typeof createCanvas>

/** The club's logo on a crest in its colours, centred at x and y. */
const fillCrest = (canvas: Canvas, club: ClubIdentity, x: number, y: number, size: number) => {
  const unit = size / 24
  canvas.fill(place(CREST, x, y, size), markColor(club))
  canvas.fill(place(CREST, x, y, 21.6 * unit), colorOf(club.colors.primary))
  const mark = clubMark(club.abbreviation)
  canvas.fill(place(mark, x, y - 0.6 * unit, 14 * unit), markColor(club))
}

export const drawClub = (club: ClubIdentity, size = 240): Buffer => {
  const canvas = createCanvas(size, size, 24)
  fillCrest(canvas, club, 12, 12, 24)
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

/** A team's picture. It fills the whole square, since the app shows it in a circle. */
const drawAvatar = (club: ClubIdentity, mark: ReturnType<typeof outlineOf>): Buffer => {
  const canvas = createCanvas(240, 240, 24)
  canvas.fill(SQUARE, colorOf(club.colors.primary))
  canvas.fill(place(HEXAGON, 12, 12, 19), WHITE, 0.12)
  canvas.fill(place(mark, 12, 12, 13), markColor(club))
  return canvas.toPng()
}

/** Picture of a team whose manager hasn't chosen one; it depends on the team's id. */
export const drawTeam = (id: string): Buffer =>
  drawAvatar(someClub(`team ${id}`), outlineOf(pickBy(TEAM_MARKS, id) ?? 'football'))

/** A picture that managers can choose for their team. */
export const drawTeamLogo = (club: ClubIdentity): Buffer =>
  drawAvatar(club, clubMark(club.abbreviation))

export const drawLeague = (id: string): Buffer => {
  const club = someClub(`league ${id}`)
  const canvas = createCanvas(240, 240, 24)
  canvas.fill(DISC, MIDNIGHT)
  canvas.fill(place(DISC, 12, 12, 21), colorOf(club.colors.primary))
  canvas.fill(place(outlineOf('trophy'), 12, 12, 13), markColor(club))
  return canvas.toPng()
}

/** QOR's logo, a "Q". */
const EMBLEM = [
  ...readOutline('M6,50A42,42 0 0,1 90,50A42,42 0 0,1 6,50'),
  ...readOutline('M27,71A33.5,33.5 0 0,1 69,29A33.5,33.5 0 0,1 27,71').map((hole) =>
    hole.toReversed(),
  ),
  ...readOutline('M61,66H78L98,92H81'),
]

const SHADE = 0.16

/** A pale logo to put behind texts: the club's, or QOR's without a club. */
export const drawKnockout = (club?: ClubIdentity): Buffer => {
  const canvas = createCanvas(480, 480, club ? 24 : 100)
  if (club) canvas.fill(clubMark(club.abbreviation), colorOf(club.colors.primary), SHADE)
  else canvas.fill(EMBLEM, MIDNIGHT, SHADE)
  return canvas.toPng()
}

/** A bar chart; the last bar has the full colour. */
export const drawChart = (amounts: readonly number[], { colors }: ClubIdentity): Buffer => {
  const canvas = createCanvas(480, 480, 24)
  canvas.fill(SQUARE, WHITE)
  canvas.fill(readOutline('M2,21.9H22V22.1H2'), GRAY)
  const step = 20 / amounts.length
  amounts.forEach((amount, index) => {
    const left = 2 + (index + 0.15) * step
    const top = 22 - (18 * amount) / Math.max(1, ...amounts)
    const bar = readOutline(`M${left},${top}H${left + 0.7 * step}V22H${left}`)
    canvas.fill(bar, colorOf(colors.primary), index === amounts.length - 1 ? 1 : 0.45)
  })
  return canvas.toPng()
}

/** A player in the club's jersey, or in grey without a club. */
export const drawPlayer = (club?: ClubIdentity, size = 240): Buffer => {
  const canvas = createCanvas(size, size, 24)
  canvas.fill(place(outlineOf('account'), 12, 14, 30), club ? colorOf(club.colors.primary) : GRAY)
  if (club) canvas.fill(place(clubMark(club.abbreviation), 12, 20.5, 6), markColor(club))
  return canvas.toPng()
}

/** A part of the field under floodlights, 96 units wide and 54 high. */
const drawField = (): Canvas => {
  const canvas = createCanvas(960, 540, 96)
  canvas.fill(readOutline('M0,0H96V54H0'), MIDNIGHT)
  for (const size of [44, 64, 90]) canvas.fill(place(DISC, 48, 20, size), FLOODLIGHT, 0.16)
  canvas.fill(readOutline('M0,40H96V54H0'), GRASS)
  for (const line of [0, 1, 2, 3, 4, 5, 6, 7]) {
    const top = 6 + line * 12
    const foot = 48 + (top - 48) * 1.5
    canvas.fill(readOutline(`M${top},40H${top + 0.5}L${foot + 0.8},54H${foot}`), WHITE, 0.6)
  }
  return canvas
}

/** Background of all scenes; kept, because it takes longer to draw than the rest. */
let field: Canvas | undefined

const drawScene = (fillSubject: (canvas: Canvas) => void): Buffer => {
  field ??= drawField()
  const canvas = field.copy()
  fillSubject(canvas)
  return canvas.toPng()
}

export const drawIllustration = (mark: string): Buffer =>
  drawScene((canvas) => canvas.fill(place(outlineOf(mark), 48, 20, 24), WHITE))

export const drawGame = (away: ClubIdentity, home: ClubIdentity): Buffer =>
  drawScene((canvas) => {
    fillCrest(canvas, away, 31, 25, 28)
    fillCrest(canvas, home, 65, 25, 28)
  })

/** A running player and the club's logo. */
export const drawFilm = (club: ClubIdentity): Buffer =>
  drawScene((canvas) => {
    fillCrest(canvas, club, 70, 20, 24)
    canvas.fill(place(outlineOf('run-fast'), 36, 26, 34), WHITE)
  })

/** Cover of an upright video about a player of the club, 36 units wide and 64 high. */
export const drawCover = (club: ClubIdentity): Buffer => {
  const canvas = createCanvas(360, 640, 36)
  canvas.fill(readOutline('M0,0H36V64H0'), colorOf(club.colors.primary))
  for (const size of [36, 54, 76]) canvas.fill(place(DISC, 18, 19, size), WHITE, 0.08)
  fillCrest(canvas, club, 18, 19, 22)
  return canvas.toPng()
}

const LINE_HEIGHT = 17
const LONGEST_LINE = 13

/** Breaks a title into short lines, without punctuation. */
const linesOf = (title: string) => {
  const lines: string[] = []
  for (const word of title.split(/\W+/)) {
    const longer = `${lines.at(-1) ?? ''} ${word}`.trim()
    if (lines.length > 0 && longer.length <= LONGEST_LINE) lines.pop()
    lines.push(longer.length <= LONGEST_LINE ? longer : word)
  }
  return lines
}

/** The show's title in front of the field, as large as possible. */
export const drawTitle = (title: string): Buffer => {
  const lines = linesOf(title).map((line) => letterWord(line, 0))
  const widest = Math.max(...lines.map(({ right }) => right))
  const size = Math.min(84 / widest, 44 / (lines.length * LINE_HEIGHT))
  return drawScene((canvas) => {
    lines.forEach(({ outline, right }, index) => {
      const middle = 12 + ((lines.length - 1) / 2 - index) * LINE_HEIGHT
      const placed = outline.map((polygon) =>
        polygon.map(({ x, y }) => ({
          x: 48 + (x - right / 2) * size,
          y: 27 + (y - middle) * size,
        })),
      )
      canvas.fill(placed, WHITE)
    })
  })
}

/** An icon with a word beside it, such as a network's logo. */
export const drawLogo = (mark: string, word: string, color = '#ffffff'): Buffer => {
  const { outline, right } = letterWord(word, 27)
  const canvas = createCanvas(Math.ceil(right * 4), 96, right)
  canvas.fill(outlineOf(mark), colorOf(color))
  canvas.fill(outline, colorOf(color))
  return canvas.toPng()
}
