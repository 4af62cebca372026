import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { type AdMoment, reportPath } from './adReports'

/** The league's own video ad. `scripts/videos` makes its files. */
const FILM = { duration: '00:00:12', skippableAfter: '00:00:03' } as const

interface AdFile {
  readonly name: string
  /** In kilobits per second. */
  readonly bitrate: number
  readonly height: number
  readonly width: number
}

const WIDE: readonly AdFile[] = [
  { bitrate: 150, height: 360, name: 'ad-1', width: 640 },
  { bitrate: 45, height: 144, name: 'ad-1-small', width: 256 },
]
const TALL: readonly AdFile[] = [{ bitrate: 150, height: 640, name: 'ad-1-tall', width: 360 }]

export const AD_FILES = [...WIDE, ...TALL].map(({ name }) => name)

const adFilePath = (name: string) => `/ads/films/${name}.webm`

const write = (ads: string) =>
  `<?xml version="1.0" encoding="UTF-8"?>\n<VAST version="3.0">${ads}</VAST>\n`

const writeFile = (origin: string, { name, ...look }: AdFile) => {
  const attributes = Object.entries({ delivery: 'progressive', type: 'video/webm', ...look })
  const written = attributes.map((pair) => ` ${pair[0]}="${pair[1]}"`).join('')
  return `<MediaFile${written}><![CDATA[${origin}${adFilePath(name)}]]></MediaFile>`
}

/** Events in `<TrackingEvents>`. Impressions and clicks have elements of their own. */
const STAGES: readonly AdMoment[] = [
  'firstQuartile',
  'midpoint',
  'thirdQuartile',
  'complete',
  'skip',
]

const writeAd = (request: URL) => {
  const { origin, searchParams } = request
  const [width = 0, height = 0] = (searchParams.get('sz') ?? '').split('x').map(Number)
  const to = (moment: AdMoment) => `<![CDATA[${origin}${reportPath(moment)}]]>`
  return write(`
  <Ad id="your-ad-here"><InLine>
    <AdSystem>QOR</AdSystem><AdTitle>Your ad here</AdTitle>
    <Impression>${to('impression')}</Impression>
    <Creatives><Creative><Linear skipoffset="${FILM.skippableAfter}">
      <Duration>${FILM.duration}</Duration>
      <TrackingEvents>${STAGES.map(
        (event) => `
        <Tracking event="${event}">${to(event)}</Tracking>`,
      ).join('')}
      </TrackingEvents>
      <VideoClicks>
        <ClickThrough><![CDATA[${origin}${LOCAL_LEAGUE.sitePath}/your-ad]]></ClickThrough>
        <ClickTracking>${to('click')}</ClickTracking>
      </VideoClicks>
      <MediaFiles>${(height > width ? TALL : WIDE).map((file) => writeFile(origin, file)).join('')}</MediaFiles>
    </Linear></Creative></Creatives>
  </InLine></Ad>
`)
}

/** Ad units with these endings get other replies, for tests. */
const OTHER_ANSWERS = new Map([
  // A reply that breaks off in the middle.
  ['torn', (request: URL) => writeAd(request).slice(0, 600)],
  // No ad, as if nobody had bought the place.
  ['unsold', () => write('')],
])

/** Replies to a request for a video ad. */
export const writeVast = (request: URL): string => {
  const unit = request.searchParams.get('iu')?.split('/').at(-1) ?? ''
  return (OTHER_ANSWERS.get(unit) ?? writeAd)(request)
}
