interface KeyEvent {
  readonly key: string
  /** The key is held down. */
  readonly repeat: boolean
  readonly preventDefault: () => void
}

/** For controls that aren't buttons: a browser presses those with Enter alone. */
export const spacePress = (onPress: () => void): object => ({
  onKeyDown: (event: KeyEvent) => {
    if (event.key !== ' ') return
    event.preventDefault()
    if (!event.repeat) onPress()
  },
})
