// What home shows and does once the league cards stand, read in one piece.
export { ContentCard } from '@/components/contentCards/ContentCard'
export { HomeVideo } from './HomeVideo'
export { loadContentData, loadTheRest } from './laterLoads'
export { MoreSections } from './MoreSections'
