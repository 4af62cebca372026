import type { live } from '@/api/gateway/live/models'
import type { RecordOf } from '@/api/gateway/recordTypes'
import type { ErrorMessages } from '@/store/errors'

/** A game, show or channel from the live-stream service. */
interface MediaObject extends RecordOf<typeof live, 'Live'> {
  readonly mcpObjectId?: string
  /** Id for the video player. */
  readonly mcpPlaybackId?: string
  readonly contentType?: string
  readonly title?: string
  readonly episodeTitle?: string
  readonly description?: string
  readonly preferredImage?: string
  readonly startTime?: string
  readonly endTime?: string
  /** "LIVE" unless it is a repeat. */
  readonly broadcastAiringType?: string
  /** The network that sends the stream. */
  readonly hostNetwork?: string
  readonly originalNetwork?: string
  readonly networks?: readonly string[]
  readonly gameId?: string
  readonly awayTeamId?: string
  readonly homeTeamId?: string
  /** Codes of the television markets in which it can be watched. */
  readonly dmaCodes?: readonly string[]
  readonly identityProviderGroupIds?: readonly string[]
  readonly authorizations?: Readonly<Record<string, unknown>>
  readonly callSign?: string
  readonly duration?: number
  readonly externalId?: string
  readonly gameCategory?: string
}

/** A live stream. This app adds the fields below. */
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

/** A television provider whose customers can watch live streams. */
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

/** A television provider in the provider picker. */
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
  // Television providers that users can sign in with; missing if unknown.
  readonly identityProviderGroups?: readonly IdentityProviderGroup[]
  readonly identityProviders?: readonly IdentityProvider[]
  readonly synacorProviders?: SynacorProviders
}

export interface LiveVideoState extends Partial<LiveVideoData> {
  readonly status: string
  readonly errors?: ErrorMessages | null
}
