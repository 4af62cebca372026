/*
 * Decides whether a feature is on by asking three maps in turn: overrides kept on the device,
 * values from the server's configuration, and the defaults given to setup. A start calls setup and
 * then initialize, which reads the first two sources and hands them to take. Changed overrides
 * pass through saveOverrides to storage and then to take, which raises a counter when the values
 * differ. Storage, system and version are static, so the latest setup applies to all instances.
 */
import satisfies from 'semver/functions/satisfies'
import { textStorage } from '@/platform/storage/storage'
import { appVersion, platformName } from '@/platform/system/device'
import { observed } from '@/util/observed'
import { parseJson } from '@/util/parseJson'
import { isRecord } from '@/util/values'
import { appEnv, appEnvironmentName } from '../buildEnvironment'
import { BootstrapService } from '../services/BootstrapService'
import { Service } from '../services/Service'
import { FEATURES_PREFIX, type FeatureDefinition } from './features'

const OVERRIDES_KEY = 'qor.feature.flags.overrides'

interface Override {
  readonly enabled: boolean
  readonly content?: unknown
}

type Overrides = ReadonlyMap<string, Override>

interface Options {
  readonly features: readonly FeatureDefinition[]
  readonly storage?: Pick<typeof textStorage, 'getItem' | 'setItem'>
  readonly deviceOperatingSystem?: string
  readonly deviceVersion?: string
}

const isOverride = (value: unknown): value is Override =>
  isRecord(value) && typeof value.enabled === 'boolean'

/**
 * Drops entries without a boolean `enabled` and gives an empty map for anything that isn't a
 * record, so damaged data leaves the decision to the server and the defaults.
 */
const readOverrides = (stored: unknown): Overrides =>
  new Map(
    Object.entries(isRecord(stored) ? stored : {}).flatMap(([key, value]) =>
      isOverride(value) ? [[key, value]] : [],
    ),
  )

/**
 * Tells which features are on. A developer's override wins over the server's value, and that over
 * the feature's default. A feature with none of them is off.
 */
export class FeatureService extends Service {
  static override readonly dependencies = [BootstrapService]
  /**
   * Static fields are set from top to bottom, so this instance exists before the storage and
   * device values below. Nothing that runs during construction can use them.
   */
  static readonly shared = new FeatureService()

  private static storage: NonNullable<Options['storage']> = textStorage
  private static deviceOperatingSystem: string = platformName
  private static deviceVersion = appVersion

  /** Counts the changes since the app has started. */
  readonly changes = observed(0)

  private defaults: ReadonlyMap<string, FeatureDefinition['defaultEnabled']> = new Map()
  private serverValues: ReadonlyMap<string, boolean> = new Map()
  private overrides: Overrides = new Map()

  /** Whether the flag is on for this app version; null if the value doesn't say. */
  static parseBootstrapValue(value: unknown): boolean | null {
    if (typeof value === 'boolean') return value
    if (typeof value !== 'string') return null
    if (value === 'true' || value === 'false') return value === 'true'
    const rule = parseJson(value)
    if (!isRecord(rule)) return null
    const system = FeatureService.deviceOperatingSystem.toLowerCase()
    const holds = (outcome: 'true' | 'false') => {
      // The range for the system comes before the general one: on Android, `true.android` is tried
      // before `true`. An empty range for the system also falls back to the general one.
      const versions = rule[`${outcome}.${system}`] || rule[outcome]
      return (
        typeof versions === 'string' &&
        versions !== '' &&
        satisfies(FeatureService.deviceVersion, versions)
      )
    }
    // Tried first, so true wins where both ranges hold. With `{"true":">=6.0.0"}` in version 5.0.0
    // neither holds, and null instead of false lets the next source decide.
    if (holds('true')) return true
    return holds('false') ? false : null
  }

  /** The flags that a configuration sets. */
  static formatBootstrap(
    configuration: Readonly<Record<string, unknown>> | null | undefined,
  ): ReadonlyMap<string, boolean> {
    const flags = new Map<string, boolean>()
    for (const [key, value] of Object.entries(configuration ?? {})) {
      const isOn = key.startsWith(FEATURES_PREFIX)
        ? FeatureService.parseBootstrapValue(value)
        : null
      // An unreadable value is left out, not stored as false, so that the default still applies.
      // The entry `features.watch` with the value 'true' becomes `watch` with true.
      if (isOn !== null) flags.set(key.slice(FEATURES_PREFIX.length), isOn)
    }
    return flags
  }

  setup({
    features,
    storage = textStorage,
    deviceOperatingSystem = platformName,
    deviceVersion = appVersion,
  }: Options): void {
    this.defaults = new Map(features.map(({ defaultEnabled, key }) => [key, defaultEnabled]))
    FeatureService.storage = storage
    FeatureService.deviceOperatingSystem = deviceOperatingSystem
    FeatureService.deviceVersion = deviceVersion
  }

  /** Call it again after reloading the configuration. */
  override async initialize(): Promise<void> {
    // Read before the wait for storage, so a configuration that is replaced in the meantime takes
    // effect only with another call.
    const serverValues = FeatureService.formatBootstrap(BootstrapService.shared.configValue)
    // If the overrides can't be read, the app starts without them.
    const stored = await FeatureService.storage.getItem(OVERRIDES_KEY).catch(() => null)
    this.take(serverValues, readOverrides(parseJson(stored ?? '')))
  }

  isKeyEnabled(key: string): boolean {
    // Only a missing value passes the question on. An override of false therefore ends the search,
    // even if the server says true.
    return (
      this.overrides.get(key)?.enabled ?? this.serverValues.get(key) ?? this.defaultValueForKey(key)
    )
  }

  isFeatureEnabled(feature: FeatureDefinition): boolean {
    return this.isKeyEnabled(feature.key)
  }

  /** The content of an override that is on. */
  contentForKey(key: string): unknown {
    const override = this.overrides.get(key)
    return override?.enabled ? (override.content ?? null) : null
  }

  defaultValueForKey(key: string): boolean {
    const value = this.defaults.get(key)
    const build = appEnvironmentName(appEnv())
    // If the default has a value for each kind of build, a kind that isn't listed gives undefined
    // here and ends as off.
    const own = typeof value === 'object' && build ? value[build] : value
    return FeatureService.parseBootstrapValue(own) ?? false
  }

  toggleKey(key: string, enabled: boolean, content?: unknown): Promise<Overrides> {
    // Changes a copy, so the current overrides still hold if storing fails.
    return this.saveOverrides(new Map(this.overrides).set(key, { content, enabled }))
  }

  clearValue(key: string): Promise<Overrides> {
    this.overrides = new Map([...this.overrides].filter(([other]) => other !== key))
    return this.saveOverrides(this.overrides)
  }

  clearValues(): Promise<Overrides> {
    return this.saveOverrides(new Map())
  }

  private take(serverValues: typeof this.serverValues, overrides: Overrides): void {
    const toText = () => JSON.stringify([[...this.serverValues], [...this.overrides]])
    // Has to be written out before the fields are replaced. Comparing the texts keeps a reload
    // with equal values from raising the counter; the same entries in another order do count as a
    // change.
    const before = toText()
    this.serverValues = serverValues
    this.overrides = overrides
    if (this.isInitialized() && toText() !== before) this.changes.set(this.changes.get() + 1)
  }

  private async saveOverrides(overrides: Overrides): Promise<Overrides> {
    const text = JSON.stringify(Object.fromEntries(overrides))
    // Comes before take: if storing fails, the caller gets the error and the counter stays as it
    // is.
    await FeatureService.storage.setItem(OVERRIDES_KEY, text)
    this.take(this.serverValues, overrides)
    return overrides
  }
}
