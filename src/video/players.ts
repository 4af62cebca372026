// Read in one piece: what two pieces share, the browser reads before the first view.
export { HeroPlayer } from './hero/HeroPlayer'
export { AppPlayer } from './player/AppPlayer'
export { VerticalPlayer } from './vertical/VerticalPlayer'
