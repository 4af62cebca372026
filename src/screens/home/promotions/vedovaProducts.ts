import { setting } from '@/config/environment/hosts'
import { httpRequest } from '@/platform/network/http'

const selector = setting('BETTING_SELECTOR')

/** Where the betting service chooses a product; "" in a build without the service. */
export const BETTING_CONTENT_ALLOWED_URL = selector && `${selector}/QOR/selector/image`

/** A place in which the service is sure to have a product to test with. */
const TEST_ADDRESS = setting('BETTING_TEST_ADDRESS')

const CHANNELS = ['QOR', 'QORSyndication', 'QORVuzazad']
const SPORTSBOOKS = ['Caesars', 'DraftKings', 'Fanduel']
const WIDGET_TYPES = {
  PredictedScore: 'predictedScore',
  Winprobability: 'winProbability',
  Mainlines: 'mainLines',
}

export interface VedovaProduct {
  readonly productName: string
  readonly widgetType: string
}

const productsOf = (channel: string, sportsbook: string): [string, VedovaProduct][] =>
  Object.entries(WIDGET_TYPES).map(([kind, widgetType]) => [
    `QOR_${channel}_${sportsbook}_${kind}_Native_Pixel_1x1`,
    { productName: `${channel}-${sportsbook}-native`.toLowerCase(), widgetType },
  ])

const NOT_SOLD = [
  'QOR_QOR_DraftKings_Mainlines_Native_Pixel_1x1',
  'QOR_QORVuzazad_DraftKings_Mainlines_Native_Pixel_1x1',
]

/** What the widget is told to show, by the service's name for it. */
export const VEDOVA_PRODUCTS: ReadonlyMap<string, VedovaProduct> = new Map(
  CHANNELS.flatMap((channel) =>
    SPORTSBOOKS.flatMap((sportsbook) => productsOf(channel, sportsbook)),
  ).filter(([code]) => !NOT_SOLD.includes(code)),
)

interface Wanted {
  readonly isStage: boolean
  readonly keyword?: string | undefined
  readonly placement: string
}

/** The product for a place in the app; nothing when the service has none for this user. */
export const fetchVedovaProductName = async ({
  isStage,
  keyword,
  placement,
}: Wanted): Promise<Partial<VedovaProduct>> => {
  if (!BETTING_CONTENT_ALLOWED_URL) return {}
  const query = new URLSearchParams({
    client: 'QOR',
    ...(keyword !== undefined && { keyword }),
    placement,
    ...(isStage && { useip: TEST_ADDRESS }),
  })
  try {
    // The answer lies in the address to which the service redirects.
    const { url } = await httpRequest(`${BETTING_CONTENT_ALLOWED_URL}?${query}`)
    return VEDOVA_PRODUCTS.get(new URL(url).searchParams.get('service') ?? '') ?? {}
  } catch {
    // A place without a product stays empty.
    return {}
  }
}
