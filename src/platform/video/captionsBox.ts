/** Above the controls, and inside the picture, whose shape the player tells. */
const PLACE = `max(var(--foot, 0px), min(72px, 8cqh), (100cqh - min(100cqh, 100cqw / var(--shape, 1.78))) / 2 + 12px)`

const LOOK = {
  background: 'rgba(0, 0, 0, 0.75)',
  borderRadius: '4px',
  bottom: PLACE,
  color: 'white',
  fontFamily: 'sans-serif',
  fontSize: 'clamp(15px, 4.2cqmin, 28px)',
  left: '50%',
  lineHeight: '1.35',
  maxWidth: '90cqw',
  padding: '2px 8px',
  pointerEvents: 'none',
  position: 'absolute',
  textAlign: 'center',
  transform: 'translateX(-50%)',
  whiteSpace: 'pre-line',
  width: 'max-content',
}

/** Draws captions itself: a browser would lay them under the controls, too small for a phone. */
export const createCaptionsBox = (video: HTMLVideoElement, signal: AbortSignal): HTMLElement => {
  const box = document.createElement('div')
  Object.assign(box.style, LOOK)
  box.hidden = true
  const show = () => {
    const texts = [...video.textTracks]
      .filter(({ kind, mode }) => kind === 'subtitles' && mode === 'hidden')
      .flatMap(({ activeCues }) => [...(activeCues ?? [])])
      .flatMap((cue) => (cue instanceof VTTCue ? [cue.getCueAsHTML()] : []))
    box.replaceChildren(...texts.flatMap((text, index) => (index ? ['\n', text] : [text])))
    box.hidden = texts.length === 0
  }
  const { textTracks } = video
  textTracks.addEventListener(
    'addtrack',
    ({ track }) => track?.addEventListener('cuechange', show, { signal }),
    { signal },
  )
  // Captions that are switched off don't wait for their next words.
  textTracks.addEventListener('change', show, { signal })
  video.addEventListener(
    'resize',
    () => box.style.setProperty('--shape', String(video.videoWidth / video.videoHeight)),
    { signal },
  )
  return box
}
