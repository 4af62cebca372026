/*
 * Supplies the Spanish wording for trades, waivers, player search and filters, and matchups, as
 * one constant object nested like its English counterpart. The English object is used only as a
 * type, under the alias ENGLISH because both modules export PLAYERS, and leaves no import at run
 * time. Code that looks up a text by its path of keys can therefore use the same path in both
 * languages.
 */
import type { PLAYERS as ENGLISH } from '../en/players'
import type { Translated } from '../Translated'

/**
 * The English object is declared "as const", so its own type would accept only 'Pending' for
 * pending; Translated has to loosen that for 'Pendientes' to compile. The placeholders name,
 * count, weeks and week keep their English spelling, since values are matched to them by name:
 * week 5 turns ofWeek into "Las secciones siguientes cubren solo la semana 5." Putting count after
 * a colon in found keeps the wording right for 0, 1 or many. Keys such as rostered or free are
 * identifiers and stay in English.
 */
export const PLAYERS: Translated<typeof ENGLISH> = {
  tradesScreen: {
    noTradesPending: 'No hay trades pendientes',
    noTradesDescription:
      'Refuerza tus puntos débiles: propón un trade por un jugador de otro mánager. Si también le conviene al otro equipo, es más probable que lo aprueben.',
    proposeTrade: 'Proponer trade',
    reviewSuggestions: 'Ver sugerencias',
    backToTrades: 'Volver a los trades',
  },
  waiversScreen: {
    pending: 'Pendientes',
    waiverReport: 'Reporte de waivers',
    noWaiverClaims: 'No tienes solicitudes de waivers',
    noWaiverClaimsDescription:
      'Visita la sección "añadir jugadores" para buscar mejores titulares y más banca',
    learnAboutWaivers: 'Cómo funcionan los waivers',
    waiverPriority: 'Prioridad en waivers',
    nothingToReport: 'Nada que reportar',
    nothingToReportDescription:
      'Regresa cuando se procesen los waivers para ver el reporte completo de tus solicitudes',
  },
  addPlayersScreen: {
    mostAddedPlayers: 'Los más agregados',
    searchResults: 'Resultados de la búsqueda',
    filterResults: 'Resultados del filtro',
    noPlayersMatchSearch: 'Ningún jugador coincide con la búsqueda',
    noPlayersMatchSearchSummary:
      'Busca por el nombre o el apellido del jugador para tener más suerte.',
    noPlayersWatched: 'No estás siguiendo a ningún jugador',
    noPlayersWatchedSummary:
      'Sigue en un solo lugar a los jugadores que te interesan. Para agregarlos a tu lista, toca la bandera en su perfil.',
    noPlayersFoundFilter: 'No se encontraron jugadores',
    noPlayersFoundFilterSummary: 'Prueba con filtros menos específicos para encontrar jugadores.',
    playerAdded: '{{name}} Agregado',
    playerDropped: '{{name}} Liberado',
    viewRoster: 'Ver roster',
    removedFromWatchList: 'Ya no está en tu lista',
    addedToWatchList: 'Agregado a tu lista',
    errorUpdatingWatchList: 'No se pudo actualizar tu lista',
  },
  playerFilter: {
    found: 'Jugadores encontrados: {{count}}',
    statTypes: {
      projectedStats: 'Proyecciones',
      stats: 'Estadísticas',
      researchStats: 'Tendencias',
    },
    statuses: {
      available: 'Disponibles',
      all: 'Todos los jugadores',
      watchlist: 'Mi lista',
      rostered: 'Ocupados',
      free: 'Agentes libres',
      waivers: 'En waivers',
    },
    searchByName: 'Busca por nombre',
    lastNWeeks: 'Últimas {{weeks}} semanas',
    restOfSeason: 'Resto de la temporada',
  },
  matchupRecap: { ofWeek: 'Las secciones siguientes cubren solo la semana {{week}}.' },
  matchupScreen: { scoreboard: 'Marcador' },
  scoreboard: { minRemaining: 'Min. restantes' },
}
