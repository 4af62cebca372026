/*
 * Loads the targeting service's answers, lays a developer's stored choices over them and looks up
 * the resulting experience. `setup` must come first, then optionally `ask`, then `initialize`.
 * Lookups read `tests`, while `loaded` keeps the state without overrides. Until `initialize` has
 * filled them, a lookup finds no test and gives the default experience.
 */
import { textStorage } from '@/platform/storage/storage'
import { isRecord } from '@/util/values'
import { Service } from '../services/Service'
import { AdobeTarget } from './AdobeTarget'
import type { AbTestTarget, Experience } from './abTestTargets'

export interface ABTest extends AbTestTarget {
  /** Key of one of the experiences; null if the targeting service has sent none in time. */
  readonly experienceType: string | null
}

/** Test id → the experience that a developer wants to see. */
type Overrides = Readonly<Record<string, string>>

const OVERRIDES_KEY = 'qor.abtest.overrides'
const DEFAULT_EXPERIENCE: Experience = { id: '', title: 'n/a' }

/**
 * Keeps only entries with a text value: `{"a":"B","b":2}` becomes `{"a":"B"}`. Anything that isn't
 * a record counts as no overrides.
 */
const textEntries = (stored: unknown): Overrides =>
  Object.fromEntries(
    Object.entries(isRecord(stored) ? stored : {}).filter(
      (entry): entry is [string, string] => typeof entry[1] === 'string',
    ),
  )

/**
 * Takes the first of several answers and parses text as JSON. It throws for invalid JSON and for
 * null, and `parseTargetResponse` relies on that to detect a missing experience.
 */
const readContent = (content: unknown): Experience => {
  const first = Array.isArray(content) && content.length ? content[0] : content
  const read: unknown = typeof first === 'string' ? JSON.parse(first) : first
  if (read === null || read === undefined) throw new Error('No experience')
  return isRecord(read) ? read : {}
}

/** Tells which variant of each A/B test the user sees. */
export class ABTestService extends Service {
  static readonly shared = new ABTestService()

  private targets: readonly AbTestTarget[] = []
  /**
   * Set by `ask`, in the order of the targets at that time. `initialize` matches answers to
   * targets by position, so the targets must not change in between.
   */
  private answers: readonly Promise<unknown>[] | undefined
  private loaded: ReadonlyMap<string, ABTest> = new Map()
  private tests: ReadonlyMap<string, ABTest> = new Map()

  setup(targets: readonly AbTestTarget[]): void {
    this.targets = targets
  }

  /** Sends the requests early, so that `initialize` waits less. */
  ask(): void {
    this.answers = AdobeTarget.ask(this.targetIds())
  }

  override async initialize(): Promise<void> {
    // The time limit starts here and not in `ask`, so an early request has had extra time to be
    // answered.
    const contents = await (this.answers
      ? AdobeTarget.contentsOf(this.answers)
      : AdobeTarget.loadTargets(this.targetIds()))
    this.loaded = new Map(
      this.targets.map((target, index) => [
        target.id,
        this.parseTargetResponse(contents[index], target),
      ]),
    )
    this.tests = this.loaded
    // Must follow the assignment above, because `assign` skips tests that aren't in the map yet.
    await this.updateABTestWithOverrides()
  }

  getABTest(id: string): ABTest | undefined {
    return this.tests.get(id)
  }

  getExperience(id: string): Experience {
    const { experiences = {}, experienceType = null } = this.tests.get(id) ?? {}
    // Override names aren't checked when they are saved, so an unknown one ends in the default
    // here. `hasOwn` keeps names such as "toString" from matching inherited members.
    const isKnown = experienceType !== null && Object.hasOwn(experiences, experienceType)
    return (isKnown && experiences[experienceType]) || DEFAULT_EXPERIENCE
  }

  /** The targeting service can name an experience, change it, or send a new one. */
  parseTargetResponse(content: unknown, target: AbTestTarget): ABTest {
    try {
      // `{"experienceType":"B","title":"Now"}` keeps B's other fields and replaces its title. An
      // answer without a name is filed under "custom". The results are new objects, so the shared
      // target list stays unchanged.
      const { experienceType: named, ...changes } = readContent(content)
      const experienceType = typeof named === 'string' && named ? named : 'custom'
      const experience = { ...target.experiences[experienceType], ...changes }
      const experiences = { ...target.experiences, [experienceType]: experience }
      return { ...target, experiences, experienceType }
    } catch {
      // The target's experiences are kept, so an override can still select one of them.
      return { ...target, experienceType: null }
    }
  }

  async overrideExperience(id: string, experienceType: string): Promise<void> {
    // Adds to the stored choices, since `setOverrides` replaces the whole set. An id without a
    // loaded test is saved all the same, but has no effect on the current tests.
    await this.setOverrides({ ...(await this.getOverrides()), [id]: experienceType })
    this.assign(id, experienceType)
  }

  async updateABTestWithOverrides(): Promise<void> {
    const overrides = await this.getOverrides()
    for (const [id, experienceType] of Object.entries(overrides)) this.assign(id, experienceType)
  }

  /** `{}` if the overrides can't be read. */
  async getOverrides(): Promise<Overrides> {
    try {
      return textEntries(JSON.parse((await textStorage.getItem(OVERRIDES_KEY)) ?? '{}'))
    } catch {
      return {}
    }
  }

  async setOverrides(overrides: Overrides): Promise<void> {
    await textStorage.setItem(OVERRIDES_KEY, JSON.stringify(overrides))
  }

  async clearOverrides(): Promise<void> {
    await this.setOverrides({})
    this.tests = this.loaded
  }

  private targetIds() {
    return this.targets.map(({ id }) => id)
  }

  private assign(id: string, experienceType: string) {
    const test = this.tests.get(id)
    // After loading, `tests` and `loaded` are the same map. Changing it in place would alter
    // `loaded` too, and `clearOverrides` could no longer restore the answers.
    if (test) this.tests = new Map(this.tests).set(id, { ...test, experienceType })
  }
}
