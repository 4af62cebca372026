import { InstanceNamespaceSchemas, InstanceNamespaces } from './namespaces'

// Apart from the other queries, since this is the one that the app itself sends.

export const alertPreferencesItemQuery = '{defaultNotification,displayName,type{key,value},value}'

export const alertPreferencesQuery = `{
  alertsEnabled${alertPreferencesItemQuery},
  leagueAlerts${alertPreferencesItemQuery},
  teamAlerts${alertPreferencesItemQuery}
}`

/** Which alerts the devices of this app can have. */
export const alertPreferences = {
  instanceNamespace: InstanceNamespaces.MOBILE,
  schemaName: 'AlertPreferences',
  schemaNamespace: InstanceNamespaceSchemas.MOBILE,
  schemaQuery: alertPreferencesQuery,
}
