/*
 * Replaces the wrapped screens with an error view when rendering them throws or when the store
 * holds an error. A caught error sets local state at once and dispatches appError. From then on
 * componentDidUpdate follows lastError in the store, so a retry dispatches resetLastError, and the
 * children return when lastError goes from set to empty.
 */
import { Component, type PropsWithChildren } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { appError, resetLastError } from '@/store/errorSlice'
import type { RootState } from '@/store/types'
import { Error as ErrorView } from './ErrorView'
import { failureView } from './failureView'

const connector = connect(
  ({ errorState, userPreferenceState }: RootState) => ({ errorState, userPreferenceState }),
  { appError, resetLastError },
)

type Props = PropsWithChildren<ConnectedProps<typeof connector>>

interface State {
  readonly isError: boolean
}

/** Shows the error view in place of its screens while a failure stands in the store. */
export class BaseErrorBoundary extends Component<Props, State> {
  static getDerivedStateFromError = (): State => ({ isError: true })

  override state: State = { isError: false }

  override componentDidCatch() {
    this.props.appError()
  }

  override componentDidUpdate(before: Props) {
    const { lastError } = this.props.errorState
    const { isError } = this.state
    if (lastError && !isError) this.setState({ isError: true })
    // Needs the change from set to empty. Just after a caught error, isError is already true while
    // lastError can still be empty; without the look at the earlier props, the failing children
    // would be rendered again.
    if (!lastError && before.errorState.lastError && isError) this.setState({ isError: false })
  }

  retry = () => {
    this.props.resetLastError()
  }

  override render() {
    if (!this.state.isError) return this.props.children
    const { connectionType } = this.props.userPreferenceState
    return <ErrorView {...failureView(connectionType === 'none')} onPress={this.retry} />
  }
}

export const ErrorBoundary = connector(BaseErrorBoundary)
