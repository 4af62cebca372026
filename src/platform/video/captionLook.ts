/** What keeps letters apart from what lies behind them. */
export const CAPTION_EDGES = ['none', 'dropshadow', 'raised', 'depressed', 'uniform'] as const

/** How captions are drawn; colours are as in CSS. */
export interface CaptionLook {
  readonly color: string
  readonly edge: (typeof CAPTION_EDGES)[number]
  readonly font: string
  /** Behind the words. */
  readonly ground: string
  readonly isCapital: boolean
  /** 1 is the usual size of the letters. */
  readonly scale: number
  /** Around them. */
  readonly window: string
}

/** Distance of the captions from the bottom while the controls show. */
export const ABOVE_CONTROLS = 66

/** Whether captions above the control bar would cover the middle buttons, as in a small picture. */
export const coverMiddleButtons = (pictureHeight: number): boolean => pictureHeight < 280

/** The look until the user chooses another. */
export const USUAL_LOOK: CaptionLook = {
  color: 'rgba(255,255,255, 1)',
  edge: 'none',
  font: 'Arial',
  ground: 'rgba(0,0,0, 1)',
  isCapital: false,
  scale: 1,
  window: 'rgba(0,0,0, 0)',
}
