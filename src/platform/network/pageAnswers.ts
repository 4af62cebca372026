const TIME_LIMIT = 10000

/** Whether a server answers at an address of any origin. For browsers only. */
export const pageAnswers = (url: string): Promise<boolean> =>
  fetch(url, {
    cache: 'no-store',
    method: 'HEAD',
    mode: 'no-cors',
    signal: AbortSignal.timeout(TIME_LIMIT),
  })
    // Browsers report a request as aborted if its answer is never read.
    .then((answer) => answer.text())
    .then(
      () => true,
      () => false,
    )
