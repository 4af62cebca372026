/*
 * Gathers what is known about a video, its page and its viewer into one flat object for the
 * measuring services. `prepHeartbeat` first waits a limited time for the viewer's data, then
 * merges plain fields with those from the helpers, which are spread last and so win over earlier
 * keys. Details come from the program now on air, the video and the page's `analytics`, with an
 * order of preference that differs by field. Empty text and undefined aren't interchangeable here,
 * since later code can treat an empty text as a value that is present.
 */
import { HostNetworkEnum } from '@/api/gateway/live/streamConstants'
import type { AuthToken } from '@/auth/authToken'
import type { Mvpd } from '@/auth/userRecords'
import { Analytics } from '@/config/analytics/Analytics'
import { adobeMarketingCloudOrgId } from '@/config/environment/constants'
import { leagueSiteDomain } from '@/config/environment/hosts'
import { isTablet } from '@/platform/system/device'
import { textOrEmpty, textsOrNone } from '@/util/conversions'
import { timeout } from '@/util/coordination'
import { recordAt } from '@/util/shapeRecord'
import { DISPLAY_MODE, STREAM_TYPE } from '../broadcast'
import type { ProgramMetadata } from '../engines/engine'
import type { Program } from '../player/programs'
import type { ResolvedVideo } from '../videoItem'
import type { VideoAnalytics } from './videoAnalytics'

/**
 * Only the video and its index are required; `prepHeartbeat` has a fallback for everything else.
 */
interface Playing {
  readonly analytics?: VideoAnalytics | undefined
  readonly audio?: boolean | undefined
  readonly authToken?: AuthToken | undefined
  /** The video started without a tap. */
  readonly autoPlayAnalytics?: boolean | undefined
  readonly currentMetadata?: ProgramMetadata | undefined
  readonly currentVideo: ResolvedVideo
  /**
   * Counts from 0, while the reported `contentPosition` counts from 1.
   */
  readonly currentVideoIndex: number
  readonly isCasting?: boolean | undefined
  readonly live?: boolean | undefined
  readonly pinned?: boolean | undefined
  readonly programBoundaryEvent?: Program | undefined
  readonly userStateMvpd?: Mvpd | null | undefined
}

/** In ms. Right after the user's consent, the viewer's data can take this long. */
const PATIENCE = 5000
/** In ms. A television starts the video only after this wait, so it is short. */
const RECEIVER_PATIENCE = 50

/**
 * Passed on under the same name; `visitorMID` is handled apart, because it is reported as `mid`.
 */
const VISITOR = ['favoritePlayers', 'gigyaFavoriteTeam', 'hashedEmail'] as const

/**
 * Never holds up the video for longer than `patience`, and doesn't fail: if the data is late or
 * can't be had, the fields are undefined and the video is measured without them.
 */
const getVisitor = async (patience: number) => {
  const known = await timeout(Analytics.shared.baseProperties, patience).catch(() => undefined)
  const told = VISITOR.map((name) => [name, known?.[name] || undefined])
  return { mid: known?.visitorMID || undefined, ...Object.fromEntries(told) }
}

const isLeagueNetwork = ({ hostNetwork, networks }: ResolvedVideo) =>
  hostNetwork === HostNetworkEnum.QORN ||
  hostNetwork === HostNetworkEnum.QORDC1 ||
  networks?.[0] === 'QRON'

/** The show that a live stream is counted under. */
const getShow = ({ analytics, currentVideo, live, programBoundaryEvent }: Playing) => {
  // Videos on demand get no show fields from here.
  if (!live) return {}
  // On other networks the stream itself is the show, and only a `tivora` video takes a name from
  // `analytics`. On the league's own channels the programs change within one stream, so the
  // current program goes first: with the episode 'week-7' in the stream 'stream', `show_id` is
  // 'week-7'.
  if (!isLeagueNetwork(currentVideo)) {
    return { show_name: (currentVideo.tivora && analytics?.showName) || undefined }
  }
  return {
    show_id: programBoundaryEvent?.episodeId || currentVideo.mcpID || '',
    show_name: programBoundaryEvent?.streamTitle || currentVideo.episodeTitle || '',
  }
}

/**
 * The order of the checks matters: a `tivora` video is named by the page even if it has ids. A
 * video with neither `externalId` nor `mcpID` is the only one that reports its own `id` as
 * `pavixContentID`. For the others, the name of the running program goes before that of the page
 * and the video's own titles.
 */
const getName = ({ analytics, currentVideo }: Playing, programName: string) => {
  const { episodeTitle, externalId, id, mcpID, title, tivora, url } = currentVideo
  if (tivora) return { friendlyName: analytics?.friendlyName, pavixContentID: '' }
  if (!externalId && !mcpID) return { friendlyName: title || url, pavixContentID: id }
  const friendlyName = programName || analytics?.friendlyName || episodeTitle || title || url
  return { friendlyName, pavixContentID: '' }
}

/**
 * The id of the provider goes before its name, and both go before what the page says. Spaces
 * become underscores, so 'Cable One' is sent as 'Cable_One'. Only the exact text 'na' is taken for
 * no provider.
 */
const getProvider = ({ analytics, userStateMvpd }: Playing) => {
  const { msoId, name } = userStateMvpd?.authentication ?? {}
  const provider = msoId || name || analytics?.mvpdProvider || ''
  return provider === 'na' ? '' : provider.replaceAll(' ', '_')
}

/**
 * The program's values go before the video's, since a program can have its own channel or
 * category. For a live stream the `contentLocation` from here replaces the video's, because
 * `prepHeartbeat` spreads this later; the empty object for other videos leaves it alone.
 */
const getLiveFields = (playing: Playing, networks: unknown) => {
  const { currentVideo, live, programBoundaryEvent: program } = playing
  if (!live) return {}
  return {
    broadcastAiringType: program?.broadcastAiringType || currentVideo.broadcastAiringType || '',
    callsign: program?.callSign || currentVideo.callSign || undefined,
    contentLocation: STREAM_TYPE.LIVE,
    gameCategory: program?.gameCategory || currentVideo.gameCategory || '',
    networks: textsOrNone(networks).join(',') || textOrEmpty(networks) || undefined,
    showType: program?.contentType || currentVideo.contentType || '',
  }
}

const isDigitalChannel = (programId: string) => programId.includes('QOR Digital Channel')

/**
 * The channel's id is checked first, because the metadata of a digital channel can say 'VOD'
 * although it counts as live. Otherwise a type in the metadata wins, and `live` decides only if
 * there is none.
 */
const getStreamType = ({ live }: Playing, programId: string, streamType: string) => {
  if (isDigitalChannel(programId)) return STREAM_TYPE.LIVE
  return streamType || (live ? STREAM_TYPE.LIVE : STREAM_TYPE.VOD)
}

/** Copied from `analytics` as they are. */
const HOST_FIELDS = [
  'aid',
  'networkName',
  'omnitureTrackingServer',
  'omnitureTrackingServerSecure',
  'reportSuite',
  'siteName',
  'useDerivedMetadata',
  'version',
  'videoLoc',
] as const

/** The details of a video that the measuring services get; booleans are sent as text. */
export const prepHeartbeat = async (playing: Playing) => {
  const { analytics = {}, authToken, currentVideo, userStateMvpd } = playing
  // Fields of the current program, from metadata in the stream. `told` reads them as text, and an
  // empty one lets the next source take over.
  const program = recordAt(playing.currentMetadata, 'event', 'derived_metadata')
  const told = (name: string) => textOrEmpty(program[name])
  const { ids, playIds, tags, tivora, videoSource } = currentVideo
  const { pageDetail = '', siteName = '', siteSection = '' } = analytics
  const playId = analytics.playId || currentVideo.playId
  // Empty parts keep their place, so that the position of a part tells its meaning: 'app', 'home',
  // '' and 'landing' give 'app:home::landing'.
  const page = [siteName, siteSection, analytics.siteSubsection ?? '', pageDetail]
  // The position uses `||`, so a `contentPosition` of 0 also gives way to the index plus 1. The
  // name, live and show fields have to stay at the end, where they override what comes before.
  return {
    ...(await getVisitor(playing.isCasting ? RECEIVER_PATIENCE : PATIENCE)),
    ...Object.fromEntries(HOST_FIELDS.map((name) => [name, analytics[name] || undefined])),
    autoPlay: String(Boolean(playing.autoPlayAnalytics)),
    connectionType: currentVideo.connectionType ?? '',
    contentLocation: currentVideo.contentLocation || undefined,
    contentPosition: String(currentVideo.contentPosition || playing.currentVideoIndex + 1),
    dma: authToken?.dmaCode ?? '',
    dmaTeams: authToken?.hmaTeams?.join(',') || undefined,
    game_id: told('gameid') || ids?.gameId || analytics.gameId || undefined,
    gigyaUID: currentVideo.gigyaUID || undefined,
    identityProvider: getProvider(playing),
    isAudio: String(Boolean(playing.audio)),
    isPersistent: String(Boolean(playing.pinned)),
    isVertical: String(analytics.displayMode === DISPLAY_MODE.VERTICAL),
    mcpID: currentVideo.mcpPlaybackId || currentVideo.mcpID || undefined,
    mvpdId: userStateMvpd?.authentication?.authorizationProviderUserId ?? '',
    network: told('hostNetwork') || undefined,
    optimizedFor: analytics.optimizedFor || (isTablet() ? 'tablet app' : 'mobile app'),
    playId: String(playId || ids?.playId || playIds?.[0] || '') || undefined,
    publisher: adobeMarketingCloudOrgId,
    seriesName: tags?.find(({ slug }) => slug?.includes('-vc'))?.slug,
    videoPageName: page.join(':'),
    videoSiteSection: siteSection || undefined,
    videoSource: tivora ? 'Tivora' : videoSource || leagueSiteDomain,
    vodOrLive: getStreamType(playing, told('id'), told('videostreamtype')),
    ...getName(playing, told('friendlyName')),
    ...getLiveFields(playing, program.networks),
    ...getShow(playing),
  }
}

/**
 * Derived from the function, so a change to what it returns reaches the users of this type by
 * itself.
 */
export type Heartbeat = Awaited<ReturnType<typeof prepHeartbeat>>
