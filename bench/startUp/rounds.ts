export interface LoadedRequest {
  readonly path: string
  /** When it went out, in milliseconds after the request of the page. */
  readonly from: number
  readonly to: number
  readonly bytes: number
}

/**
 * The requests by rounds: each had to wait for one of the round before it. Where every answer takes
 * equally long, what began after another's end did so because it needed it. What was there sooner
 * came from the browser itself.
 */
export const roundsOf = (requests: readonly LoadedRequest[], latency: number) => {
  const rounds: LoadedRequest[][] = []
  // A clock may round the latency down.
  const asked = requests.filter(({ from, to }) => to - from > latency * 0.9)
  for (const request of asked.sort((one, other) => one.from - other.from)) {
    const before = rounds.findLastIndex((round) => round.some(({ to }) => to <= request.from))
    const round = rounds[before + 1]
    if (round) round.push(request)
    else rounds.push([request])
  }
  return rounds
}
