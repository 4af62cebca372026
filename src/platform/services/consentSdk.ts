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

/** Asks for the user's consent and stores the choices on the device. No answer means no consent. */
export const consentSdk = {
  /** Asks the same in every country. */
  async start(_app: Registration, showsBanner: boolean): Promise<void> {
    // If the stored choices can't be read, the user is asked again.
    const stored = await readChoices().catch(() => null)
    choices = stored ?? {}
    isAsking = !stored && showsBanner
    if (isAsking) view.set('banner')
  },

  /** 1 if the user has agreed to this service. */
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

  // All members below are for `ConsentHost`.

  view: view.get,
  hasAgreedTo: (categoryId: string): boolean => statusIn(choices, categoryId) === GIVEN,

  /** Shows the banner again if the user hasn't decided yet. */
  close: (): void => view.set(isAsking ? 'banner' : null),

  decide(made: Readonly<Record<string, boolean>>): void {
    const before = choices
    choices = made
    isAsking = false
    view.set(null)
    // If storing fails, the choices apply until the app closes.
    textStorage.setItem(CHOICES_KEY, JSON.stringify(made)).catch(() => undefined)
    for (const { categoryId, listener } of listeners) {
      const status = statusIn(made, categoryId)
      if (status !== statusIn(before, categoryId)) listener(categoryId, status)
    }
  },

  subscribe: view.subscribe,
}
