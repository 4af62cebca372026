import { askedInVain, noting } from './askedInVain'
import { LIBRARIES } from './libraries'
import type { Members } from './members'
import { REACT_NATIVE } from './reactNative'

const MODULES: Readonly<Record<string, Members>> = { ...REACT_NATIVE, ...LIBRARIES }

/** Returns null for an unknown module, as a real phone does for modules of other systems. */
export const findModule = (name: string) => {
  const members = MODULES[name]
  if (members) return noting(name, members)
  askedInVain.add(name)
  return null
}
