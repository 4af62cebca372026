import { type ComponentRef, useEffect, useRef } from 'react'
import type { View } from 'react-native'
import type { AnimatedNumber } from './pinnedColumn'

/** The closest container that scrolls in this direction. */
const scrollerOf = (element: Element, axis: 'overflowX' | 'overflowY'): Element | null => {
  const parent = element.parentElement
  if (!parent || ['auto', 'scroll'].includes(getComputedStyle(parent)[axis])) return parent
  return scrollerOf(parent, axis)
}

/** The sticky element at the top of a page, if any. */
const toolbarOf = (page: Element) =>
  [...(page.firstElementChild?.children ?? [])].find(
    (child) => getComputedStyle(child).position === 'sticky',
  )

const topOf = (element: Element) => element.getBoundingClientRect().top

/** In points: further than any page scrolls. */
const FAR = 1_000_000

interface Place {
  readonly page: HTMLElement
  readonly table: Element
  /** The row's distance from the top of the table. */
  readonly top: number
  /** The row's distance from the top of the page while it is pinned. */
  readonly pinnedTop: number
}

/**
 * Keeps the row in view and shows its backdrop, with animations that follow the scroll position.
 * Scripts would lag behind the browser's scrolling.
 */
const animate = (row: HTMLElement, backdrop: HTMLElement, { pinnedTop, table, top }: Place) => {
  const timeline = new ViewTimeline({ inset: [CSS.px(pinnedTop), CSS.px(0)], subject: table })
  const during = (distance: number): KeyframeAnimationOptions => ({
    fill: 'both',
    rangeStart: { rangeName: 'exit-crossing', offset: CSS.px(top) },
    rangeEnd: { rangeName: 'exit-crossing', offset: CSS.px(top + distance) },
    timeline,
  })
  const animations = [
    row.animate({ transform: ['translateY(0)', `translateY(${FAR}px)`] }, during(FAR)),
    backdrop.animate({ opacity: [0, 1] }, during(1)),
  ]
  return () => {
    for (const animation of animations) animation.cancel()
  }
}

/** Does the same as `animate` in browsers without `ViewTimeline`. */
const follow = (
  row: HTMLElement,
  backdrop: HTMLElement,
  { page, pinnedTop, table, top }: Place,
) => {
  const move = () => {
    const distance = Math.max(0, topOf(page) + pinnedTop - topOf(table) - top)
    row.style.transform = `translateY(${distance}px)`
    backdrop.style.opacity = String(Math.min(distance, 1))
  }
  move()
  page.addEventListener('scroll', move, { passive: true })
  return () => {
    page.removeEventListener('scroll', move)
    row.style.transform = ''
  }
}

/**
 * Keeps the row in view while the page scrolls down. CSS can't: in a table that scrolls sideways, a
 * sticky row sticks to the table, not to the page.
 */
const pin = (row: HTMLElement, backdrop: HTMLElement) => {
  const table = scrollerOf(row, 'overflowX') ?? row
  const page = scrollerOf(table, 'overflowY')
  if (!(page instanceof HTMLElement)) return
  const toolbar = toolbarOf(page)
  const move = 'ViewTimeline' in window ? animate : follow
  let stop: (() => void) | undefined
  const sizes = new ResizeObserver(() => {
    stop?.()
    const pinnedTop = toolbar?.clientHeight ?? 0
    stop = move(row, backdrop, { page, pinnedTop, table, top: topOf(row) - topOf(table) })
  })
  sizes.observe(toolbar ?? row)
  // Scrolls the page if the row covers a control that gets the keyboard focus.
  const uncover = ({ target }: Event) => {
    if (!(target instanceof Element && target.matches(':focus-visible'))) return
    if (!row.contains(target)) {
      page.scrollTop += Math.min(0, topOf(target) - row.getBoundingClientRect().bottom)
    }
  }
  table.addEventListener('focusin', uncover)
  return () => {
    sizes.disconnect()
    stop?.()
    table.removeEventListener('focusin', uncover)
  }
}

export const usePinnedRow = (_scrollOffset: AnimatedNumber) => {
  const row = useRef<ComponentRef<typeof View>>(null)
  const backdrop = useRef<ComponentRef<typeof View>>(null)
  useEffect(() => {
    if (!(row.current instanceof HTMLElement && backdrop.current instanceof HTMLElement)) return
    return pin(row.current, backdrop.current)
  }, [])
  return { row: { ref: row, style: undefined }, backdrop: { ref: backdrop, style: { opacity: 0 } } }
}
