// A rough layout, enough for lists to know which rows are in view. It ignores margins and paddings,
// shares the free width of a row equally, and gives every letter the same width.
import type { Frame, ViewVersion } from './viewTree'

export const SCREEN = { height: 800, width: 360 }

const LINE_HEIGHT = 20
const LETTER_WIDTH = 8

interface Room {
  readonly width: number
  /** Undefined if the height depends on the content. */
  readonly height: number | undefined
}

type Place = (version: ViewVersion, frame: Frame) => void

const sizeOf = (value: unknown, whole = 0) => {
  if (typeof value === 'number') return value
  const isShare = typeof value === 'string' && value.endsWith('%')
  return isShare ? (whole * Number.parseFloat(value)) / 100 : undefined
}

const sum = (sizes: readonly number[]) => sizes.reduce((total, size) => total + size, 0)

export const textOf = ({ children, props }: ViewVersion): string =>
  typeof props.text === 'string' ? props.text : children.map(textOf).join('')

const heightOfText = (version: ViewVersion, width: number) => {
  const lines = Math.ceil((textOf(version).length * LETTER_WIDTH) / Math.max(LETTER_WIDTH, width))
  return LINE_HEIGHT * Math.min(lines, Number(version.props.numberOfLines) || lines)
}

/** Places views side by side, and returns the height of the tallest. */
const placeRow = (versions: readonly ViewVersion[], { height, width }: Room, place: Place) => {
  const widths = versions.map(({ props }) => sizeOf(props.width, width))
  const free = width - sum(widths.map((size) => size ?? 0))
  const share = Math.max(0, free) / widths.filter((size) => size === undefined).length
  let x = 0
  const heights = versions.map((version, index) => {
    const room = { height, width: widths[index] ?? share }
    const frame = { height: placeInside(version, room, place), width: room.width, x, y: 0 }
    place(version, frame)
    x += room.width
    return frame.height
  })
  return Math.max(0, ...heights)
}

/** Places views below each other; growing ones share the free height. Returns the total height. */
const placeColumn = (versions: readonly ViewVersion[], { height, width }: Room, place: Place) => {
  const isGrowing = ({ props }: ViewVersion) =>
    height !== undefined && Boolean(props.flex || props.flexGrow)
  const growing = versions.filter(isGrowing)
  const heights = new Map<ViewVersion, number>()
  const fill = (version: ViewVersion, free: number | undefined) => {
    const room = { height: free, width: sizeOf(version.props.width, width) ?? width }
    heights.set(version, placeInside(version, room, place))
  }
  for (const version of versions) if (!isGrowing(version)) fill(version, undefined)
  const share = Math.max(0, (height ?? 0) - sum([...heights.values()])) / growing.length
  for (const version of growing) fill(version, share)

  let y = 0
  for (const version of versions) {
    const frame = {
      height: heights.get(version) ?? 0,
      width: sizeOf(version.props.width, width) ?? width,
      x: 0,
      y,
    }
    place(version, frame)
    y += frame.height
  }
  return y
}

/** Places a view with an absolute position, which fills its parent unless it has a size. */
const placeOver = (version: ViewVersion, whole: Omit<Frame, 'x' | 'y'>, place: Place) => {
  const { props } = version
  const width = sizeOf(props.width, whole.width) ?? whole.width
  const height = placeInside(version, { height: whole.height, width }, place)
  const x = sizeOf(props.left, whole.width) ?? 0
  const y = sizeOf(props.top, whole.height) ?? 0
  place(version, { height, width, x, y })
}

/** Places the children of a view, and returns the view's own height. */
const placeInside = (version: ViewVersion, room: Room, place: Place): number => {
  const { children, props, view } = version
  if (view.name === 'RCTText') return heightOfText(version, room.width)

  const height = sizeOf(props.height, room.height) ?? room.height
  const inner = { height: view.name.endsWith('ScrollView') ? undefined : height, width: room.width }
  const isOver = (child: ViewVersion) => child.props.position === 'absolute'
  const inFlow = children.filter((child) => !isOver(child) && child.props.display !== 'none')
  const placeAll = String(props.flexDirection).startsWith('row') ? placeRow : placeColumn
  const needed = placeAll(inFlow, inner, place)
  const frame = { height: height ?? needed, width: room.width }
  for (const child of children.filter(isOver)) placeOver(child, frame, place)
  return frame.height
}

export const layOut = (screens: readonly ViewVersion[], place: Place) => {
  for (const screen of screens) placeOver(screen, SCREEN, place)
}
