import type { Page } from 'playwright-core'

interface TraceEvent {
  readonly name: string
  /** Microseconds of work, without the waits for a processor that others keep busy. */
  readonly tdur?: number
  /** Microseconds until it was over. */
  readonly dur?: number
  readonly pid: number
  readonly tid: number
  readonly args?: { readonly name?: string }
}

/** Milliseconds of the longest task that kept the page busy while something was done with it. */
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
  if (!tasks.length) throw new Error('The browser told of no tasks')
  // In a virtual machine the clock of a thread may jump, and no work takes longer than it took.
  return Math.max(...tasks.map(({ dur = 0, tdur = 0 }) => Math.min(dur, tdur))) / 1000
}
