import { getStore } from '@/store/getStore'

const FIELDS = ['status', 'error', 'errors', 'connectionType', 'environment', 'lastError']

/** Status and errors of all slices, for the report of a failed start. */
export const getAppStateStatus = (): Readonly<Record<string, unknown>> =>
  Object.fromEntries(
    Object.entries(getStore().getState()).flatMap(([name, slice]) =>
      FIELDS.map((field) => [`${name}.${field}`, Reflect.get(slice, field)] as const).filter(
        ([, value]) => value,
      ),
    ),
  )
