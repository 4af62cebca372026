const TIME_LIMIT = 10000

/** Whether a server answers at an address, of whatever origin; only a browser can ask this way. */
export const pageAnswers = (url: string): Promise<boolean> =>
  fetch(url, {
    cache: 'no-store',
    method: 'HEAD',
    mode: 'no-cors',
    signal: AbortSignal.timeout(TIME_LIMIT),
  })
    // An answer that nobody reads counts as an aborted request.
    .then((answer) => answer.text())
    .then(
      () => true,
      () => false,
    )
