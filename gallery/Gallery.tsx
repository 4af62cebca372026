import { createGallery } from './createGallery'
import { PAGES } from './pages'

/** Every component of the kit in its states. It is built in the app's place, never with it. */
export const App = createGallery(PAGES)
