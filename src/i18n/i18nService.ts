import { ENGLISH_CODE } from '@/config/constants/languages'
import type { GroupKey, TextKey } from './TextKey'
import { type EngineSettings, type Resources, TranslationEngine } from './TranslationEngine'

type Values = Readonly<Record<string, string | number>>

interface Texts {
  readonly resources: Resources
  readonly lang: string
}

interface Start extends Texts {
  readonly i18nOptions?: Partial<EngineSettings>
  readonly initComplete?: () => void
}

const UPPERCASE = 'uppercase'

/** The app's texts in the user's language, by dotted keys. */
export class I18nService<Key extends string = string, Group extends string = string> {
  hasBeenInitialized = false

  private readonly i18nEngine = new TranslationEngine()

  /** Placeholders can have a format: `{{team, uppercase}}`. */
  static interpolationFormat(value: unknown, format?: string) {
    const isShouted = format === UPPERCASE && value !== null && value !== undefined
    return isShouted ? String(value).toUpperCase() : value
  }

  /** Provides texts for the time before `initI18n`, which replaces them. */
  speakMeanwhile({ lang, resources }: Texts) {
    if (this.hasBeenInitialized) return
    this.i18nEngine.change({ resources, lng: lang, fallbackLng: ENGLISH_CODE })
  }

  /** The first call sets the texts. Later calls only change the language. */
  async initI18n({ i18nOptions, initComplete, lang, resources }: Start): Promise<void> {
    if (this.hasBeenInitialized) {
      this.i18nEngine.change({ lng: lang })
    } else {
      this.i18nEngine.change({
        resources,
        lng: lang,
        fallbackLng: ENGLISH_CODE,
        format: I18nService.interpolationFormat,
        ...i18nOptions,
      })
      this.hasBeenInitialized = true
    }
    initComplete?.()
  }

  /** Adds groups of texts. Existing groups stay. */
  addTexts(resources: Resources) {
    this.i18nEngine.add(resources)
  }

  /** Returns `defaultValue` if neither the user's language nor English has the text. */
  t(key: Key, values: Values = {}, defaultValue = ''): string {
    const text = this.i18nEngine.find(key, values)
    return typeof text === 'string' ? text : defaultValue
  }

  tArray(key: Group, values?: Values, defaultValue: readonly string[] = []): readonly string[] {
    const texts = this.tObject(key, values, defaultValue)
    return Array.isArray(texts) ? texts : defaultValue
  }

  tObject(key: Group, values: Values = {}, defaultValue: object = []): object {
    const texts = this.i18nEngine.find(key, values)
    return typeof texts === 'object' && texts !== null ? texts : defaultValue
  }

  exists({ key }: { readonly key: Key | Group; readonly options?: Values }): boolean {
    return this.i18nEngine.find(key) !== undefined
  }

  language(): string {
    return this.i18nEngine.language
  }

  /** Calls back when the language changes or texts are added. Returns a function to stop this. */
  onNewTexts(listener: () => void) {
    return this.i18nEngine.onNewTexts(listener)
  }
}

export const i18nService = new I18nService<TextKey, GroupKey>()
