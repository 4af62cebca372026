import { i18nService } from './i18nService'

let areHere = false

/** Loads the texts that the first view doesn't need. */
export const loadScreenTexts = async () => {
  if (areHere || !i18nService.language()) return
  const { langResources } = await import('./langResources')
  i18nService.addTexts(langResources({ configState: undefined }))
  areHere = true
}
