// Layout work delays scrolling in browsers. These styles reduce it for long lists.
import { whenDrawn } from '../system/idle'
import { CONTAINMENT } from './pinnedColumn.web'

type Hear = (() => void) | undefined

/** Tells the browser that the row's content doesn't affect the layout of anything else. */
export const listedRow = (height: number): object => ({
  contain: `var(${CONTAINMENT}, strict)`,
  height,
})

/** In a flexbox, the browser would measure all rows again when one is added or removed. */
export const listContent: object = { display: 'block' }

/**
 * The style of a list that only has rows with `listedRow`. When rows are added or removed, the
 * browser doesn't lay out the rest of the page again, if the list's parent has `listContent`.
 */
export const listedRows = (height: number): object => ({ ...listedRow(height), ...listContent })

/** Delays the callback until the rows at the new scroll position have been drawn. */
export const atEndOfList = (hear: Hear): Hear => hear && (() => void whenDrawn().then(hear))
