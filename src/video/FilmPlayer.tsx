import { type ConnectedProps, connect } from 'react-redux'
import type { RootState } from '@/store/types'
import type { Films } from './films'
import { Video, type VideoProps } from './Video'

const connector = connect(
  ({ debugState, userState }: RootState) => ({
    // With `undefined`, captions are on or off as the user last chose in a player.
    defaultClosedCaptionEnabled: userState.closedCaptioning || undefined,
    staging: debugState.environment === 'staging',
  }),
  {},
)

type Props = ConnectedProps<typeof connector> &
  Films &
  Pick<VideoProps, 'adConfig' | 'analytics' | 'onDismiss'>

const BaseFilmPlayer = (films: Props) => <Video {...films} loop />

/** Plays the films of a list one after the other, starting with the pressed one. */
export const FilmPlayer = connector(BaseFilmPlayer)
