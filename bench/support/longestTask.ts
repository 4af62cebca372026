import type { Page } from 'playwright-core'

interface TraceEvent {
  readonly name: string
  /** Processor time in microseconds. */
  readonly tdur?: number
  /** Total time in microseconds. */
  readonly dur?: number
  readonly pid: number
  readonly tid: number
  readonly args?: { readonly name?: string }
}

/** The page's longest task during `act`, in ms. */
export const longestTask = async (page: Page, act: () => Promise<void>) => {
  const browser = page.context().browser()
  if (!browser) throw new Error('The browser is gone')
  await browser.startTracing(page, { categories: ['toplevel', '__metadata'] })
  await act()
  const trace: { readonly traceEvents: readonly TraceEvent[] } = JSON.parse(
    String(await browser.stopTracing()),
  )
  const pageThreads = new Set(
    trace.traceEvents
      .filter(({ args }) => args?.name === 'CrRendererMain')
      .map(({ pid, tid }) => `${pid} ${tid}`),
  )
  const tasks = trace.traceEvents.filter(
    ({ name, pid, tid }) => name.endsWith('RunTask') && pageThreads.has(`${pid} ${tid}`),
  )
  if (!tasks.length) throw new Error('The trace has no tasks')
  // In virtual machines `tdur` can be too high, so it is limited by `dur`.
  return Math.max(...tasks.map(({ dur = 0, tdur = dur }) => Math.min(dur, tdur))) / 1000
}
