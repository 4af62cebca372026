/** The CMS's namespaces for instances, by product. */
export const InstanceNamespaces = {
  MOBILE: 'MOBILE.ZDP',
  WEB: 'WEB.ZDP',
  EXPERIENCE: 'EXPERIENCE',
} as const

/** The CMS's namespaces for types. */
export const InstanceNamespaceSchemas = {
  MOBILE: 'MOBILE',
  WEB: 'WEB',
  EXPERIENCE: 'EXPERIENCE.SCHEMA',
} as const
