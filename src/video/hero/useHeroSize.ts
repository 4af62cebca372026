/*
 * Redraws a component whenever the size held by `heroes` changes.
 */
import { useSyncExternalStore } from 'react'
import { heroes } from './heroes'

export const useHeroSize = () => useSyncExternalStore(heroes.subscribe, heroes.getSize)
