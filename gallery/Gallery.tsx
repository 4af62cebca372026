import { createGallery } from './createGallery'
import { PAGES } from './pages'

/** Shows the UI kit's components in all their states. The gallery is an app of its own. */
export const App = createGallery(PAGES)
