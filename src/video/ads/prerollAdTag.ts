/*
 * Builds the address of a video's ad request from one `PrerollRequest`. The device picks one of
 * two parameter lists, and both take their place, size, output format and catalogue from the same
 * small helpers. The custom parameters are a list within that list: `targeting` joins them with
 * encoded signs before `joinPairs` joins the outer ones with plain signs. No state is kept between
 * calls, but `Date.now()` can make two addresses for the same request differ.
 */
import { UNIVERSAL_LINKS } from '@/config/constants/links'
import { leagueApi, setting } from '@/config/environment/hosts'
import { DISPLAY_MODE } from '../broadcast'
import { joinPairs, type Pair } from './adPairs'
import { deviceIds } from './deviceIds'
import { deviceOf, type PrerollRequest } from './prerollRequest'
import { closing, targeting } from './targeting'

const adServer = setting('VIDEO_AD_SERVER', leagueApi)

/** Video catalogues at the ad service. */
const CATALOGUES = {
  production: setting('AD_CMS_ID', '1000001'),
  staging: setting('AD_CMS_ID_STAGING', '1000002'),
}

const isLeague = (club: string) => club.toLowerCase().includes('league')

const placeOf = ({ club, isTelevision }: PrerollRequest) => {
  if (!isTelevision) return 'league_in-app_vod'
  return club === 'league' ? 'league_ctv_vod' : 'club_ctv_vod'
}

const sizeOf = ({ displayMode }: PrerollRequest) =>
  displayMode === DISPLAY_MODE.VERTICAL ? '360x640' : '640x360'

const outputOf = ({ enableServersidePreroll }: PrerollRequest) =>
  enableServersidePreroll ? 'xml_vmap1' : 'xml_vast3'

/** Identifies the video to the ad service, and the rules for its ads. */
const ofVideo = (request: PrerollRequest): readonly Pair[] => {
  const { club, enableServersidePreroll, mcpID, staging } = request
  // A club's video gets `ad_rule` 0 unless the ads are put in on the server: "harbour" gives 0,
  // while "League", an empty club or `enableServersidePreroll` gives 1.
  const hasOwnRules = !enableServersidePreroll && club && !isLeague(club)
  return [
    ['cmsid', CATALOGUES[staging ? 'staging' : 'production']],
    ['vid', mcpID ? `ANV_QOR_${mcpID}` : undefined],
    ['ad_rule', hasOwnRules ? 0 : 1],
  ]
}

/**
 * An empty `url` falls back to the general video page too, not just a missing one.
 */
const pageOf = ({ url }: PrerollRequest) => url || UNIVERSAL_LINKS.VIDEOS

/**
 * Serves whatever is not an Android television, including Apple TVs and requests that name no
 * device. The position of each pair matters, so `ofVideo` and `deviceIds` are spread in at fixed
 * places.
 */
const forPhone = (request: PrerollRequest): readonly Pair[] => {
  const { enableServersidePreroll, isTelevision, maxAdDuration } = request
  return [
    ['sz', sizeOf(request)],
    ['iu', request.iu ?? ''],
    ['gdfp_req', 1],
    ['env', 'vp'],
    ['output', outputOf(request)],
    ['unviewed_position_start', 1],
    ['url', pageOf(request)],
    ['msid', request.msid || undefined],
    ['content_url', request.contentUrl || undefined],
    ['description_url', request.descriptionUrl ?? ''],
    ['pp', placeOf(request)],
    ['correlator', enableServersidePreroll ? Date.now() : undefined],
    ['cust_params', targeting(request, closing(request))],
    ['scor', enableServersidePreroll ? '3100391651873749' : undefined],
    ['nofb', enableServersidePreroll || !isTelevision ? 1 : undefined],
    ...ofVideo(request),
    ['an', request.an || undefined],
    ['max_ad_duration', maxAdDuration || undefined],
    ['npa', request.serveNonPersonalizedAds ? 1 : undefined],
    ...deviceIds(request),
  ]
}

const forAndroidTv = (request: PrerollRequest): readonly Pair[] => {
  const { isTelevision, msid } = request
  // On Android televisions these pairs stand in for `closing`, so `country` and `tfua` are not
  // sent, and `test` comes from the detailed part of `targeting`.
  const app: readonly Pair[] = [
    ['appBundleId', msid ?? ''],
    ['appId', msid ?? ''],
    ['appName', 'QOR'],
  ]
  return [
    ['iu', request.iu ?? ''],
    ['pp', placeOf(request)],
    ['sz', sizeOf(request)],
    ['ciu_szs', request.ciuSzs || undefined],
    ['impl', 's'],
    ['gdfp_req', 1],
    ['env', 'vp'],
    ['output', outputOf(request)],
    ['unviewed_position_start', 1],
    ['cust_params', targeting(request, isTelevision ? app : [])],
    ['url', encodeURIComponent(pageOf(request))],
    ['description_url', encodeURIComponent(request.descriptionUrl ?? '')],
    ['correlator', Date.now()],
    ...ofVideo(request),
    ['an', request.an || undefined],
  ]
}

/** The address that returns a video's ads. The ad service prescribes the parameters' order. */
export const prerollAdTag = (request: PrerollRequest): string => {
  // `deviceOf` lowercases the name, so "AndroidTV" matches as well.
  const form = deviceOf(request) === 'androidtv' ? forAndroidTv : forPhone
  return `${adServer}/gampad/ads?${joinPairs(form(request), '=', '&')}`
}
