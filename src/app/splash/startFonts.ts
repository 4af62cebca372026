import { FIRST_FACES, OTHER_FACES } from '@/components/theme/fontFaces'
import { loadFonts, loadFontsLater } from '@/platform/system/fonts'
import { whenIdle } from '@/platform/system/idle'
import { timeout } from '@/util/coordination'

const LONGEST_WAIT = 3000

/** Resolves when the first view's fonts have loaded, or after some seconds without them. */
export const startFonts = async (): Promise<void> => {
  await timeout(loadFonts(FIRST_FACES), LONGEST_WAIT).catch(() => undefined)
  whenIdle()
    .then(() => loadFontsLater(OTHER_FACES))
    .catch(() => undefined)
}
