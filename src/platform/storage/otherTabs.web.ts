/**
 * Filters the window's `storage` events by key; null means removed.
 */
export const onStoredElsewhere = (key: string, listener: (text: string | null) => void): void =>
  window.addEventListener('storage', (change) => {
    if (change.key === key) listener(change.newValue)
  })
