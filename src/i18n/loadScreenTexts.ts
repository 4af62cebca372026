import { i18nService } from './i18nService'

let areHere = false

/** Brings the texts that the first view does without. A screen that is read on demand needs them. */
export const loadScreenTexts = async () => {
  if (areHere || !i18nService.language()) return
  const { langResources } = await import('./langResources')
  i18nService.addTexts(langResources({ configState: undefined }))
  areHere = true
}
