/** Where the CMS keeps the instances of each of the league's products. */
export const InstanceNamespaces = {
  MOBILE: 'MOBILE.ZDP',
  WEB: 'WEB.ZDP',
  EXPERIENCE: 'EXPERIENCE',
} as const

/** And where their types. */
export const InstanceNamespaceSchemas = {
  MOBILE: 'MOBILE',
  WEB: 'WEB',
  EXPERIENCE: 'EXPERIENCE.SCHEMA',
} as const
