import { LIBRARIES } from './libraries'
import type { Members } from './members'
import { missingMembers, recordingMissing } from './missing'
import { REACT_NATIVE } from './reactNative'

const MODULES: Readonly<Record<string, Members>> = { ...REACT_NATIVE, ...LIBRARIES }

/** Returns null for an unknown module, as a real phone does for modules of other systems. */
export const findModule = (name: string) => {
  const members = MODULES[name]
  if (members) return recordingMissing(name, members)
  missingMembers.add(name)
  return null
}
