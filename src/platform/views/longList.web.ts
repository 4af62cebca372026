// A browser scrolls, measures and draws with one hand, and a finger feels it when a list asks for much.
import { whenDrawn } from '../system/idle'

type Hear = (() => void) | undefined

/** What is in it can't change the layout around it, nor that of the other rows. */
export const listedRow = (height: number): object => ({ contain: 'strict', height })

/** In a flexible column all rows are measured anew, down to their texts, when one comes or goes. */
export const listContent: object = { display: 'block' }

/** First the place to which the user has scrolled is drawn, then what follows from it happens. */
export const atEndOfList = (hear: Hear): Hear => hear && (() => void whenDrawn().then(hear))
