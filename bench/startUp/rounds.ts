export interface LoadedRequest {
  readonly path: string
  /** When it was sent, in ms after the page's request. */
  readonly from: number
  readonly to: number
  readonly bytes: number
}

/**
 * Groups requests into rounds: each request waited for one of the previous round. The server delays
 * every answer by `latency`, so a request that started after the end of another one probably needed
 * it. Faster answers didn't come from the server and don't count.
 */
export const roundsOf = (requests: readonly LoadedRequest[], latency: number) => {
  const rounds: LoadedRequest[][] = []
  // Browsers report inexact times, so the latency can seem slightly shorter.
  const asked = requests.filter(({ from, to }) => to - from > latency * 0.9)
  for (const request of asked.sort((one, other) => one.from - other.from)) {
    const before = rounds.findLastIndex((round) => round.some(({ to }) => to <= request.from))
    const round = rounds[before + 1]
    if (round) round.push(request)
    else rounds.push([request])
  }
  return rounds
}
