import { Activity, Component, type PropsWithChildren } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { NETWORK_FAILURE } from '@/platform/network/http'
import { errorActions } from '@/store/actionTypes/error'
import { appError, networkError, resetLastError } from '@/store/errorSlice'
import type { RootState } from '@/store/types'
import { LoadError } from './LoadError'

const connector = connect(
  ({ errorState, userPreferenceState }: RootState) => ({
    connectionType: userPreferenceState.connectionType,
    lastError: errorState.lastError,
  }),
  { appError, networkError, resetLastError },
)

type Props = PropsWithChildren<ConnectedProps<typeof connector>>

interface State {
  readonly isError: boolean
  /** Whether the children failed to draw. Otherwise they stay mounted behind the error view. */
  readonly isBroken: boolean
}

const SOUND: State = { isError: false, isBroken: false }

/**
 * Shows the error view instead of its screen while the store has an error. Afterwards the screen
 * loads again. It keeps its scroll position and the typed text, unless it had failed to draw.
 */
export class BaseErrorBoundary extends Component<Props, State> {
  static getDerivedStateFromError = (): State => ({ isError: true, isBroken: true })

  override state = SOUND

  override componentDidCatch({ message }: Error) {
    const { appError, networkError } = this.props
    // The screen's code couldn't load.
    if (message === NETWORK_FAILURE) networkError()
    else appError()
  }

  override componentDidUpdate(before: Props) {
    const { lastError } = this.props
    const { isError } = this.state
    if (lastError && !isError) this.setState({ isError: true })
    if (!lastError && before.lastError && isError) this.setState(SOUND)
  }

  private readonly retry = () => {
    this.props.resetLastError()
  }

  override render() {
    const { children, connectionType, lastError } = this.props
    const { isBroken, isError } = this.state
    return (
      <>
        {isBroken ? null : <Activity mode={isError ? 'hidden' : 'visible'}>{children}</Activity>}
        {isError ? (
          <LoadError
            isOfServer={lastError === errorActions.SERVER_ERROR}
            isOffline={connectionType === 'none'}
            onRetry={this.retry}
          />
        ) : null}
      </>
    )
  }
}

export const ErrorBoundary = connector(BaseErrorBoundary)
