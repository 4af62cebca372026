/** A variant of an A/B test. The targeting service may add fields to those in `AB_TEST_TARGETS`. */
export type Experience = Readonly<Record<string, unknown>>

export interface AbTestTarget {
  /** Also the test's name in the targeting service, which calls it a location. */
  readonly id: string
  readonly title: string
  readonly experiences: Readonly<Record<string, Experience>>
}

export const AB_TESTS = { WATCH_LIVE_HOME_CTA: 'qor_vuzazad_watch_live_home_cta' } as const

export const AB_TEST_TARGETS: readonly AbTestTarget[] = [
  {
    id: AB_TESTS.WATCH_LIVE_HOME_CTA,
    title: 'Watch Live Home CTA',
    experiences: {
      A: { id: 'A', title: 'App Default', description: 'No button' },
      B: {
        id: 'B',
        title: 'Watch Button CTA',
        description: 'Display CTA for watch on home screen when live games are available',
      },
    },
  },
]
