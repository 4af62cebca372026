import { Page, Specimen } from '../Page'
import { StillPlayer, type StillPlayerProps } from '../StillPlayer'

const SPECIMENS: Readonly<Record<string, StillPlayerProps>> = {
  Paused: {},
  Playing: { state: { playing: true } },
  Loading: { state: { loading: true } },
  'Not begun': { state: { playlistStarted: false } },
  Live: { settings: { enableLiveStop: true }, state: { live: true, playing: true } },
  'At the end': { state: { endOfPlaylist: true } },
  Menu: { state: { isOptionsMenuOpen: true } },
  'The classic look': { settings: { useNewStyles: false } },
  'The classic look, live': { settings: { useNewStyles: false }, state: { live: true } },
}

export const VideoControls = () => (
  <Page>
    {Object.entries(SPECIMENS).map(([name, props]) => (
      <Specimen key={name} name={name} wide>
        <StillPlayer {...props} />
      </Specimen>
    ))}
  </Page>
)
