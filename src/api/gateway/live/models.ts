/*
 * Describes live streams and their page, with a `PageToken` of its own that has no `limit`. Each
 * record opens with a bare `?`, whereas football models put that mark on single members. Start and
 * end times aren't marked as times.
 */
import { defineModel } from '../defineModel'

export const live = defineModel({
  PageableCollection: '? items:[Live] pagination:PageToken',
  PageToken: '? token',
  Live: `? authorizations awayTeamId broadcastAiringType callSign contentType countryCodes
    deliveryMethod description dmaCodes duration endTime episodeTitle externalId gameCategory gameId
    gameTerritory hmaCodes homeTeamId hostNetwork intendedAudience identityProviderGroupIds language
    mcpObjectId mcpPlaybackId networks qorSeason qorSeasonType objectOwner:ObjectOwner
    originalAirDate originalNetwork preferredImage sponsorInfo:SponsorInfo startTime title tmsId
    week`,
  ObjectOwner: '? id name',
  SponsorInfo: '? sponsorText',
  ModelError: '? id httpErrorStatus errorCode errorReason message',
})
