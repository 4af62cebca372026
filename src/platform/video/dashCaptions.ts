import type shaka from 'shaka-player/dist/shaka-player.dash-es2021'

type Cue = shaka.text.Cue

/** How often a file is asked for. */
export const TRIES = 3

/** Files without captions, by their format. */
const NO_CAPTIONS = new Map([
  ['application/mp4', 'data:application/mp4;base64,AAAACG1kYXQ='],
  ['application/ttml+xml', 'data:application/ttml+xml,'],
  ['text/vtt', 'data:text/vtt,WEBVTT'],
])

/** Loads an empty file in place of lost captions. The library would otherwise end all captions. */
export const leaveOutLost: shaka.extern.RequestFilter = (_type, request, context) => {
  const { segment, stream } = context ?? {}
  const none = stream?.type === 'text' && segment && NO_CAPTIONS.get(stream.mimeType)
  const [address = ''] = request.uris
  if (none) request.uris = [...Array<string>(TRIES - 1).fill(address), none]
}

/** Some captions are only containers of others. */
const captionsIn = (cue: Cue): readonly Cue[] =>
  cue.isContainer ? cue.nestedCues.flatMap(captionsIn) : [cue]

/** The text of a caption, which can consist of parts with their own styles. */
const wordsOf = ({ lineBreak, nestedCues, payload }: Cue): string => {
  if (lineBreak) return '\n'
  return nestedCues.length ? nestedCues.map(wordsOf).join('') : payload
}

const toMarkup = (words: string) => words.replace(/&/g, '&amp;').replace(/</g, '&lt;')

/** Puts the captions of a DASH stream into a hidden track, from which `captionsBox` draws them. */
export class DashCaptions implements shaka.extern.TextDisplayer {
  readonly configure = () => undefined
  readonly setTextLanguage = () => undefined
  /** The track itself doesn't tell its captions while they are switched off. */
  private cues: readonly VTTCue[] = []
  private readonly element = document.createElement('track')

  constructor(video: HTMLMediaElement | null) {
    this.element.kind = 'subtitles'
    video?.append(this.element)
  }

  append(cues: Cue[]): void {
    for (const cue of cues.flatMap(captionsIn)) {
      const caption = new VTTCue(cue.startTime, cue.endTime, toMarkup(wordsOf(cue)))
      // A caption that continues in the next file is in both.
      const isKnown = this.cues.some(
        ({ startTime, text }) => startTime === caption.startTime && text === caption.text,
      )
      if (isKnown) continue
      this.element.track.addCue(caption)
      this.cues = [...this.cues, caption]
    }
  }

  remove(start: number, end: number): boolean {
    const isWithin = ({ endTime, startTime }: VTTCue) => startTime < end && endTime > start
    for (const cue of this.cues.filter(isWithin)) this.element.track.removeCue(cue)
    this.cues = this.cues.filter((cue) => !isWithin(cue))
    return true
  }

  isTextVisible(): boolean {
    return this.element.track.mode === 'hidden'
  }

  setTextVisibility(isVisible: boolean): void {
    this.element.track.mode = isVisible ? 'hidden' : 'disabled'
  }

  async destroy(): Promise<void> {
    this.setTextVisibility(false)
    this.element.remove()
  }
}
