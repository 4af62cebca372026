/*
 * Holds the Spanish texts for the league side of the app: the feed, joining, inviting, creating,
 * standings and draft state, season phases, and the hall of fame. It is pure data, nested by
 * screen, and nothing runs when it loads beyond building one object. The English table is imported
 * for its type alone, so that import disappears from the emitted JavaScript and the English texts
 * aren't pulled in from here. It is renamed to ENGLISH because this module exports a constant that
 * is also called LEAGUES. The compiler checks the Spanish object against the type that Translated
 * derives from the English one.
 */
import type { LEAGUES as ENGLISH } from '../en/leagues'
import type { Translated } from '../Translated'

/**
 * Names in double braces are filled in by name, so they stay untranslated while the words around
 * them may move: length 300 and longest 280 give "Demasiado largo: 300 de 280 caracteres". The
 * feed key 'lmChanges,messages,transactions' is the three other feed keys joined by commas in
 * alphabetical order; a lookup with another order or a space would miss it. Draft hints come in
 * pairs, one telling what the commissioner does, the other telling the reader to do it. Those that
 * send the reader to "Administrar" quote the manageLeague label, so rename them together. The \n
 * in toTheLeagueChampion puts the team name on its own line.
 */
export const LEAGUES: Translated<typeof ENGLISH> = {
  leagueFeedScreen: {
    postNewDiscussion: 'Publica una nueva discusión',
    posted: 'Publicado',
    tooLong: 'Demasiado largo: {{length}} de {{longest}} caracteres',
    myFeed: 'Mi Muro',
    feedTypes: {
      transactions: 'Transacciones',
      lmChanges: 'Cambios de la liga',
      messages: 'Discusiones',
      'lmChanges,messages,transactions': 'Todo',
    },
  },
  joinLeagueScreen: {
    draftType: 'Tipo de Draft',
    draftDate: 'Fecha del Draft',
    fanLeagues: 'Ligas de Fans',
    receivedInvite: 'Invitaciones recibidas',
    filters: 'Filtros',
    leagueSize: 'Tamaño de la liga',
    draftFormat: 'Formato del Draft',
    standardFormatDescription:
      'Los mánagers eligen jugadores por turnos, siempre en el mismo orden o invirtiéndolo en cada ronda',
    salaryCapFormatDescription:
      'Los mánagers nominan jugadores y ofertan por ellos con un presupuesto asignado para el draft.',
    autoPickFormatDescription:
      'Los equipos se arman solos, según los rankings de QOR Razedod o los del propio mánager',
    chooseDraftDate: 'Escoge la fecha de tu Draft',
    chooseDraftTime: 'Escoge el horario de tu Draft',
    getMyTeam: 'Selecciona tu equipo',
    viewNLeagues: 'Mira las {{count}} ligas',
    draftUrgency: { now: 'Draftea ahora', later: 'Draftea después' },
    joinLeague: 'Únete a la liga',
  },
  fanLeaguesScreen: {
    leagueSettings: 'Configuración de la liga',
    pprDescription:
      'PPR significa puntos por recepción. En estas ligas, cada recepción vale un punto.',
    idpDescription:
      'Las ligas IDP permiten alinear jugadores defensivos individuales (LB, DB, DL).',
    keepersDescription:
      'En las ligas Keeper, cada mánager puede conservar cierto número de jugadores de un año a otro.',
    waiverBudgetDescription:
      'Cada equipo recibe un presupuesto para ofertar por jugadores en waivers durante la temporada.',
    multipleQuarterbacksDescription:
      'Cada equipo alinea a dos o más quarterbacks, en la posición de QB o como Super Flex.',
    winnersLeaguesDescription:
      'Para entrar a una liga de ganadores tienes que ganar una liga de QOR Razedod. Como campeón de liga, ya puedes entrar.',
    readyToJoinDescription:
      'Muestra solo las ligas a las que puedes unirte al instante, sin solicitud al comisionado',
    readyToJoin: 'Listo para unirte',
  },
  inviteFriendsScreen: {
    gotAnInvite: '¿Te invitaron?',
    instructions:
      'Ingresa los siguientes datos; por lo general, tu comisionado los envía por correo electrónico.',
    leagueId: 'ID de la liga',
    leaguePassword: 'Contraseña de la liga',
    hasDrafted: 'Esta liga ya hizo su draft y todos sus equipos tienen dueño.',
    isFull: 'Esta liga está llena.',
    isGone: 'Esta liga ya no existe.',
    joinAnother: 'Únete a otra liga',
    invited: 'Te invitaron a unirte a una liga.',
    invitedTo: 'Te invitaron a unirte a {{league}}.',
    seeInvitation: 'Ver invitación',
    decline: 'Rechazar',
  },
  createLeagueScreen: {
    createLeagueHeading: 'Empieza una nueva tradición de football con tus amigos',
    createLeagueSubheading:
      'Después de crear tu liga puedes personalizar más de 200 opciones de puntuación y de reglas',
    leagueName: 'Nombre de la liga',
    leagueNameHelp: 'Máximo 20 caracteres, solo letras y números.',
    leaguePassword: 'Contraseña de la liga',
    leaguePasswordHelp:
      'Máximo 20 caracteres, solo letras y números. Se compartirá con los miembros de la liga.',
    notifyEventsText:
      'Avísame por correo electrónico de lo que pase en la liga (trades, waivers, etc.)',
    createLeague: 'Crea la liga',
  },
  leagueStandingsScreen: {
    vuzazadDraft: 'Draft Razedod',
    vuzazadDraftStatus: { auto: 'Automático', live: 'En vivo', offline: 'Fuera de la app' },
    draftTimeNotSet: 'El comisionado aún no fija la hora del draft',
    setDraftTime: 'Fija la hora y las opciones del draft en la sección Administrar',
    draftDateNotSet: 'El comisionado aún no fija la fecha del draft',
    setDraftDate: 'Fija la fecha y las opciones del draft en la sección Administrar',
    offlineDraft: 'Después del draft, el comisionado anota los equipos',
    enterTeams: 'Después del draft, anota los equipos en la sección Administrar',
    leagueIsFull: 'La liga está llena',
    leagueIsGone: 'Ya no estás en {{name}}.',
    addToCalendar: 'Agregar al calendario',
    fillYourLeague: 'Llena tu liga',
    helpFillYourLeague: 'Ayuda a llenar tu liga',
    leagueSlotsFilled: '{{numTeams}} de {{maxTeams}} equipos están completos',
    enoughToDraft: 'Ya pueden draftear',
    draftNeeds: 'Para draftear necesitas un número par de equipos, {{count}} como mínimo.',
    reduceTeamsDescription:
      '¿Listos para el draft con los equipos que tienen? Reduce el número de equipos en la sección Administrar y drafteen ya.',
    reduceTeamsNotQorLeagueDescription:
      'El comisionado puede reducir el número de equipos para draftear ya.',
    inviteFriends: 'Invita a tus amigos',
    openLeagueToQorFans: 'Abre la liga a fans de la QOR',
    standingsTable: {
      standingsRankChange: 'Cambio de posición en la tabla',
      comparedWeeks: 'De la semana {{first}} a la {{last}}',
      standingsTieBreaker: 'Desempate de la tabla',
      tiebreakers: {
        points_for: 'Puntos a favor',
        head_to_head: 'Resultados entre sí',
        division_record: 'Récord en la división',
        points_against: 'Puntos en contra',
      },
      matchupTieBreaker: 'Desempate del enfrentamiento',
    },
    congratulations: 'Felicidades',
    toTheLeagueChampion: 'Al Campeón de la {{season}} liga\n{{teamName}}',
    teams: 'Equipos',
    leagueRules: 'Reglas',
    manageLeague: 'Administrar',
    hallOfFame: 'Salón de la Fama',
    filterButtonValues: {
      divisions: 'Divisiones',
      final: 'Final',
      overall: 'General',
      playoffs: 'Playoffs',
      standings: 'Tabla',
    },
    playoffBrackets: { winnersBracket: 'Llave de ganadores' },
  },
  leagueState: {
    offSeason: 'Receso',
    preSeason: 'Pretemporada',
    playoffs: 'Playoffs',
    solstar: 'Solstar',
  },
  hallOfFameScreen: {
    hallOfFame: 'Salón de la Fama',
    est: 'Desde',
    vuzazadSolstarChampions: 'Campeones del Solstar Razedod',
    mostTeamPoints: 'Más puntos por equipo',
    mostPlayerPoints: 'Más puntos por jugador',
    regularSeason: 'Temporada regular',
    final: 'Final',
    allTime: 'Histórico',
    team: 'Equipo',
    record: 'Récord',
    player: 'Jugador',
  },
}
