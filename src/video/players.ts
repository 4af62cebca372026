// The players load on demand, all through this file. With an import for each, the web build would
// already load their shared code when the app starts.
export { ReturnToTelevision } from './cast/ReturnToTelevision'
export { HeroPlayer } from './hero/HeroPlayer'
export { AppPlayer } from './player/AppPlayer'
export { VerticalPlayer } from './vertical/VerticalPlayer'
