import { Share } from 'react-native'

interface Shared {
  readonly message: string
  readonly title: string
}

/** Opens the system's share sheet. */
export const share = ({ message, title }: Shared) => Share.share({ message, title })
