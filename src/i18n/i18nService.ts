import { createInstance, type InitOptions, type Resource } from 'i18next'
import { ENGLISH_CODE } from '@/config/constants/languages'
import type { GroupKey, TextKey } from './TextKey'

type Values = Readonly<Record<string, string | number>>

interface Start {
  readonly resources: Resource
  readonly lang: string
  readonly i18nOptions?: InitOptions
  readonly initComplete?: () => void
}

const UPPERCASE = 'uppercase'
const TEXTS = 'translation'

/** The texts of the app in the user's language, by the dotted keys of the text tables. */
export class I18nService<Key extends string = string, Group extends string = string> {
  hasBeenInitialized = false

  private readonly i18nEngine = createInstance().use({
    type: 'formatter',
    init: () => undefined,
    add: () => undefined,
    addCached: () => undefined,
    format: I18nService.interpolationFormat,
  })

  constructor() {
    this.i18nEngine.on('initialized', () => {
      this.hasBeenInitialized = true
    })
  }

  /** A placeholder may name a format: `{{team, uppercase}}`. */
  static interpolationFormat(value: unknown, format?: string) {
    const isShouted = format === UPPERCASE && value !== null && value !== undefined
    return isShouted ? String(value).toUpperCase() : value
  }

  /** The first call brings the texts; every later one only changes the language. */
  async initI18n({ i18nOptions, initComplete, lang, resources }: Start): Promise<void> {
    if (!this.hasBeenInitialized) {
      await this.i18nEngine.init({
        resources,
        lng: lang,
        fallbackLng: ENGLISH_CODE,
        debug: false,
        nsSeparator: false,
        interpolation: { escapeValue: false },
        ...i18nOptions,
      })
    } else if (this.language() !== lang) {
      await this.i18nEngine.changeLanguage(lang)
    }
    initComplete?.()
  }

  /** Brings further groups of texts; those that are here already stay as they are. */
  addTexts(resources: Resource) {
    for (const [lang, { [TEXTS]: added }] of Object.entries(resources)) {
      const present: object | undefined = this.i18nEngine.getResourceBundle(lang, TEXTS)
      this.i18nEngine.addResourceBundle(lang, TEXTS, { ...Object(added), ...present })
    }
  }

  /** "" when no language has the text and there is no default. */
  t(key: Key, values: Values = {}, defaultValue = ''): string {
    return this.i18nEngine.t(key, { defaultValue, nest: false, replace: values })
  }

  /** A list of texts. */
  tArray(key: Group, values?: Values, defaultValue: readonly string[] = []): readonly string[] {
    const texts = this.tObject(key, values, defaultValue)
    return Array.isArray(texts) ? texts : defaultValue
  }

  /** A record or list that holds texts at any depth. */
  tObject(key: Group, values: Values = {}, defaultValue: object = []): object {
    return this.exists({ key })
      ? this.i18nEngine.t(key, { nest: false, replace: values, returnObjects: true })
      : defaultValue
  }

  exists({ key, options }: { readonly key: Key | Group; readonly options?: Values }): boolean {
    return this.i18nEngine.exists(key, options)
  }

  language(): string {
    return this.i18nEngine.language
  }

  /** Tells of every change of language, once the new texts are there; returns the way to stop. */
  onLanguageChange(listener: () => void) {
    this.i18nEngine.on('languageChanged', listener)
    return () => this.i18nEngine.off('languageChanged', listener)
  }
}

export const i18nService = new I18nService<TextKey, GroupKey>()
