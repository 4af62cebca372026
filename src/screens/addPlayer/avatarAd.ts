/** Tells advertisers that a player's stories play while the user adds a player. */
export const AVATAR_AD = { iuSection: 'video/addplayer', title: 'landing' }
