/*
 * Builds the checks of a display mode from one helper, `oneOf`.
 */
import { DISPLAY_MODE, type DisplayMode } from '@/video/broadcast'

/**
 * The wanted modes are fixed when the check is made; an undefined mode matches none.
 */
const oneOf =
  (...modes: readonly DisplayMode[]) =>
  (mode: DisplayMode | undefined): boolean =>
    modes.some((wanted) => wanted === mode)

export const isDocked = oneOf(DISPLAY_MODE.DOCKED)
export const isHero = oneOf(DISPLAY_MODE.HERO)
export const isInlineJS = oneOf(DISPLAY_MODE.INLINE_JS)
export const isVertical = oneOf(DISPLAY_MODE.VERTICAL)

/** Whether videos open in the hero player. */
export const isHeroPlayer = oneOf(DISPLAY_MODE.HERO, DISPLAY_MODE.VERTICAL)
