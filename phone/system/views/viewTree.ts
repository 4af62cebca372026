export type Props = Readonly<Record<string, unknown>>

export interface Frame {
  readonly height: number
  readonly width: number
  /** Relative to the parent. */
  readonly x: number
  readonly y: number
}

export interface View {
  readonly tag: number
  readonly name: string
  /** React's own object for the view, which comes with each of its events. */
  readonly handle: unknown
  /** Undefined until the first layout. */
  frame: Frame | undefined
  parent: View | null
  /** The version that is on the screen. */
  drawn: ViewVersion | null
}

/** React never changes a view that is on the screen: it makes a new version of it. */
export interface ViewVersion {
  readonly view: View
  readonly props: Props
  readonly children: ViewVersion[]
}

const screens = new Map<number, readonly ViewVersion[]>()
const views = new Map<number, View>()

export const drawnViews = () => [...screens.values()].flat()
export const findView = (tag: number) => views.get(tag)

const remove = ({ children, view }: ViewVersion) => {
  view.drawn = null
  views.delete(view.tag)
  for (const child of children) remove(child)
}

const replace = (
  before: readonly ViewVersion[],
  versions: readonly ViewVersion[],
  parent: View | null,
) => {
  const kept = new Set(versions.map(({ view }) => view))
  for (const version of before) if (!kept.has(version.view)) remove(version)
  for (const version of versions) {
    const { children, view } = version
    const last = view.drawn
    if (last === version) continue
    view.drawn = version
    view.parent = parent
    views.set(view.tag, view)
    replace(last?.children ?? [], children, view)
  }
}

/** Replaces everything on a screen with what React has drawn. */
export const draw = (screen: number, versions: readonly ViewVersion[]) => {
  replace(screens.get(screen) ?? [], versions, null)
  screens.set(screen, versions)
}
