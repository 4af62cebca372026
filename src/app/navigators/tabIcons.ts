/**
 * Pictures of the tabs, in pairs for the states `off` and `on`. Each path is written out in full
 * because Metro resolves `require` while bundling, and can't follow a path that is put together at
 * run time.
 */
export const TAB_ICONS = {
  feed: {
    off: require('../../../assets/images/icon-feed--off.png'),
    on: require('../../../assets/images/icon-feed--on.png'),
  },
  team: {
    off: require('../../../assets/images/icon-team--off.png'),
    on: require('../../../assets/images/icon-team--on.png'),
  },
  gameCenter: {
    off: require('../../../assets/images/icon-game-center--off.png'),
    on: require('../../../assets/images/icon-game-center--on.png'),
  },
  players: {
    off: require('../../../assets/images/icon-players--off.png'),
    on: require('../../../assets/images/icon-players--on.png'),
  },
  league: {
    off: require('../../../assets/images/icon-league--off.png'),
    on: require('../../../assets/images/icon-league--on.png'),
  },
}
