/** Slot in the request → when ads interrupt the video: a time, or a share of its length. */
const BREAKS: Readonly<Record<string, readonly string[]>> = {
  /** For live games, whose length isn't known. */
  driver: ['start', '00:00:09'],
  vertical: ['start'],
  video: ['start', '33%', '66%'],
}

/** When ads interrupt the video that the request is for. */
export const breaksOf = ({ searchParams }: URL): readonly string[] => {
  if (searchParams.get('iu')?.endsWith('/unsold')) return []
  const targeting = new URLSearchParams(searchParams.get('cust_params') ?? '')
  const slot = targeting.get('slot') ?? 'video'
  return (Object.hasOwn(BREAKS, slot) && BREAKS[slot]) || ['start']
}

/** Converts a break's time to seconds; `length` is the film's, in seconds. */
export const secondOf = (time: string, length: number): number => {
  if (time === 'start') return 0
  if (time.endsWith('%')) return (Number.parseFloat(time) / 100) * length
  return time.split(':').reduce((seconds, part) => seconds * 60 + Number(part), 0)
}

/** Address for the ads of a single break: the same request with another `output`. */
const adsOf = (request: URL) => {
  const ads = new URL(request)
  ads.searchParams.set('output', 'xml_vast3')
  return ads.href
}

/** Replies to a request for all ad breaks of a film. */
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
