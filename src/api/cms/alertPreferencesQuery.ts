// Apart from the other queries, since this is the one that the app itself sends.

export const alertPreferencesItemQuery = '{defaultNotification,displayName,type{key,value},value}'

export const alertPreferencesQuery = `{
  alertsEnabled${alertPreferencesItemQuery},
  leagueAlerts${alertPreferencesItemQuery},
  teamAlerts${alertPreferencesItemQuery}
}`
