import type { PageMessage } from '@/platform/views/webView'
import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'
import type { ListedVideo } from '@/video/shapeVideoItem'

/** Runs in the page. Videos whose data can be read then open in the app's player. */
export const TAKE_OVER_VIDEOS = `
for (const player of document.querySelectorAll('.qor-o-media-player')) {
  try {
    const config = document.getElementById('video-config-' + player.dataset.id)
    const video = JSON.parse(config.textContent).playlist[0]
    if (!video.mcpID || player.isTaken) continue
    player.isTaken = true

    const stop = (event) => event.stopPropagation()
    const play = (event) => {
      event.preventDefault()
      event.stopPropagation()
      window.ReactNativeWebView.postMessage(JSON.stringify(video))
    }
    for (const type of ['mousedown', 'mouseup', 'touchstart', 'touchend']) {
      player.addEventListener(type, stop, true)
    }
    player.addEventListener('click', play, true)
    player.addEventListener('keydown', (event) => {
      if (event.key === 'Enter' || event.key === ' ') play(event)
    })
    player.setAttribute('aria-label', 'Play video')
    player.setAttribute('role', 'button')
    player.tabIndex = 0

    const frame = player.querySelector('iframe')
    if (!frame) continue
    frame.style.pointerEvents = 'none'
    frame.tabIndex = -1
  } catch {}
}
true;`

const originOf = (url: string) => (URL.canParse(url) ? new URL(url).origin : null)

/** Reads the video that the page asks the app to play. Messages from other sites are ignored. */
export const readVideo = ({ data, url }: PageMessage, pageUrl: string): ListedVideo | null => {
  const origin = originOf(pageUrl)
  if (!origin || originOf(url) !== origin) return null
  // Pages also post other texts.
  const video = parseJson(data)
  return isRecord(video) && typeof video.mcpID === 'string' && video.mcpID ? video : null
}
