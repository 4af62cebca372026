type Phase = 'PENDING' | 'SUCCESS' | 'FAILURE'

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
