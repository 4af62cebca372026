// The parts of home whose code isn't needed for the league cards. It loads later, all together.
export { HomeOverlay } from './HomeOverlay'
export { HomeStory } from './HomeStory'
export { JoiningNews } from './JoiningNews'
export { loadPlayoffs, loadStories } from './laterLoads'
export { MoreSections } from './MoreSections'
