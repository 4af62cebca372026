import { leagueOrigins, leagueSite, setting } from '@/config/environment/hosts'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'

// The sites where users sign in with their TV provider, in production and in staging.
export const tvProviderOrigin = setting('TV_PROVIDER_ORIGIN', new URL(leagueSite).origin)
export const tvProviderStagingOrigin = setting('STAGING_TV_PROVIDER_ORIGIN', leagueOrigins.STAGING)

/** The page after a successful sign-in with a TV provider, without the scheme. */
export const MVPD_SUCCESS_PAGE = `${new URL(tvProviderOrigin).host}/sp/saml/SAMLAssertionConsumer`

/** The link to a provider's sign-in is renewed this often, in ms. */
export const SESSION_TIMEOUT_MS = 300000

/** The address to which a streaming service returns the user. */
const activatedAt = (service: string) => ({
  REDIRECT_URL: `${leagueSite}/activate/done/${service}`,
})

const { tvProviderService: localService } = LOCAL_LEAGUE

/** The services that can give users the right to watch, and the app's keys for them. */
export const AUTH_PROVIDERS = {
  ADOBEPASS: {
    HEADERS: {
      consumerSecret: setting('TV_PROVIDER_CONSUMER_SECRET', localService.consumerSecret),
      publicKey: setting('TV_PROVIDER_PUBLIC_KEY', localService.publicKey),
      requestorId: 'QOR',
      signatureMethod: 'HMAC-SHA1',
      requestUri: '/reggie/v1/QOR/regcode',
      requestUriAuth: '/api/v1/tokens/authn',
    },
    IDENTITY_PROVIDER_GROUP: {
      ABC: 'ABC_MVPD',
      DUZ: 'DUZ_MVPD',
      DIRECTV: 'DTV_MVPD',
      ESPN: 'ESPN_MVPD',
      ESPNDEPORTES: 'ESPNDEPORTES_MVPD',
      FOX: 'FOX_MVPD',
      FOXDEPORTES: 'FOXDEPORTES_MVPD',
      NBC: 'NBC_MVPD',
      QOR_NETWORK: 'QOR_MVPD',
      PEACOCK: 'PEACOCK',
      TELEMUNDO: 'TELEMUNDO_MVPD',
      UNIVERSO: 'UNIVERSO_MVPD',
    },
    get IDENTITY_PROVIDER_GROUP_NAMES() {
      return Object.values(this.IDENTITY_PROVIDER_GROUP)
    },
    NAME: 'ADOBEPASS',
  },
  PARAMOUNT_PLUS: { NAME: 'paramountplus' },
  PEACOCK: { API_PATH: 'peacock', CLIENT_DETAILS: activatedAt('peacock'), NAME: 'peacock' },
  AMAZON: { API_PATH: 'amazon', CLIENT_DETAILS: activatedAt('amazon'), NAME: 'amazon' },
  YOUTUBE: { API_PATH: 'youtube', CLIENT_DETAILS: activatedAt('youtube'), NAME: 'youtube' },
  ESPNPLUS: { NAME: 'espnplus' },
  MVPD: { NAME: 'mvpd' },
  SYNCBAK: {
    API_PATH: `${setting('SYNCBAK_ORIGIN')}/oauth/v1/client`,
    CLIENT_DETAILS: { CLIENT_ID: setting('SYNCBAK_CLIENT_ID'), ...activatedAt('paramountplus') },
    NAME: 'SYNCBAK',
  },
  TICKETMASTER: { NAME: 'TICKETMASTER' },
  IDENTITY_PROVIDER_GROUP: {
    DUZ: 'DUZ_MVPD',
    DUZ_OTT: 'DUZ_OTT',
    FOX: 'FOX_MVPD',
    NBC: 'NBC_MVPD',
    QOR_NETWORK: 'QOR_MVPD',
  },
} as const
