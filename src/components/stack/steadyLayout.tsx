import type { Route } from '@react-navigation/native'
import {
  cloneElement,
  createContext,
  isValidElement,
  memo,
  type ReactElement,
  type ReactNode,
  use,
  useState,
} from 'react'
import { objectEqualityCheck } from '@/util/memoize'

interface Screen {
  readonly options: object
  readonly render: () => ReactNode
  readonly route: Route<string>
}

/** Key of a route → its screen. */
type Screens = Readonly<Record<string, Screen>>

const ScreensContext = createContext<Screens>({})

/** Draws the newest version of a screen. While the screen closes, this is the last one. */
const NewestScreen = ({ first }: { readonly first: Screen }) => {
  const [last, keep] = useState(first)
  const screen = use(ScreensContext)[first.route.key] ?? last
  if (screen !== last) keep(screen)
  return screen.render()
}

interface SurroundingsProps {
  /** The navigator's own view, such as a stack of cards. */
  readonly children: ReactNode
  /** Which screen is in view, and the keys of all. */
  readonly order: string
  readonly screens: Screens
}

const areSame = (before: SurroundingsProps, now: SurroundingsProps) =>
  before.order === now.order &&
  Object.entries(now.screens).every(([key, { options, route }]) => {
    const known = before.screens[key]
    return known?.route === route && objectEqualityCheck(known.options, options)
  })

/** What a navigator draws around its screens: cards, headers, the tab bar. */
const Surroundings = memo(({ children, screens }: SurroundingsProps) => {
  if (!isValidElement<{ readonly descriptors: Screens }>(children)) return children
  const descriptors = Object.fromEntries(
    Object.entries(screens).map(([key, screen]) => [
      key,
      { ...screen, render: () => <NewestScreen first={screen} /> },
    ]),
  )
  return cloneElement(children, { descriptors })
}, areSame)

interface LayoutProps {
  readonly children: ReactNode
  readonly descriptors: Screens
  readonly state: { readonly index: number; readonly routes: readonly Route<string>[] }
}

/**
 * A `layout` for navigators. A step inside a screen then draws only this screen, and not also all
 * cards and headers of the navigators around it.
 */
export const steadyLayout = ({ children, descriptors, state }: LayoutProps): ReactElement => (
  <ScreensContext value={descriptors}>
    <Surroundings
      order={[state.index, ...state.routes.map(({ key }) => key)].join()}
      screens={descriptors}
    >
      {children}
    </Surroundings>
  </ScreensContext>
)
