/** In ms. */
const LONGEST_ANSWER = 12_000

/** Requests that wait for an answer, each with a number. */
export class Calls {
  private readonly answers = new Map<number, (failure: string) => void>()
  private count = 0

  /** Rejects with a message for the user, also if no answer comes within `patience` (in ms). */
  ask(send: (call: number) => void, patience = LONGEST_ANSWER): Promise<void> {
    const call = ++this.count
    return new Promise((resolve, reject) => {
      const answer = (failure: string) => {
        clearTimeout(limit)
        this.answers.delete(call)
        if (failure) reject(new Error(failure))
        else resolve()
      }
      const limit = setTimeout(
        () => answer('Your TV isn’t responding. Check that it’s on.'),
        patience,
      )
      this.answers.set(call, answer)
      send(call)
    })
  }

  answer(call: number, failure: string): void {
    this.answers.get(call)?.(failure)
  }
}
