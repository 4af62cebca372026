import { syncStorage } from '../storage/storage'
import { getAdvertisingId } from './advertisingId'
import { type Note, outboxes } from './measurements'

const VISITOR_KEY = 'qor.analytics.visitor'
const TRACKING_KEY = 'qor.analytics.tracking'
const DIGITS_OF_ID = 38

const newId = () =>
  Array.from({ length: DIGITS_OF_ID }, () => Math.floor(Math.random() * 10)).join('')

/** An id that is created once per device. */
const keptId = (key: string): string => {
  const id = syncStorage.getItem(key) ?? newId()
  syncStorage.setItem(key, id)
  return id
}

const { tell } = outboxes.analytics

// Empty until the service has started.
let visitor = ''
let tracking = ''

const urlVariables = () =>
  visitor ? `adobe_mc=${encodeURIComponent(`TS=${Date.now()}|MCMID=${visitor}`)}` : ''

export const analyticsSdk = {
  start: async (): Promise<void> => {
    visitor = keptId(VISITOR_KEY)
    tracking = keptId(TRACKING_KEY)
  },

  configureWithAppId: (appId: string): void => tell({ event: 'configure', appId }),
  lifecycleStart: (): void => tell({ event: 'start' }),
  lifecyclePause: (): void => tell({ event: 'pause' }),

  trackState: (name: string, details: Note): void => tell({ event: 'view', name, details }),
  trackAction: (name: string, details: Note): void => tell({ event: 'action', name, details }),

  /** Sends data by which visitors are grouped for campaigns. */
  signalWithData: (details: Note): void => tell({ event: 'signal', details }),

  /** Links the visitor to their id at another service, which `kind` names. */
  syncIdentifier: (kind: string, id: string, state: string): void =>
    tell({ event: 'identity', kind, id, state }),

  setAdvertisingIdentifier: (id: string): void => tell({ event: 'advertising', id }),

  /** "" if the device has none or doesn't tell it. */
  getAdvertisingIdentifier: (): Promise<string> =>
    getAdvertisingId().then(
      (known) => known?.advertisingId ?? '',
      () => '',
    ),

  getExperienceCloudId: async (): Promise<string> => visitor,
  getTrackingIdentifier: async (): Promise<string> => tracking,
  getUrlVariables: async (): Promise<string> => urlVariables(),

  /** Adds the visitor's id to a link, so that the league's pages recognise them. */
  async appendVisitorInfoForURL(url: string): Promise<string> {
    const variables = urlVariables()
    if (!variables) return url
    const [page = '', ...anchor] = url.split('#')
    return [`${page}${page.includes('?') ? '&' : '?'}${variables}`, ...anchor].join('#')
  },
}
