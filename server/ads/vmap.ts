/** When ads interrupt what plays, by the slot that asks for them: a time, or a share of the film. */
const BREAKS: Readonly<Record<string, readonly string[]>> = {
  /** Of a game on air; nobody knows yet how long it will be. */
  driver: ['start', '00:00:09'],
  vertical: ['start'],
  video: ['start', '33%', '66%'],
}

/** When ads are to come, by what their request says of the film. */
export const breaksOf = ({ searchParams }: URL): readonly string[] => {
  if (searchParams.get('iu')?.endsWith('/unsold')) return []
  const targeting = new URLSearchParams(searchParams.get('cust_params') ?? '')
  const slot = targeting.get('slot') ?? 'video'
  return (Object.hasOwn(BREAKS, slot) && BREAKS[slot]) || ['start']
}

/** The second that a break's time means in a film of this length. */
export const secondOf = (time: string, length: number): number => {
  if (time === 'start') return 0
  if (time.endsWith('%')) return (Number.parseFloat(time) / 100) * length
  return time.split(':').reduce((seconds, part) => seconds * 60 + Number(part), 0)
}

/** Where the ads of all breaks are asked for: as this request asks, but for one at a time. */
const adsOf = (request: URL) => {
  const ads = new URL(request)
  ads.searchParams.set('output', 'xml_vast3')
  return ads.href
}

/** The answer to who asks for all the ad breaks of a film at once. */
export const writeVmap = (request: URL): string =>
  [
    '<?xml version="1.0" encoding="UTF-8"?>',
    '<vmap:VMAP xmlns:vmap="http://www.iab.net/videosuite/vmap" version="1.0">',
    ...breaksOf(request).flatMap((time, index) => [
      `<vmap:AdBreak timeOffset="${time}" breakType="linear" breakId="break-${index + 1}">`,
      `<vmap:AdSource id="ad-${index + 1}" allowMultipleAds="false" followRedirects="true">`,
      `<vmap:AdTagURI templateType="vast3"><![CDATA[${adsOf(request)}]]></vmap:AdTagURI>`,
      '</vmap:AdSource>',
      '</vmap:AdBreak>',
    ]),
    '</vmap:VMAP>',
    '',
  ].join('\n')
