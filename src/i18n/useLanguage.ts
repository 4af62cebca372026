import { useSyncExternalStore } from 'react'
import { i18nService } from './i18nService'

const follow = (listener: () => void) => i18nService.onLanguageChange(listener)
const current = () => i18nService.language()

/** Draws a component anew when the language changes, so that it reads its texts again. */
export const useLanguage = () => useSyncExternalStore(follow, current)
