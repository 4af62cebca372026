/** What a user sees in a test; the targeting service may add members of its own. */
export type Experience = Readonly<Record<string, unknown>>

export interface AbTestTarget {
  /** Also the name of the location that the targeting service knows. */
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
