/** Tells what another tab of the same browser has stored; an Android app has no tabs. */
export const onStoredElsewhere = (_key: string, _listener: (text: string | null) => void): void =>
  undefined
