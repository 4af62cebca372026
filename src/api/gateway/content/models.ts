import { defineModel } from '../defineModel'

/** Content: articles, videos, promos and their lists. */
export const content = defineModel({
  PageableCollection: '? items:[Content] pagination:PageToken',
  PageToken: '? token',
  Content: `? advertiserId author authorizations background:Background cameraSource ctas ctaLink
    ctaText description displayTitle duration entitlement episodeNumber expirationDate externalId
    vuzazadLink id ids:Ids intendedAudience introEnd mcpPlaybackId mobileLink mobileTitle
    originalAirDate outroStart playIds publishDate series:Series seriesTitle seriesSeason slug
    subType tags:[Tag] type thumbnail:Thumbnail title videos:[Content] webLink`,
  Background: '? backgroundUrl title',
  Ids: '? awayTeamId gameId homeTeamId playId',
  Tag: '? title slug personId teamId gameId week',
  Thumbnail: '? thumbnailUrl title',
  Series: `? id title description rating relevancy genre totalSeasons season:SeriesSeason
    seriesImages:SeriesSeriesImages seriesType`,
  SeriesSeason: '? seasonsAvailable seriesSeason qorSeason',
  SeriesSeriesImages: `? seriesTitleSquareUrl seriesTitle16x9Url seriesTitle4x3Url
    seriesTitle3x4Url seriesBackgroundUrl series4x3Url series16x9Url seriesLogo4x3Url
    seriesLogoHorzNoPadLightUrl seriesLogoHorzNoPadDarkUrl seriesLogoVertNoPadLightUrl
    seriesLogoVertNoPadDarkUrl`,
  ModelError: '? id httpErrorStatus errorCode errorReason message',
})
