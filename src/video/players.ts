// Imported as one file: the web build loads code shared by several such imports before the first
// view.
export { HeroPlayer } from './hero/HeroPlayer'
export { AppPlayer } from './player/AppPlayer'
export { VerticalPlayer } from './vertical/VerticalPlayer'
