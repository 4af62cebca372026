import type { live } from '@/api/gateway/live/models'
import type { RecordOf } from '@/api/gateway/recordTypes'
import type { ErrorMessages } from '@/store/errors'

/** An airing as the live-stream service lists it: a game, a show or a channel's programme. */
interface MediaObject extends RecordOf<typeof live, 'Live'> {
  readonly mcpObjectId?: string
  /** What the video player plays. */
  readonly mcpPlaybackId?: string
  readonly contentType?: string
  readonly title?: string
  readonly episodeTitle?: string
  readonly description?: string
  readonly preferredImage?: string
  readonly startTime?: string
  readonly endTime?: string
  /** "LIVE" while it isn't a repeat. */
  readonly broadcastAiringType?: string
  /** The network whose feed it is. */
  readonly hostNetwork?: string
  readonly originalNetwork?: string
  readonly networks?: readonly string[]
  readonly gameId?: string
  readonly awayTeamId?: string
  readonly homeTeamId?: string
  /** The markets in which a network shows it. */
  readonly dmaCodes?: readonly string[]
  readonly identityProviderGroupIds?: readonly string[]
  readonly authorizations?: Readonly<Record<string, unknown>>
  readonly callSign?: string
  readonly duration?: number
  readonly externalId?: string
  readonly gameCategory?: string
}

/** What can be watched; a channel's current show also has the members of a playlist's entry. */
export interface LiveStream extends MediaObject {
  readonly id?: string | undefined
  readonly mcpID?: string | undefined
  readonly posterImage?: string | undefined
  readonly mediaObject?: MediaObject
}

export interface IdentityProviderGroup {
  readonly id: string
  readonly name: string
}

/** A television provider whose customers may watch. */
export interface IdentityProvider {
  readonly id: string
  readonly name?: string
  readonly displayName?: string
  readonly adobeMsoId?: string
  readonly identityProviderGroupIds?: readonly string[]
  readonly logoUrl?: string
  readonly type?: string
  readonly website?: string
}

/** A television provider as the provider picker lists it. */
export interface SynacorProvider {
  readonly id?: string
  readonly name?: string
  readonly displayName?: string
  readonly adobe_identifier?: string
  readonly adobeMsoId?: string
  readonly bridge_identifier?: string
  readonly logo?: string
  readonly logoUrl?: string
}

type ProvidersById = Readonly<Record<string, SynacorProvider>>

export interface SynacorProviders {
  readonly alphabetical?: ProvidersById
  readonly featured?: ProvidersById
}

export interface LiveVideoData {
  readonly liveStreams: readonly LiveStream[]
  // With whom users can sign in; absent when nobody tells.
  readonly identityProviderGroups?: readonly IdentityProviderGroup[]
  readonly identityProviders?: readonly IdentityProvider[]
  readonly synacorProviders?: SynacorProviders
}

export interface LiveVideoState extends Partial<LiveVideoData> {
  readonly status: string
  readonly errors?: ErrorMessages | null
}
