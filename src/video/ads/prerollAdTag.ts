import { UNIVERSAL_LINKS } from '@/config/constants/links'
import { leagueApi, setting } from '@/config/environment/hosts'
import { DISPLAY_MODE, type DisplayMode } from '../broadcast'
import type { VideoTag } from '../videoItem'
import type { PrerollSettings } from './adConfig'

const adServer = setting('VIDEO_AD_SERVER', leagueApi)

/** The catalogues by which the ad service knows the videos. */
const CATALOGUES = {
  production: setting('AD_CMS_ID', '1000001'),
  staging: setting('AD_CMS_ID_STAGING', '1000002'),
}

type Text = string | null | undefined

export interface PrerollRequest extends PrerollSettings {
  readonly contentUrl?: Text
  readonly displayMode?: DisplayMode | undefined
  readonly mcpID?: Text
  readonly staging?: boolean | undefined
  readonly tags?: readonly VideoTag[] | null | undefined
  readonly videoChannelTitle?: Text
  readonly videoId?: Text
}

/** A pair without a value isn't sent; an empty one is. */
type Pair = readonly [name: string, value: number | string | undefined]

const join = (pairs: readonly Pair[], equals: string, and: string) =>
  pairs
    .filter(([, value]) => value !== undefined)
    .map((pair) => pair.join(equals))
    .join(and)

const clean = (text: Text) =>
  text?.replace(/[^A-Za-z0-9_\- ]/g, '').replaceAll(' ', '_') || undefined

const isLeague = (club: string) => club.toLowerCase().includes('league')

/** Whom the ad is for: a list within the request, whose own signs are written out. */
const targeting = ({ displayMode, tags, ...request }: PrerollRequest) => {
  const usualSlot = displayMode === DISPLAY_MODE.VERTICAL ? 'vertical' : 'video'
  const pairs: Pair[] = [
    ['slot', request.slot || usualSlot],
    ['videoChannelTitle', clean(request.videoChannelTitle)],
    ['videoID', request.videoId || undefined],
    ['tag', tags?.map(({ slug }) => slug).join('%2C') || undefined],
    ['categoryId', clean(request.categoryId)],
    ['partner', request.partner || undefined],
    ['club', request.club || undefined],
    ['tfua', request.tagUserAsUnderTheAgeOfConsent ? 1 : undefined],
    ['country', request.country?.toLowerCase() || undefined],
    ['test', request.test ? 'on' : 'off'],
  ]
  return join(pairs, '%3D', '%26')
}

/** Asks for the ad before a video. The names and their order are the ad service's own. */
export const prerollAdTag = (request: PrerollRequest): string => {
  const { club, displayMode, maxAdDuration, mcpID, staging } = request
  const pairs: Pair[] = [
    ['sz', displayMode === DISPLAY_MODE.VERTICAL ? '360x640' : '640x360'],
    ['iu', request.iu ?? ''],
    ['gdfp_req', 1],
    ['env', 'vp'],
    ['output', 'xml_vast3'],
    ['unviewed_position_start', 1],
    ['url', request.url || UNIVERSAL_LINKS.VIDEOS],
    ['msid', request.msid || undefined],
    ['content_url', request.contentUrl || undefined],
    ['description_url', request.descriptionUrl ?? ''],
    ['pp', 'league_in-app_vod'],
    ['cust_params', targeting(request)],
    ['nofb', 1],
    ['cmsid', CATALOGUES[staging ? 'staging' : 'production']],
    ['vid', mcpID ? `ANV_QOR_${mcpID}` : undefined],
    ['ad_rule', club && !isLeague(club) ? 0 : 1],
    ['an', request.an || undefined],
    ['max_ad_duration', maxAdDuration || undefined],
    ['npa', request.serveNonPersonalizedAds ? 1 : undefined],
  ]
  return `${adServer}/gampad/ads?${join(pairs, '=', '&')}`
}
