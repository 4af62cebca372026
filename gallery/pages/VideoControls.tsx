/*
 * Shows the player's controls in their main states as stills, from a table that is handed whole to
 * the component that draws such specimens.
 */
import { Page } from '../Page'
import { type StillPlayers, StillSpecimens } from '../StillPlayer'

/**
 * Each entry names only what sets it apart, so the empty one for the paused player rests entirely
 * on the still player's defaults. A change to those defaults changes many specimens here.
 */
const SPECIMENS: StillPlayers = {
  Paused: {},
  Playing: { state: { playing: true } },
  Loading: { state: { loading: true } },
  'Not begun': { state: { playlistStarted: false } },
  Live: { settings: { enableLiveStop: true }, state: { live: true, playing: true } },
  'At the end': { state: { endOfPlaylist: true } },
  'With a small window': { settings: { showPipButton: true } },
  Menu: { state: { isOptionsMenuOpen: true } },
  'The classic look': { settings: { useNewStyles: false } },
  'The classic look, live': { settings: { useNewStyles: false }, state: { live: true } },
}

export const VideoControls = () => (
  <Page>
    <StillSpecimens players={SPECIMENS} />
  </Page>
)
