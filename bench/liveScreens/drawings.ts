import type { BrowserContext, Page } from 'playwright-core'

/** React's internal object for an element or component. `alternate` is the previous version. */
interface Fiber {
  readonly alternate: Fiber | null
  readonly child: Fiber | null
  readonly sibling: Fiber | null
  readonly memoizedProps: { readonly children?: unknown } | null
  /** The DOM node of an element. */
  readonly stateNode: unknown
}

declare global {
  interface Window {
    drawnTexts: Element[]
    drawnAvatars: Element[]
  }
}

/** Records each text and avatar that React draws, through the interface of its developer tools. */
const watch = () => {
  window.drawnTexts = []
  window.drawnAvatars = []
  const onCommitFiberRoot = (_renderer: number, root: { readonly current: Fiber }) => {
    const fibers = [root.current]
    for (let fiber = fibers.pop(); fiber; fiber = fibers.pop()) {
      const { alternate, child, memoizedProps, stateNode } = fiber
      if (memoizedProps !== alternate?.memoizedProps && stateNode instanceof Element) {
        if (typeof memoizedProps?.children === 'string') window.drawnTexts.push(stateNode)
        if (stateNode.matches('[data-testid="avatar"]')) window.drawnAvatars.push(stateNode)
      }
      if (child === alternate?.child) continue
      for (let each = child; each; each = each.sibling) fibers.push(each)
    }
  }
  const ignore = () => undefined
  Object.assign(window, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      inject: () => 1,
      onCommitFiberRoot,
      onCommitFiberUnmount: ignore,
      onPostCommitFiberRoot: ignore,
      supportsFiber: true,
    },
  })
}

/** Call this before the app starts. */
export const watchDrawings = async (profile: BrowserContext) => {
  // The compiled functions call `__name`, which the page doesn't have.
  await profile.addInitScript({ content: 'globalThis.__name = (named) => named' })
  await profile.addInitScript(watch)
}

/** Sorts the drawn texts into players' rows, matchups' totals and others. */
const sort = () => {
  const figure = '[data-testid="wholePoints"], [data-testid="noPointsText"]'
  const matchups = [...document.querySelectorAll('[aria-label="Versus"]')].map((versus) =>
    versus.closest(`:has(${figure})`),
  )
  const rows = new Map<Element, string[]>()
  const totals = new Set<Element>()
  const others: string[] = []
  for (const text of window.drawnTexts.filter(({ isConnected }) => isConnected)) {
    const written = text.textContent ?? ''
    const matchup = matchups.find((one) => one?.contains(text))
    const figures = text.closest(`:has(${figure})`)?.querySelectorAll(figure) ?? []
    const [points] = figures
    if (matchup) totals.add(matchup)
    else if (points && figures.length === 1)
      rows.set(points, [written, ...(rows.get(points) ?? [])])
    else others.push(written)
  }
  return {
    others,
    rows: [...rows.values()].map((texts) => texts.join(' ')),
    totals: totals.size,
  }
}

/** Returns what is drawn during `act`: players' rows, other texts, and the number of totals. */
export const drawingsOf = async (page: Page, act: () => Promise<void>) => {
  await page.evaluate(() => {
    window.drawnTexts = []
  })
  await act()
  return page.evaluate(sort)
}

/** Counts the avatars that are drawn during `act`. */
export const avatarsDrawnBy = async (page: Page, act: () => Promise<void>) => {
  await page.evaluate(() => {
    window.drawnAvatars = []
  })
  await act()
  return page.evaluate(() => window.drawnAvatars.length)
}
