import { valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'

export type Values = Readonly<Record<string, unknown>>
type Format = (value: unknown, format?: string) => unknown

/** Language code → a tree of texts. */
export type Resources = Readonly<Record<string, { readonly translation: object }>>

export interface EngineSettings {
  readonly resources: Resources
  readonly lng: string
  /** The language for texts that `lng` lacks. */
  readonly fallbackLng: string
  /** Applies a placeholder's format, as in `{{team, uppercase}}`. */
  readonly format: Format
}

const PLACEHOLDER = /\{\{\s*([^{},\s]+)\s*(?:,\s*([^{}\s]+)\s*)?\}\}/g

/** Finds texts by dotted keys and fills in their placeholders. */
export class TranslationEngine {
  private settings: EngineSettings = {
    resources: {},
    lng: '',
    fallbackLng: '',
    format: (value) => value,
  }

  private added: readonly Resources[] = []

  private readonly listeners = new Set<() => void>()

  get language() {
    return this.settings.lng
  }

  change(settings: Partial<EngineSettings>) {
    const { language } = this
    this.settings = { ...this.settings, ...settings }
    if (language !== this.language) this.tell()
  }

  /** Adds groups of texts. If `settings.resources` has the same group, that one is used. */
  add(resources: Resources) {
    this.added = [...this.added, resources]
    this.tell()
  }

  /** A text, or a list or record of texts; `undefined` if `lng` and `fallbackLng` lack it. */
  find(key: string, values: Values = {}): unknown {
    const { fallbackLng, lng } = this.settings
    const [group = '', ...path] = key.split('.')
    for (const code of [lng, fallbackLng]) {
      const text = path.reduce(memberOf, this.groupOf(code, group))
      if (text !== undefined && text !== null) return this.fill(text, values)
    }
    return undefined
  }

  onNewTexts(listener: () => void) {
    this.listeners.add(listener)
    return () => {
      this.listeners.delete(listener)
    }
  }

  private tell() {
    for (const listener of this.listeners) listener()
  }

  private groupOf(code: string, group: string): unknown {
    const sources = [this.settings.resources, ...this.added]
    const source = sources.find((one) => memberOf(one[code]?.translation, group) !== undefined)
    return source && memberOf(source[code]?.translation, group)
  }

  private fill(found: unknown, values: Values): unknown {
    if (typeof found === 'string') {
      return found.replace(PLACEHOLDER, (_, name: string, format?: string) =>
        String((format ? this.settings.format(values[name], format) : values[name]) ?? ''),
      )
    }
    if (Array.isArray(found)) return found.map((one) => this.fill(one, values))
    if (!isRecord(found)) return found
    return Object.fromEntries(
      Object.entries(found).map(([name, one]) => [name, this.fill(one, values)]),
    )
  }
}

/** Also finds members of lists, by their index. */
const memberOf = (texts: unknown, name: string): unknown =>
  Array.isArray(texts) ? texts[Number(name)] : valueAt(texts, name)
