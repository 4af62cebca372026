/** Edge styles, which make the text easier to read. */
export const CAPTION_EDGES = ['none', 'dropshadow', 'raised', 'depressed', 'uniform'] as const

/** The style of captions. Colours are CSS colours. */
export interface CaptionLook {
  readonly color: string
  readonly edge: (typeof CAPTION_EDGES)[number]
  readonly font: string
  /** Background of the text. */
  readonly ground: string
  readonly isCapital: boolean
  /** Font size, relative to the default. */
  readonly scale: number
  /** Colour of the box around all lines. */
  readonly window: string
}

/** Smallest distance of the captions from the bottom while the controls show. */
export const ABOVE_CONTROLS = 66

/** Whether captions above the control bar would cover the middle buttons, as in a small picture. */
export const coverMiddleButtons = (pictureHeight: number): boolean => pictureHeight < 280

/** The default style. */
export const USUAL_LOOK: CaptionLook = {
  color: 'rgba(255,255,255, 1)',
  edge: 'none',
  font: 'Arial',
  ground: 'rgba(0,0,0, 1)',
  isCapital: false,
  scale: 1,
  window: 'rgba(0,0,0, 0)',
}
