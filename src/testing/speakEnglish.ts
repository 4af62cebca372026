import { i18nService } from '@/i18n/i18nService'
import { langResources } from '@/i18n/langResources'

/** Tests pass this to `beforeAll`. Without it, texts from `src/i18n` are empty. */
export const speakEnglish = () =>
  i18nService.initI18n({ lang: 'en', resources: langResources({ configState: undefined }) })
