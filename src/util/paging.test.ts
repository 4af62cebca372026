/*
 * Checks the order of page loads and the states that they report. Each call of `page` stays
 * pending until `answer` resolves it by its index, so a test decides which load finishes first.
 * `seen` collects the reported states, and `answer` returns the latest.
 */
import { createPaging, NOTHING_LOADS, type Paging } from './paging'

const openList = () => {
  const seen: Paging[] = []
  const answers: ((hasCome: boolean) => void)[] = []
  const page = jest.fn(() => new Promise<boolean>((resolve) => answers.push(resolve)))
  const answer = async (index: number, hasCome = true) => {
    answers[index]?.(hasCome)
    // The code after `await run()` continues in microtasks. Waiting for `setImmediate` lets it
    // report its state before `seen` is read.
    await new Promise(setImmediate)
    return seen.at(-1)
  }
  return { ...createPaging((paging) => seen.push(paging)), answer, page, seen }
}

test('reaching the end of a list while a page loads requests no second page', async () => {
  const { answer, loadNext, page } = openList()
  loadNext(page)
  loadNext(page)
  expect(page).toHaveBeenCalledTimes(1)
  expect(await answer(0)).toEqual(NOTHING_LOADS)
})

test('a page that fails is reported, and can be requested again', async () => {
  const { answer, loadNext, page } = openList()
  loadNext(page)
  expect(await answer(0, false)).toEqual({ loading: null, failed: 'next' })
  loadNext(page)
  expect(await answer(1)).toEqual(NOTHING_LOADS)
})

// The second load takes over as the latest, so the first one's failure reports nothing and the
// state stays loading. The second failure counts, and it blocks `loadNext`: `page` still has two
// calls.
test('of two loads of the first page, the newer counts; if it fails, no next page is loaded', async () => {
  const { answer, loadFirst, loadNext, page } = openList()
  loadFirst(page)
  loadFirst(page)
  expect(await answer(0, false)).toEqual({ loading: 'first', failed: null })
  expect(await answer(1, false)).toEqual({ loading: null, failed: 'first' })
  loadNext(page)
  expect(page).toHaveBeenCalledTimes(2)
})
