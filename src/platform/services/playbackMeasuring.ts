type Settings = Readonly<Record<string, unknown>>

/**
 * A service that follows a player by itself, and learns from us what that plays. It keeps its
 * failures to itself.
 */
export interface MeasuringConnector {
  readonly update: (metadata: Settings) => void
  /** The same stream shows another program, which is counted apart. */
  readonly stopAndStartNewSession: (metadata: Settings) => void
  readonly destroy: () => void
}

type Name =
  'adobe' | 'anvato' | 'anvatoBeaconing' | 'comscore' | 'conviva' | 'nativePlayer' | 'nielsen'

/** Our builds come without these services: none connects. */
export const connectMeasuring = (
  _name: Name,
  _settings: Settings,
): MeasuringConnector | undefined => undefined
