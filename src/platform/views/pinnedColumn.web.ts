import type { ColumnScroll } from './pinnedColumn'

const POSITION = '--column-position'
const LEFT = '--column-left'
/** How far the browser lays out the table's rows independently of each other. */
export const CONTAINMENT = '--row-containment'

/**
 * Sticky columns slow down vertical scrolling, since the browser makes a layer for each row. So
 * columns are only sticky after the table has scrolled sideways. With `strict` containment, Firefox
 * would then leave them out of view in rows that are redrawn.
 */
export const besideColumns = (isScrolled: boolean): object =>
  isScrolled ? { [CONTAINMENT]: 'content' } : { [LEFT]: '0px', [POSITION]: 'relative' }

/**
 * Keeps a column visible with CSS `position: sticky`, since scripts lag behind the browser's
 * scrolling.
 */
export const pinnedColumn = ({ contentShrink: shrink, offset }: ColumnScroll) => {
  const column: object = {
    left: `var(${LEFT}, ${-offset}px)`,
    paddingRight: shrink,
    position: `var(${POSITION}, sticky)`,
  }
  // With `overflow: hidden`, the content would be sticky in the frame instead of the table.
  const frame: object = { overflow: 'clip', width: `calc(100% + ${shrink}px)` }
  // The margin gives the content room to stay in place. The frame's width and the column's padding
  // compensate for it.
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

/**
 * Scrolls a control that gets the keyboard focus into view. Browsers would leave it below the
 * pinned column, or in the part of that column that is out of view.
 */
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
