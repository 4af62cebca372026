import { observed } from '@/util/observed'
import { isRecord } from '@/util/values'
import { textStorage } from '../storage/storage'
import { CONSENT_CATEGORIES } from './consentCategories'

interface Registration {
  readonly appId: string
  readonly countryCode: string
  readonly domain: string
  readonly language: string
}

type Listener = (categoryId: string, status: number) => void

/** Category id → whether the user agreed to it. */
type Choices = Readonly<Record<string, unknown>>

type View = 'banner' | 'preferences' | null

const CHOICES_KEY = 'qor.consent.choices'

const GIVEN = 1
const NOT_GIVEN = 0

let choices: Choices = {}
let isAsking = false
let listeners: readonly { readonly categoryId: string; readonly listener: Listener }[] = []
const view = observed<View>(null)

const statusIn = (made: Choices, categoryId: string) =>
  made[categoryId] === true ? GIVEN : NOT_GIVEN

const readChoices = async (): Promise<Choices | null> => {
  const stored: unknown = JSON.parse((await textStorage.getItem(CHOICES_KEY)) ?? 'null')
  return isRecord(stored) ? stored : null
}

/** Asks the user what may run and keeps his choices on the device. Silence is no consent. */
export const consentSdk = {
  /** Everybody is asked the same, wherever he is. */
  async start(_app: Registration, showsBanner: boolean): Promise<void> {
    // Choices that can't be read have to be made anew.
    const stored = await readChoices().catch(() => null)
    choices = stored ?? {}
    isAsking = !stored && showsBanner
    if (isAsking) view.set('banner')
  },

  /** For one outside service: 1 when the user agreed to it. */
  async getStatus(serviceId: string): Promise<number> {
    const category = CONSENT_CATEGORIES.find(({ services }) =>
      services.some((service) => service === serviceId),
    )
    return category ? statusIn(choices, category.id) : NOT_GIVEN
  },

  listen(categoryId: string, listener: Listener): void {
    listeners = [...listeners, { categoryId, listener }]
  },

  stopListening(): void {
    listeners = []
  },

  showBanner: (): void => view.set('banner'),
  showPreferenceCenter: (): void => view.set('preferences'),

  // For the host that draws the questions.

  view: view.get,
  hasAgreedTo: (categoryId: string): boolean => statusIn(choices, categoryId) === GIVEN,

  /** Who hasn't decided yet is still asked. */
  close: (): void => view.set(isAsking ? 'banner' : null),

  decide(made: Readonly<Record<string, boolean>>): void {
    const before = choices
    choices = made
    isAsking = false
    view.set(null)
    // What the disk refuses still holds until the app ends.
    textStorage.setItem(CHOICES_KEY, JSON.stringify(made)).catch(() => undefined)
    for (const { categoryId, listener } of listeners) {
      const status = statusIn(made, categoryId)
      if (status !== statusIn(before, categoryId)) listener(categoryId, status)
    }
  },

  subscribe: view.subscribe,
}
