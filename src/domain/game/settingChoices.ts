export interface SettingChoice<Value> {
  readonly label: string
  readonly value: Value
}

type Options = Readonly<Record<string, string>> | undefined

/**
 * A setting's choices, in the order of JavaScript's keys: whole numbers sorted, then the others as
 * sent. `unlabelled` is the label of choices without one, which dropdowns would leave out.
 */
export const getSettingChoices = (options: Options, unlabelled = ''): SettingChoice<string>[] =>
  Object.entries(options ?? {}).map(([value, label]) => ({ label: label || unlabelled, value }))

/** The same for settings whose value is a number. */
export const getNumberChoices = (options: Options, unlabelled = ''): SettingChoice<number>[] =>
  getSettingChoices(options, unlabelled).map(({ label, value }) => ({
    label,
    value: Number(value),
  }))
