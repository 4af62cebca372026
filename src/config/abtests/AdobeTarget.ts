import { abTests, type TargetRequest } from '@/platform/services/abTests'
import { isStagingBuild } from '../buildEnvironment'

type Parameters = Readonly<Record<string, string>>

const ANSWER_LIMIT = 500

/** Adds "_stage" to an A/B test's name unless the build is public. This app doesn't use it. */
export const getLocation = (location: string): string =>
  isStagingBuild() ? `${location}_stage` : location

/** All results in order; `fallback` replaces those that take longer than `ms`. */
export const raceAll = <Result, Fallback>(
  pending: readonly Promise<Result>[],
  ms: number,
  fallback: Fallback,
): Promise<(Result | Fallback)[]> =>
  Promise.all(
    pending.map(
      (promise) =>
        new Promise<Result | Fallback>((resolve, reject) => {
          const timer = setTimeout(() => resolve(fallback), ms)
          promise.then(resolve, reject).finally(() => clearTimeout(timer))
        }),
    ),
  )

/** Asks the targeting service which variants this user sees. */
export const AdobeTarget = {
  targetLoad(location: string, parameters: Parameters = {}, defaultContent = '') {
    let onAnswer: TargetRequest['onAnswer'] = () => undefined
    const content = new Promise<unknown>((resolve) => {
      onAnswer = (error, answer) => resolve(error ? defaultContent : answer)
    })
    const request: TargetRequest = { defaultContent, location, onAnswer, parameters }
    return { content, request }
  },

  /** Sends the requests. Returns the pending answers in the order of `locations`. */
  ask(locations: readonly string[], parameters?: readonly Parameters[]): Promise<unknown>[] {
    if (parameters && parameters.length !== locations.length) {
      throw new Error('if params is passed in, it must be of same length as targets')
    }
    if (!locations.length) return []
    const loads = locations.map((location, index) =>
      AdobeTarget.targetLoad(location, parameters?.[index]),
    )
    abTests.retrieveLocationContent(loads.map(({ request }) => request))
    return loads.map(({ content }) => content)
  },

  /** Answers that are late become ''. */
  async contentsOf(answers: readonly Promise<unknown>[]): Promise<unknown[]> {
    const contents = await raceAll(answers, ANSWER_LIMIT, null)
    return contents.map((content) => content ?? '')
  },

  async loadTargets(
    locations: readonly string[],
    parameters?: readonly Parameters[],
  ): Promise<unknown[]> {
    return AdobeTarget.contentsOf(AdobeTarget.ask(locations, parameters))
  },
}
