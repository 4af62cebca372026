import type { ColumnScroll } from './pinnedColumn'

const POSITION = '--column-position'
const LEFT = '--column-left'

/**
 * A column that can stay takes a layer of its own in each row, and all of them are arranged anew
 * whenever the page scrolls down. So columns are kept only once their table has scrolled sideways.
 */
export const besideColumns = (isScrolled: boolean): object =>
  isScrolled ? {} : { [LEFT]: '0px', [POSITION]: 'relative' }

/** The browser itself keeps the column in place: scripts lag behind its scrolling. */
export const pinnedColumn = ({ contentShrink: shrink, offset }: ColumnScroll) => {
  const column: object = {
    left: `var(${LEFT}, ${-offset}px)`,
    paddingRight: shrink,
    position: `var(${POSITION}, sticky)`,
  }
  // What hides its overflow would scroll the content itself; what clips it doesn't.
  const frame: object = { overflow: 'clip', width: `calc(100% + ${shrink}px)` }
  // The margin is the room in which the content can stand still. The frame and the column make up
  // for it, so that the column is as wide as the content.
  const content: object = {
    alignSelf: 'flex-start',
    left: shrink - offset,
    marginRight: -shrink,
    position: 'sticky',
  }
  return { column, frame, content: shrink > 0 && content }
}

const isPinned = (element: Element | null): boolean =>
  element !== null &&
  (getComputedStyle(element).position === 'sticky' || isPinned(element.parentElement))

/** A browser takes the room beneath the column for view, and can't bring back what the column lost. */
export const besideColumn = (width: number) => ({
  onFocus: ({ currentTarget: table, target }: Record<'currentTarget' | 'target', unknown>) => {
    if (!(table instanceof HTMLElement && target instanceof HTMLElement)) return
    if (!target.matches(':focus-visible')) return
    const view = table.getBoundingClientRect()
    const { left, right } = target.getBoundingClientRect()
    if (!isPinned(target)) {
      table.scrollLeft += Math.min(0, left - view.left - width) || Math.max(0, right - view.right)
    } else if (left < view.left) {
      table.scrollLeft = 0
    }
  },
})
