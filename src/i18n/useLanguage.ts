import { useSyncExternalStore } from 'react'
import { i18nService } from './i18nService'

const follow = (listener: () => void) => i18nService.onNewTexts(listener)
const current = () => i18nService.language()
const hasTitles = () => i18nService.exists({ key: 'titles.article' })

/** Redraws a component when the language changes. */
export const useLanguage = () => useSyncExternalStore(follow, current)

/** Like `useLanguage`, for components with titles of screens. Spanish titles load later. */
export const useTitles = () => {
  useLanguage()
  useSyncExternalStore(follow, hasTitles)
}
