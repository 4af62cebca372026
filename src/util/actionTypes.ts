type Phase = 'PENDING' | 'SUCCESS' | 'FAILURE'

type Types<Prefix extends string, Key extends string> = {
  readonly [K in Key]: `${Prefix}${K}`
}

/** Names of plain actions: `actionTypes('LEAGUE_', ['START'])` is `{ START: 'LEAGUE_START' }`. */
export const actionTypes = <const Prefix extends string, const Key extends string>(
  prefix: Prefix,
  keys: readonly Key[],
) => Object.fromEntries(keys.map((key) => [key, `${prefix}${key}`])) as Types<Prefix, Key>

/** Three types for each asynchronous operation: pending, success and failure. */
export const asyncActionTypes = <const Prefix extends string, const Operation extends string>(
  prefix: Prefix,
  operations: readonly Operation[],
): Types<Prefix, `${Operation}_${Phase}`> =>
  actionTypes(
    prefix,
    operations.flatMap((operation): `${Operation}_${Phase}`[] => [
      `${operation}_PENDING`,
      `${operation}_SUCCESS`,
      `${operation}_FAILURE`,
    ]),
  )

/** The operation names in a table of action types. */
export type OperationOf<Table> = {
  [Key in keyof Table]: Key extends `${infer Operation}_PENDING` ? Operation : never
}[keyof Table]

export interface OperationTypes {
  readonly pending: string
  readonly success: string
  readonly failure: string
}

/** The types of an operation whose name is known only at run time. */
export const typesOfOperation = (
  table: Readonly<Record<string, string>>,
  operation: string,
): OperationTypes => {
  const typeOf = (phase: Phase) => {
    const type = table[`${operation}_${phase}`]
    if (!type) throw new Error(`No action type ${operation}_${phase}`)
    return type
  }
  return { pending: typeOf('PENDING'), success: typeOf('SUCCESS'), failure: typeOf('FAILURE') }
}

export const operationTypes = <Table extends Readonly<Record<string, string>>>(
  table: Table,
  operation: OperationOf<Table> & string,
) => typesOfOperation(table, operation)
