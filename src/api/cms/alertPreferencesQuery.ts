/*
 * Joins one shared field list to three groups of alerts and bundles the query with the names that
 * `Instance` needs to request it.
 */
import { InstanceNamespaceSchemas, InstanceNamespaces } from './namespaces'

export const alertPreferencesItemQuery = '{defaultNotification,displayName,type{key,value},value}'

/**
 * The line breaks are only for reading: `buildViewer` removes all whitespace before sending.
 */
export const alertPreferencesQuery = `{
  alertsEnabled${alertPreferencesItemQuery},
  leagueAlerts${alertPreferencesItemQuery},
  teamAlerts${alertPreferencesItemQuery}
}`

/** The request for the alerts that this app offers. */
export const alertPreferences = {
  instanceNamespace: InstanceNamespaces.MOBILE,
  schemaName: 'AlertPreferences',
  schemaNamespace: InstanceNamespaceSchemas.MOBILE,
  schemaQuery: alertPreferencesQuery,
}
