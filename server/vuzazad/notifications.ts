/** Under this id the game's catalogue lists the notifications of the phone app. */
export const APP_ID = '1000'

const GROUPS = { team: 0, league: 1, gameDay: 2, commissioner: 3, optimizer: 4 } as const

type Row = readonly [id: string, group: keyof typeof GROUPS, en: string, es: string]

const ROWS: readonly Row[] = [
  ['1', 'team', 'A starter is injured or out', 'Un titular está lesionado o es baja'],
  ['2', 'team', 'Your lineup has an empty place', 'Tu alineación tiene un puesto vacío'],
  ['3', 'team', 'News about your players', 'Noticias de tus jugadores'],
  ['14', 'team', 'Waiver claims are decided', 'Se resolvieron las solicitudes de waivers'],
  // The trade machine has a switch of its own for this one, and knows it by its id.
  ['4', 'team', 'New trade ideas for your team', 'Nuevas ideas de intercambio para tu equipo'],
  ['5', 'league', 'A trade is offered to you', 'Te proponen un intercambio'],
  ['6', 'league', 'Somebody answers your message', 'Alguien responde a tu mensaje'],
  ['7', 'league', 'A trade in your league', 'Un intercambio en tu liga'],
  ['8', 'gameDay', 'The first game is about to start', 'El primer partido está por empezar'],
  ['9', 'gameDay', 'Your matchup is decided', 'Tu enfrentamiento está decidido'],
  ['10', 'gameDay', 'A big play by one of your players', 'Una gran jugada de uno de tus jugadores'],
  ['11', 'commissioner', 'A trade waits for your review', 'Un intercambio espera tu revisión'],
  ['12', 'commissioner', 'Somebody wants to join your league', 'Alguien quiere unirse a tu liga'],
  ['13', 'optimizer', 'Your best lineup was set', 'Se puso tu mejor alineación'],
  ['15', 'optimizer', 'A backup steps in', 'Entra un suplente'],
]

/** What a team's managers are told until they choose. */
export const USUAL_ALERTS: readonly string[] = ['1', '2', '5', '6', '9', '10']

export const isNotification = (wanted: string) => ROWS.some(([id]) => id === wanted)

export const notificationCatalogue = (language: string) => ({
  notifications: Object.fromEntries(
    ROWS.map(([notificationId, group, en, es]) => [
      notificationId,
      { notificationId, displayName: language === 'es' ? es : en, type: GROUPS[group] },
    ]),
  ),
  applications: { [APP_ID]: { notificationIds: ROWS.map(([id]) => id) } },
})
