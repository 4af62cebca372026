export interface SettingChoice<Value> {
  readonly label: string
  readonly value: Value
}

type Options = Readonly<Record<string, string>> | undefined

/**
 * What the catalogue offers for a setting. A record lists its whole numbers first and rising, then
 * its other keys as they were sent, and so do the choices. A dropdown leaves out those without a
 * label; `unlabelled` names them.
 */
export const getSettingChoices = (options: Options, unlabelled = ''): SettingChoice<string>[] =>
  Object.entries(options ?? {}).map(([value, label]) => ({ label: label || unlabelled, value }))

/** The same for a setting that is held as a number, which no text equals. */
export const getNumberChoices = (options: Options, unlabelled = ''): SettingChoice<number>[] =>
  getSettingChoices(options, unlabelled).map(({ label, value }) => ({
    label,
    value: Number(value),
  }))
