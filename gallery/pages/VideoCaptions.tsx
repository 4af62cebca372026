/*
 * Shows the menus in which a viewer sets up captions, and captions drawn in different looks. The
 * menus are still players whose state has the options menu open at a given place. The captions are
 * drawn without a real player: a small object supplies the observed words and look that the
 * caption component reads.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CaptionWords } from '@/platform/video/CaptionWords'
import { observed } from '@/util/observed'
import { getCaptionLook } from '@/video/controls/captions/captionLook'
import {
  type CaptionStyles,
  DEFAULT_CAPTION_STYLES,
  DEFAULT_CAPTION_STYLES_THEO,
} from '@/video/controls/captions/captionStyles'
import { Page, Specimen } from '../Page'
import { type StillPlayerProps, type StillPlayers, StillSpecimens } from '../StillPlayer'

/**
 * Builds the props of a player whose options menu is open at the named submenu. The second
 * parameter picks the player's engine by a setting, and only the Anvato specimen passes false.
 */
const menuAt = (currentOptionsMenu: string, enableTheoPlayer = true): StillPlayerProps => ({
  settings: { enableTheoPlayer },
  state: { currentOptionsMenu, isOptionsMenuOpen: true },
})

/**
 * The mouse variant spreads the result of menuAt and adds the input device. The last entry can't
 * use menuAt, because it shows the caption styles through a flag of their own while the options
 * menu stays unmentioned.
 */
const SPECIMENS: StillPlayers = {
  Captions: menuAt('cc'),
  'Captions, by mouse': { ...menuAt('cc'), operatedBy: 'mouse' },
  'Look of the captions': menuAt('ccStyling'),
  'A setting of the look': menuAt('fontColor'),
  'Look of the captions with Anvato': menuAt('ccStyling', false),
  'Without a menu, by mouse': {
    operatedBy: 'mouse',
    settings: { enablePlaybackRateControls: false, enableTheoPlayer: true, useNewStyles: false },
    state: { closedCaptionStylesVisible: true },
  },
}

/**
 * Colours are red, green and blue from 0 to 255, so "255,255,0" is yellow and "0,0,255" is blue.
 * In the last look the spread comes first, because later properties win: the listed fields replace
 * the defaults and the others remain.
 */
const LOOKS: Readonly<Record<string, CaptionStyles>> = {
  'Default look': DEFAULT_CAPTION_STYLES_THEO,
  'Default look with Anvato': DEFAULT_CAPTION_STYLES,
  'Large, with a window colour': {
    ...DEFAULT_CAPTION_STYLES_THEO,
    backgroundOpacity: '0.0',
    edgeStyle: 'uniform',
    fontColor: '255,255,0',
    fontFamily: 'Times New Roman',
    fontSize: '200%',
    windowColor: '0,0,255',
    windowOpacity: '0.50',
  },
}

/** Captions as on a phone. In browsers, the player draws them with other code. */
const Words = ({ styles: chosen }: { readonly styles: CaptionStyles }) => {
  // The initialiser runs once per mounted specimen, so the caption component keeps the same
  // observed objects across renders. A later change of the chosen look would not reach them, which
  // is fine while the looks are constants. The line break in the words gives a caption of two
  // lines.
  const [player] = useState(() => ({
    captionLook: observed(getCaptionLook(chosen)),
    captionWords: observed('It’s high, it’s long…\n… and it’s good!'),
    player: { videoTrack: null },
  }))
  // Here styles means the style sheet of the page. The prop of the same name was renamed to chosen
  // so as not to hide it.
  return (
    <View style={styles.picture}>
      <CaptionWords hasControls={false} player={player} />
    </View>
  )
}

/**
 * The heading of each look is its key in the table, and each gets its own object to read from.
 */
export const VideoCaptions = () => (
  <Page>
    <StillSpecimens players={SPECIMENS} />
    {Object.entries(LOOKS).map(([name, look]) => (
      <Specimen key={name} name={name}>
        <Words styles={look} />
      </Specimen>
    ))}
  </Page>
)

/**
 * The coloured box stands in for a video picture, so that the captions' backgrounds, edges and
 * opacity can be judged against something.
 */
const styles = StyleSheet.create({
  picture: { aspectRatio: 16 / 9, backgroundColor: '#1f5a33', width: '100%' },
})
