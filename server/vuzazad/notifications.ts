/** The app's id in the catalogue of notifications. */
export const APP_ID = '1000'

/**
 * The app gets these numbers as each notification's `type`, so changing one moves its
 * notifications to another group.
 */
const GROUPS = { team: 0, league: 1, gameDay: 2, commissioner: 3, optimizer: 4 } as const

/**
 * The group must be a key of `GROUPS`, so a misspelt one doesn't compile.
 */
type Row = readonly [id: string, group: keyof typeof GROUPS, en: string, es: string]

/**
 * The order here is the order of `notificationIds` in the catalogue, which is why "14" can stand
 * between "3" and "4". The ids themselves are referred to elsewhere, as in `USUAL_ALERTS`, so a
 * row can be moved but shouldn't be renumbered.
 */
const ROWS: readonly Row[] = [
  ['1', 'team', 'A starter is injured or out', 'Un titular está lesionado o es baja'],
  ['2', 'team', 'Your lineup has an empty spot', 'Tu alineación tiene un puesto vacío'],
  ['3', 'team', 'News about your players', 'Noticias de tus jugadores'],
  ['14', 'team', 'Your waiver results are in', 'Ya están los resultados de waivers'],
  // The app's Trade Machine screen has a switch for this notification and finds it by this id.
  ['4', 'team', 'New trade ideas for your team', 'Nuevas ideas de trades para tu equipo'],
  ['5', 'league', 'You get a trade offer', 'Te proponen un trade'],
  ['6', 'league', 'Someone replies to you', 'Alguien te responde'],
  ['7', 'league', 'A trade in your league', 'Un trade en tu liga'],
  ['8', 'gameDay', 'The first game is about to start', 'El primer partido está por empezar'],
  ['9', 'gameDay', 'Your matchup is final', 'Terminó tu enfrentamiento'],
  ['10', 'gameDay', 'A big play by one of your players', 'Una gran jugada de uno de tus jugadores'],
  ['11', 'commissioner', 'A trade needs your review', 'Un trade espera tu revisión'],
  ['12', 'commissioner', 'Someone wants to join your league', 'Alguien quiere unirse a tu liga'],
  ['13', 'optimizer', 'We set your best lineup', 'Pusimos tu mejor alineación'],
  ['15', 'optimizer', 'A backup replaces a starter', 'Un suplente reemplaza a un titular'],
]

/** A team's notifications until its managers choose others. */
export const USUAL_ALERTS: readonly string[] = ['1', '2', '5', '6', '9', '10']

/**
 * Ids are compared as strings, so "1" is known but "01" isn't.
 */
export const isNotification = (wanted: string) => ROWS.some(([id]) => id === wanted)

/**
 * Only exactly "es" gives Spanish, and any other value, such as "es-MX", gives English. The
 * `notifications` object is for lookup: its integer-like keys are listed in ascending order, so
 * the rows' order is found only in `notificationIds`.
 */
export const notificationCatalogue = (language: string) => ({
  notifications: Object.fromEntries(
    ROWS.map(([notificationId, group, en, es]) => [
      notificationId,
      { notificationId, displayName: language === 'es' ? es : en, type: GROUPS[group] },
    ]),
  ),
  applications: { [APP_ID]: { notificationIds: ROWS.map(([id]) => id) } },
})
