/** In milliseconds. */
const LONGEST_ANSWER = 12_000

/** What wants an answer, and how long it is waited for. */
export class Calls {
  private readonly answers = new Map<number, (failure: string) => void>()
  private count = 0

  /** Rejects with the reason in words. */
  ask(send: (call: number) => void): Promise<void> {
    const call = ++this.count
    return new Promise((resolve, reject) => {
      const answer = (failure: string) => {
        clearTimeout(limit)
        this.answers.delete(call)
        if (failure) reject(new Error(failure))
        else resolve()
      }
      const limit = setTimeout(() => answer('The television doesn’t answer.'), LONGEST_ANSWER)
      this.answers.set(call, answer)
      send(call)
    })
  }

  answer(call: number, failure: string): void {
    this.answers.get(call)?.(failure)
  }
}
