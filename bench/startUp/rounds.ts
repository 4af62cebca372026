export interface LoadedRequest {
  readonly path: string
  /** Milliseconds after the request of the page. */
  readonly from: number
  readonly to: number
  readonly bytes: number
}

/**
 * The requests by rounds: each had to wait for one of the round before it. On a network where every
 * answer takes equally long, what began after another's end did so because it needed it.
 */
export const roundsOf = (requests: readonly LoadedRequest[]) => {
  const rounds: LoadedRequest[][] = []
  for (const request of requests.toSorted((one, other) => one.from - other.from)) {
    const before = rounds.findLastIndex((round) => round.some(({ to }) => to <= request.from))
    const round = rounds[before + 1]
    if (round) round.push(request)
    else rounds.push([request])
  }
  return rounds
}
