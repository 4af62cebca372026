import { setting } from '@/config/environment/hosts'
import { httpRequest } from '@/platform/network/http'

const selector = setting('BETTING_SELECTOR')

/** Address at which the betting service chooses a product; "" in builds without the service. */
export const BETTING_CONTENT_ALLOWED_URL = selector && `${selector}/QOR/selector/image`

/** An IP address for which the service always has a product. Not used in production. */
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

/** The service's code for a product → settings of the widget. */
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

/** The product for a place in the app; `{}` if the service has none for this user. */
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
    // The service answers with a redirect, whose address names the product.
    const { url } = await httpRequest(`${BETTING_CONTENT_ALLOWED_URL}?${query}`)
    return VEDOVA_PRODUCTS.get(new URL(url).searchParams.get('service') ?? '') ?? {}
  } catch {
    // Without an answer, the place stays empty.
    return {}
  }
}
