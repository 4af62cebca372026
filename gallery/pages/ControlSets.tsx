/*
 * Lists player set-ups that are hard to reach by hand, such as an ad halfway through or a window
 * 412 wide, and passes them to StillSpecimens in one object. The keys are the descriptions of the
 * cases, and the values hold just what differs in that case. No state is kept here, so adding a
 * case means adding an entry.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { Page } from '../Page'
import { type StillPlayers, StillSpecimens } from '../StillPlayer'

/**
 * Shared by the ad cases. The paused one spreads it first and then sets playing to false; in the
 * opposite order the true from here would win.
 */
const AD = { adCurrentTime: 5, adDuration: 12, adShowing: true, playing: true } as const
/**
 * The undefined is deliberate content: when styles are merged key by key, it displaces an
 * aspectRatio set earlier, leaving the height of 64 to decide.
 */
const STRIP = { aspectRatio: undefined, height: 64 } as const

const SPECIMENS: StillPlayers = {
  'In a browser with a mouse': { operatedBy: 'mouse' },
  'With a text over the picture while the controls are hidden': {
    settings: {
      // Refers to styles, a constant declared further down. This works because the function runs
      // during rendering, after the module has finished loading.
      renderCustomHiddenControlsOverlay: () => <Text style={styles.words}>Fourth and goal</Text>,
    },
    state: { controlsVisible: false, playing: true },
  },
  'Only audio': { audio: true },
  'Audio in a web page': {
    audio: true,
    isSmallAudio: true,
    platform: 'web',
    style: STRIP,
  },
  'Audio in a web page, live': {
    audio: true,
    isSmallAudio: true,
    operatedBy: 'mouse',
    platform: 'web',
    state: { live: true },
    style: STRIP,
  },
  'Docked in a narrow window': {
    isDocked: true,
    operatedBy: 'mouse',
    platform: 'web',
    windowWidth: 412,
    style: STRIP,
  },
  'Docked in a narrow window, only audio': {
    audio: true,
    isDocked: true,
    platform: 'web',
    windowWidth: 412,
    style: STRIP,
  },
  'Docked in a narrow window, an ad': {
    isDocked: true,
    platform: 'web',
    windowWidth: 412,
    state: AD,
    style: STRIP,
  },
  'An ad': { state: AD },
  'An ad in a web page': { platform: 'web', state: AD },
  'An ad in a web page, paused': { platform: 'web', state: { ...AD, playing: false } },
  'An ad that draws its own controls': { platform: 'ios', state: AD },
  'An ad with hidden controls': { overrideAndHideControls: true, state: AD },
}

export const ControlSets = () => (
  <Page>
    <StillSpecimens players={SPECIMENS} />
  </Page>
)

const styles = StyleSheet.create({
  words: { color: COLORS.WHITE, left: 16, position: 'absolute', top: 16 },
})
