/** Calls back when another browser tab changes a stored text. An Android app has no tabs. */
export const onStoredElsewhere = (_key: string, _listener: (text: string | null) => void): void =>
  undefined
