/** Reports changes by other browser tabs. An Android app has none. */
export const onStoredElsewhere = (_key: string, _listener: (text: string | null) => void): void =>
  undefined
