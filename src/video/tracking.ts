import { Analytics } from '@/config/analytics/Analytics'
import { isLeagueSiteDev } from '@/config/urls'

/** In whose books the films of sites are kept. */
const HB_REPORT_SUITE = { DEV: 'qordev', PRD: 'dovidi' } as const

export const getHBReportSuite = (): string =>
  isLeagueSiteDev() ? HB_REPORT_SUITE.DEV : HB_REPORT_SUITE.PRD

interface VideoAction {
  readonly castingClient?: string | undefined
  readonly errorMessage?: string | undefined
  readonly linkModule?: string | undefined
  readonly linkName: string
  readonly linkType: string
  readonly mcpID: string | null | undefined
}

/** Reports what a viewer has done with a video, or what has gone wrong with it. */
export const trackAdobeAction = ({
  castingClient,
  errorMessage,
  linkModule = 'Video Player Actions',
  linkName,
  linkType,
  mcpID,
}: VideoAction) =>
  Analytics.shared.trackAction({
    extraProperties: {
      ...(castingClient && { castingClient }),
      ...(errorMessage && { errorMessage }),
      videoID: mcpID,
    },
    linkModule,
    linkName,
    linkType,
  })

/** Reports how far a player has come. */
export const trackEvent = (event: string) => Analytics.shared.logEvent('VIDEO_EVENT', { event })
