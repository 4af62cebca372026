import { type CaptionLook, USUAL_LOOK } from './captionLook'

/** Distance from the bottom. Keeps the captions off the controls and the picture's black bars. */
const PLACE = `max(var(--foot, 0px), min(72px, 8cqh), (100cqh - min(100cqh, 100cqw / var(--shape, 1.78))) / 2 + 12px)`

const SIZE = 'clamp(15px, 4.2cqmin, 28px)'

const WINDOW = {
  borderRadius: '4px',
  bottom: PLACE,
  left: '50%',
  lineHeight: '1.35',
  maxWidth: '90cqw',
  padding: '0.25em',
  pointerEvents: 'none',
  position: 'absolute',
  textAlign: 'center',
  transform: 'translateX(-50%)',
  visibility: 'var(--captions)',
  whiteSpace: 'pre-line',
  width: 'max-content',
}

const GROUND = { borderRadius: '4px', padding: '2px 8px' }

/** Fonts with a replacement for devices that lack them. */
const KINDS: Readonly<Record<string, string>> = {
  Courier: '"Courier New", monospace',
  Georgia: 'serif',
  'Lucinda Sans': '"Lucida Sans", sans-serif',
  'Times New Roman': 'serif',
}

/** Shadows of each edge style, relative to the font size. */
const SHADOWS = {
  depressed: ['-0.04em -0.04em black', '0.04em 0.04em rgba(255, 255, 255, 0.6)'],
  dropshadow: ['0.06em 0.06em 0.12em black', '0 0 0.12em black'],
  none: [],
  raised: ['0.04em 0.04em black', '0.08em 0.08em black'],
  uniform: [
    '-0.05em -0.05em black',
    '0.05em -0.05em black',
    '-0.05em 0.05em black',
    '0.05em 0.05em black',
  ],
}

/** The element with the captions, and a function that changes their style. */
export interface CaptionsBox {
  readonly element: HTMLElement
  readonly dress: (look: CaptionLook) => void
}

/** Draws the captions, since browsers draw them behind the controls and too small for phones. */
export const createCaptionsBox = (video: HTMLVideoElement, signal: AbortSignal): CaptionsBox => {
  const box = document.createElement('div')
  const words = document.createElement('div')
  box.append(words)
  Object.assign(box.style, WINDOW)
  Object.assign(words.style, GROUND)
  const dress = (look: CaptionLook) => {
    const { color, edge, font, ground, isCapital, scale, window } = look
    Object.assign(box.style, {
      background: window,
      color,
      fontFamily: `"${font}", ${KINDS[font] ?? 'sans-serif'}`,
      fontSize: `calc(${scale} * ${SIZE})`,
      textShadow: SHADOWS[edge].join() || 'none',
      textTransform: isCapital ? 'uppercase' : 'none',
    })
    words.style.background = ground
  }
  dress(USUAL_LOOK)
  box.hidden = true
  const show = () => {
    const texts = [...video.textTracks]
      .filter(({ kind, mode }) => kind === 'subtitles' && mode === 'hidden')
      .flatMap(({ activeCues }) => [...(activeCues ?? [])])
      .flatMap((cue) => (cue instanceof VTTCue ? [cue.getCueAsHTML()] : []))
    words.replaceChildren(...texts.flatMap((text, index) => (index ? ['\n', text] : [text])))
    box.hidden = texts.length === 0
  }
  const { textTracks } = video
  textTracks.addEventListener(
    'addtrack',
    ({ track }) => track?.addEventListener('cuechange', show, { signal }),
    { signal },
  )
  // Removes the current text at once when captions are switched off.
  textTracks.addEventListener('change', show, { signal })
  video.addEventListener(
    'resize',
    () => box.style.setProperty('--shape', String(video.videoWidth / video.videoHeight)),
    { signal },
  )
  return { dress, element: box }
}
