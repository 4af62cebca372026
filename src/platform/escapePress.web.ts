/** For a `Modal`: whoever uses a keyboard leaves it by Escape. */
export const escapePress = (onPress: () => void): object => ({ onRequestClose: onPress })
