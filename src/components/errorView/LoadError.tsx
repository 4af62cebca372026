import { Error as ErrorView } from './ErrorView'
import { failureView } from './failureView'

interface Props {
  readonly isOffline: boolean
  readonly onPress: () => void
}

/** The error view of a whole screen. */
export const LoadError = ({ isOffline, onPress }: Props) => (
  <ErrorView {...failureView(isOffline)} onPress={onPress} />
)
