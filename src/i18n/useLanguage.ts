import { useSyncExternalStore } from 'react'
import { i18nService } from './i18nService'

const follow = (listener: () => void) => i18nService.onNewTexts(listener)
const current = () => i18nService.language()
const hasTitles = () => i18nService.exists({ key: 'titles.article' })

/** Redraws a component when the language changes. */
export const useLanguage = () => useSyncExternalStore(follow, current)

/** Like `useLanguage`, but also redraws once the Spanish titles of screens have loaded. */
export const useTitles = () => {
  useLanguage()
  useSyncExternalStore(follow, hasTitles)
}
