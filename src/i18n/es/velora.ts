/*
 * Carries the Spanish texts for the premium tools: waiver suggestions, the trade machine, the
 * lineup assistant and the adaptive draft ranking. Everything sits under a single velora key, so
 * that key is part of the path to each text. Besides single strings there are lists: trade
 * messages, loading messages, and help topics made of a HEADER and a BODY of one or more
 * paragraphs. The English object serves only as the type to check against, is erased on
 * compilation, and is renamed because both modules export VELORA. Keys stay as in English,
 * including the capitalized ones under tabs; only the values are translated.
 */
import type { VELORA as ENGLISH } from '../en/velora'
import type { Translated } from '../Translated'

/**
 * Order carries meaning in tradesText: its entries stand for no, one and several injured players,
 * so a count of 4 belongs to the third entry at index 2, not to index 4. tradeEvaluatedCount ends
 * in a space because another text follows it: counts 90 and 3 give "90 trades evaluados. 3 trades
 * potenciales encontrados." The \n in header splits the title over two lines, whereas tradeMachine
 * is the one-line label. Help headers such as "Cambiar inactivos" and "Puntos de la banca" repeat
 * the titles in lynrixSettings and sortOptions, so change them together. The number in
 * optionsEvaluated is fixed text, not a placeholder.
 */
export const VELORA: Translated<typeof ENGLISH> = {
  velora: {
    tabs: { Waivers: 'Waivers', Trades: 'Trades', Lineup: 'Alineación' },
    dominateYourLeague: '¡Domina tu liga! Prueba el Adaptive Rank en los mock drafts',
    mockDraft: 'Mock Draft',
    tradeMachine: 'Máquina de Trades',
    nobodyToSuggest: 'Sin sugerencias esta semana',
    afterDraft: 'Las sugerencias empiezan después de tu draft.',
    seePlayers: 'Ver Jugadores',
    bestAvailable: 'Los mejores disponibles',
    bestAvailableSection: {
      description:
        'Revisa las recomendaciones de waivers para tu roster de esta semana. O explora con estos filtros:',
      nothing: 'Por ahora no hay sugerencias para tu equipo.',
    },
    seeAll: 'Ver todos',
    notLoaded: {
      backups: 'No pudimos cargar los suplentes',
      players: 'No pudimos cargar los datos de los jugadores',
      team: 'No pudimos cargar tu equipo',
    },
    tradeMachineSection: {
      tradesText: [
        'Ve más allá de los waivers. Cubre los huecos clave de tu roster y dale la vuelta a tu temporada.',
        'Detectamos un hueco en tu roster y encontramos posibles trades para cubrirlo.',
        'Detectamos varios huecos en tu roster y encontramos posibles trades para cubrirlos.',
      ],
      reviewTradeSuggestions: 'Ver trades sugeridos',
    },
    lineupAssistant: 'Asistente de alineación',
    lineupAssistantSection: {
      setLineupMethod: 'Método de alineación:',
      reorderMyBackups: 'Ordenar mis suplentes',
    },
    dashboard: {
      adaptiveRank: 'Adaptive Rank',
      adaptiveRankPurpose: '¡En el draft todo es saber a quién elegir y cuándo!',
      adaptiveRankDescription:
        'Tu Adaptive Rank personal se recalcula después de CADA pick, para que siempre tengas recomendaciones al día.',
      optionsEvaluated: '2,456 opciones evaluadas',
      tryRestOfSeason: '¡Prueba el filtro del resto de la temporada!',
      restOfSeasonLists:
        'Mira listas a tu medida de jugadores que sumarían más puntos que los tuyos esta temporada.',
      findStarter: 'Buscar un titular',
      addBenchDepth: 'Reforzar la banca',
      getMoreWins: 'Sumar victorias',
      noTeam: {
        title: 'Recibe consejos para tu equipo',
        description: 'Únete a una liga o crea la tuya, y estas herramientas te ayudarán a ganarla.',
        waivers:
          'Encuentra jugadores disponibles que ayudarían a tu equipo, y a quién liberar para hacerles lugar.',
        trades: 'Encuentra trades que ayudan a los dos equipos y mira lo que gana cada uno.',
        lineup:
          'Ordena suplentes para los titulares inactivos, o deja que pongamos tu mejor alineación cada semana.',
      },
    },
    lynrixSettings: {
      toolSettings: 'Opciones de la herramienta',
      backups: 'Suplentes',
      noBackups: 'Tu banca está vacía.',
      manual: {
        title: 'Manual',
        subtitle: 'Sin ayuda',
        description: 'Tú haces todos los movimientos del roster.',
      },
      autoSwapInactives: {
        title: 'Cambiar inactivos',
        subtitle: 'Algo de ayuda',
        description: 'Que una baja de último minuto no te arruine la semana. Ordena tus suplentes.',
      },
      autoOptimizeLineup: {
        title: 'Optimizar alineación',
        subtitle: 'Ayuda completa',
        description: '¿Sin tiempo? Nosotros ponemos tu mejor alineación.',
      },
      autoOptimizeWarning: {
        title: '¿Perder el orden de tus suplentes?',
        description: 'Ya no podrás decidir qué suplentes entran a tu alineación titular.',
        confirm: 'Sí, activar la optimización',
        cancel: 'Cancelar',
      },
    },
    claimix: {
      bestAvailable: 'Mejores disponibles',
      lineup: 'Alineación',
      starterPoints: 'Puntos de titulares',
      projectedPoints: 'Puntos proyectados',
      nobody: 'No hay sugerencias aquí. Prueba con otro periodo, posición u orden.',
      sortOptions: {
        teamWins: {
          title: 'Victorias',
          description: 'Cambio en las victorias proyectadas de tu equipo',
        },
        starterPoints: {
          title: 'Puntos de titulares',
          description: 'Cambio en los puntos proyectados de tus titulares',
        },
        benchPoints: {
          title: 'Puntos de la banca',
          description: 'Cambio en los puntos proyectados de tu banca',
        },
      },
      loadingMessages: [
        'Preparando tu lista de los mejores jugadores...',
        'Buscando la próxima joya escondida...',
        'Buscando más valor para tu banca en menos tiempo...',
      ],
      statuses: {
        allAvailable: 'Todos los disponibles',
        freeAgents: 'Agentes libres',
        waivers: 'Waivers',
      },
    },
    learnMoreContent: {
      BEST_AVAILABLE: [
        {
          HEADER: 'Puntos de titulares',
          BODY: [
            'Jugadores con una proyección de más puntos que tus titulares actuales. Encuentra refuerzos para esta semana o las siguientes.',
          ],
        },
        {
          HEADER: 'Puntos de la banca',
          BODY: [
            'Jugadores con una proyección de más puntos que los de tu banca actual.',
            'Suma profundidad para las semanas de descanso y las lesiones.',
          ],
        },
        {
          HEADER: 'Victorias',
          BODY: ['Simulamos tus enfrentamientos y te decimos si un jugador te da más victorias.'],
        },
        {
          HEADER: 'Resto de la temporada',
          BODY: [
            'En vez de ver solo esta semana, suma los puntos de un jugador en los partidos que quedan.',
          ],
        },
      ],
      LINEUP_ASSISTANT: [
        {
          HEADER: 'Manual',
          BODY: [
            'Tienes el control total de tu alineación titular. El asistente no hará ningún movimiento por ti.',
          ],
        },
        {
          HEADER: 'Cambiar inactivos',
          BODY: [
            'Tu banca se convierte en una lista de suplentes que puedes ordenar. Elige quién entra primero.',
          ],
        },
        {
          HEADER: 'Optimizar alineación',
          BODY: ['Pone automáticamente la alineación con la proyección más alta.'],
        },
        {
          HEADER: 'Suplentes',
          BODY: [
            'Tu banca se convierte en una lista de suplentes que tú ordenas. Tú decides quién es el siguiente en entrar.',
          ],
        },
      ],
      ADAPTIVE_RANK: [
        {
          HEADER: 'Ranking adaptable del draft',
          BODY: [
            'El Adaptive Rank (AR) es un ranking que se actualiza constantemente y ordena a los jugadores para tu equipo.',
            'Toma en cuenta a los jugadores que ya elegiste, cuántos de los mejores quedan en cada posición y en cuáles hay profundidad y puedes esperar, para que con cada pick te lleves al mejor jugador posible.',
          ],
        },
      ],
    },
    tradeMachineScreen: {
      header: 'Máquina\nde Trades',
      recommendedTrades: '{{tradeCount}} trades recomendados',
      recommendations: 'Recomendaciones',
      restOfSeasonPointDifference:
        'Ve la diferencia de puntos en el Resto de la temporada que un jugador tendría en cada equipo.',
      notifyOfNewTrades: 'Notifícame sobre nuevos trades',
      allHidden:
        'Ocultaste todos los trades. Los que sigan ayudando a los dos equipos volverán la próxima semana.',
      noneFound: 'Por ahora ningún trade ayudaría a los dos equipos.',
      noLeague: 'Abre una de tus ligas para ver trades para tu equipo.',
      notLoaded: 'Ocurrió un error',
      seeLeagues: 'Ver mis ligas',
      tryAgain: 'Intentar de nuevo',
      tradeEvaluatedCount: '{{count}} trades evaluados. ',
      potentialTradeFoundCount: '{{count}} trades potenciales encontrados.',
      analyzeOrDismiss: 'Analiza o desecha',
      analyzeOrDismissDescription:
        'Observa qué tan sesgado está un trade. ¿En qué te ayuda y cómo conseguiste esos puntos?',
    },
  },
}
