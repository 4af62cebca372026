// The parts of home that load after the league cards, in one file.
export { HomeOverlay } from './HomeOverlay'
export { HomeStory } from './HomeStory'
export { loadPlayoffs, loadStories } from './laterLoads'
export { MoreSections } from './MoreSections'
