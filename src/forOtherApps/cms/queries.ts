// The fields to load for each CMS type. White space is removed before sending, so commas separate
// the fields.

export const imageSchemaQuery = '{alt,height,mediaSizes{widths},src,width}'

/**
 * Like most constants here, it carries its own braces, so it goes straight after a field name:
 * url${linkSchemaQuery} becomes url{id,metrics{…},…}. The templates are evaluated at load, so a
 * constant has to stand above those that embed it.
 */
export const linkSchemaQuery = `{
  id,metrics{eventName,linkModule,linkName,linkType},name,target,text,url
}`

export const callToActionSchemaQuery = `{link${linkSchemaQuery},footnote}`

/**
 * A bare field list without outer braces, so it can follow other fields in a larger selection. The
 * layout's rooftopAdBlingInternational uses it too, without the refreshInterval of
 * blingSchemaQuery.
 */
const AD_PLACE = 'site{value},sizeMapping{slot{value},slotSizes{value},viewport{value}},slot{value}'

export const blingSchemaQuery = `{id,immediate,refreshInterval,${AD_PLACE}}`

export const addressSchemaQuery = '{id,name,city,country,postalCode,state,street,title}'

export const richTextSchemaQuery = '{html,id,markdown,name}'

export const tagSchemaQuery = '{id,name,value}'

/**
 * Footers, sponsored polls and team listings embed this whole selection, so a field added here
 * enlarges all three replies.
 */
export const teamSchemaQuery = `{
  abbr,city,conference{id,name,value},division{id,name,value},id,identifier,
  image${imageSchemaQuery},name,url${linkSchemaQuery}
}`

/**
 * Spells out the same call to action as callToActionSchemaQuery, so a change to that constant
 * doesn't reach this query.
 */
export const contentTraySchemaQuery = `{
  name,callToAction{link${linkSchemaQuery},footnote},contentTrayId,hasSummary,title
}`

/**
 * centerpieceSchemaQuery embeds this twice, for the centerpiece itself and for the one in each
 * segment, so both have the same shape.
 */
export const centerpieceContentSchemaQuery = `{
  name,author,category,embeddedUrl,image${imageSchemaQuery},link${linkSchemaQuery},rankingId,
  shareUrl,summary,title,url
}`

/**
 * Embedded in the carousel and, through EVENT, twice in eventSchemaQuery, so each field added here
 * is requested twice for events.
 */
export const heroSchemaQuery = `{
  name,callToActions${callToActionSchemaQuery},footnote,logo${imageSchemaQuery},
  image${imageSchemaQuery},subtitle,title,type{value},sources{items{size{value},type{value},url}},
  isScheduleRelease
}`

// This query and two others below have missing or extra commas. The CMS accepts them.
export const featuresGroupSchemaQuery = `{
  backgroundImage${imageSchemaQuery},callToAction${callToActionSchemaQuery},
  image${imageSchemaQuery},items{image${imageSchemaQuery},link${linkSchemaQuery}title}subtitle,title
}`

export const cardSchemaQuery = `{
  callToAction${callToActionSchemaQuery},category,image${imageSchemaQuery},links${linkSchemaQuery},
  summary,title
}`

export const cardMatchUpSchemaQuery = '{gameId}'

export const breakingNewsSchemaQuery = `{
  category,id,image${imageSchemaQuery},link${linkSchemaQuery},name,summary,title
}`

/**
 * Asks for type as a plain field, whereas heroes, polls and a few others ask for type{value}, so
 * code that reads the two replies differs.
 */
export const cardListSchemaQuery = `{items${cardSchemaQuery},title,type}`

export const cardMatchUpTraySchemaQuery = `{title,cardMatchUps,${cardMatchUpSchemaQuery}}`

export const carouselSchemaQuery = `{items${heroSchemaQuery}}`

export const centerpieceSchemaQuery = `{
  bling${blingSchemaQuery},
  centerpiece${centerpieceContentSchemaQuery},
  centerpieceSegments{
    centerpiece${centerpieceContentSchemaQuery},rule{value},segmentedGeos{geo{value}}
  },
  HeadlineStack{isMyTeamVisible,items{name,link${linkSchemaQuery},headlineId,headlineTitle}}
}`

export const countdownClockSchemaQuery = `{
  bling${blingSchemaQuery},color,date,endCopy,id,name,subtitle,timeUntilReveal
}`

/**
 * Has no outer braces, because eventSchemaQuery places it both at its top level and inside
 * schedule. The digits in names such as richText1 and contentTray4 are part of the field names.
 */
const EVENT = `
  id,name,title,startDateTime,endDateTime,address${addressSchemaQuery},image${imageSchemaQuery},
  blurb${richTextSchemaQuery},isAppRequired,isTicketRequired,callToActions${linkSchemaQuery},
  tags${tagSchemaQuery},hero${heroSchemaQuery},
  overview{
    richText1${richTextSchemaQuery},featuresGroup2${featuresGroupSchemaQuery},video3,
    contentTray4${contentTraySchemaQuery},contentTray5${contentTraySchemaQuery}
  }`

/**
 * The entries of schedule have the same fields as the event, but not a schedule of their own, so
 * the nesting ends after one level.
 */
export const eventSchemaQuery = `{${EVENT},schedule{${EVENT}}}`

/**
 * There are two levels of items: the outer ones are groups with a label, the inner ones their
 * links.
 */
export const footerGroupSchemaQuery = `{
  animated,copyrightText,items{id,items${linkSchemaQuery},label,name},teams${teamSchemaQuery}
}`

export const headlineStackSchemaQuery =
  '{isMyTeamVisible,items{name,headlineId,headlineTitle,link}}'

export const imageGridSchemaQuery = `{title,images${imageSchemaQuery},}`

export const internationalContentTraySchemaQuery = `{
  contentTray${contentTraySchemaQuery},countryCode
}`

export const keyValueMappingSchemaQuery = '{name,keyValueMap{name,key,value}}'

/**
 * Differs from linkSchemaQuery in that id and name are requested inside metrics, not on the link
 * itself. The layout uses it for its navigation links and for mobileHotButton.
 */
const MENU = '{metrics{id,eventName,linkModule,linkName,linkType,name},target,text,url}'

/**
 * Loads what surrounds a page: navigation, header and footer states, and ad places. The bling of
 * secondaryNavigation is written out because it asks for id and name beside each value, which
 * blingSchemaQuery doesn't. Of the footer only the id comes back, not its links.
 */
export const layoutSchemaQuery = `{
  globalNavigation{
    primaryLinks${MENU},
    secondaryLinks${MENU},
    globalNavigationStyle{
      headerBackgroundColor,headerColor,linkActiveColor,linkColor,pageNavigationBackgroundColor,
      searchBoxBackgroundColor,searchBoxTypeAheadTextColor
    }
  },
  secondaryNavigation{
    links${MENU},
    sectionImage{alt,height,src,width},
    sectionText,
    bling{
      id,name,site{id,name,value},
      sizeMapping{slot{id,name,value},slotSizes{id,name,value},viewport{id,name,value}},
      slot{id,name,value}
    },
    secondaryNavigationStyle{
      headerBackgroundColor,headerColor,linkActiveColor,linkColor,pageNavigationBackgroundColor
    }
  },
  leagueInitiative{value},
  pageFooterState{value},
  pageHeaderState{value},
  pageScoreStripState{value},
  persistentVideoPlayerState{adTagUrl,description,id,liveVideoUrl,link{url},posterImage,title},
  rooftopAdBling${blingSchemaQuery},
  rooftopAdBlingInternational{id,immediate,${AD_PLACE}},
  footer{id},
  mobileHotButton${MENU}
}`

export const promoBannerSchemaQuery = `{
  title,description,link${linkSchemaQuery},backgroundColor,backgroundImage${imageSchemaQuery},
  logo${imageSchemaQuery},shouldShowNetworkSchedule,textColor
}`

/**
 * Teams come as full records with image and link, while text choices carry just an id and a value.
 */
export const sponsoredPollSchemaQuery = `{
  id,name,bling${blingSchemaQuery},question,dateFrom,dateTo,playerSelection,
  teamSelection${teamSchemaQuery},textSelections{id,value},type{value}
}`

export const sponsoredVoteSchemaQuery = `{
  id,name,seasonType{id,name,value},
  sponsor{id,name,title,primaryColor,secondaryColor,shortName},
  voteCategories{id,name,playerIds,title},week{id,name,value},year{id,name,value}
}`

export const stackSchemaQuery = '{items{caption,category,title,mobileTitle,shortTitle,type,url}}'

export const surveySchemaQuery = `{
  id,dateFrom,dateTo,name,postVoteMessage,question,textOptions{id,value}
}`

export const teamListingSchemaQuery = `{teams${teamSchemaQuery}}`

/**
 * The playable address is at videoAsset.playBackInfo.videoUrl, and the picture at
 * originalImage.asset.source instead of in the shape of imageSchemaQuery.
 */
export const videoSchemaQuery = `{
  id,type,title,caption,videoAsset{runTimeSecs,playBackInfo{videoUrl}},
  originalImage{asset{source}},advertisingChannel{name}
}`

/**
 * Keeps the video and image paths of videoSchemaQuery, so the same reading code fits an entry of
 * items, but it doesn't load caption.
 */
export const listFieldsQuery = `{
  items{
    author{firstName,lastName},category,id,contentVisibility{originalPublishDate},lastModifiedDate,
    mobileTitle,originalImage{asset{source}},videoAsset{runTimeSecs,playBackInfo{videoUrl}},
    advertisingChannel{name},shortTitle,title,type,url,rightsHolder{contentProvider{name}}
  }
}`
