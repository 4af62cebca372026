// What home shows and does once the league cards stand, read in one piece.
export { HomeOverlay } from './HomeOverlay'
export { HomeStory } from './HomeStory'
export { loadPlayoffs, loadStories } from './laterLoads'
export { MoreSections } from './MoreSections'
