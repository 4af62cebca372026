/** For ads in the stories that open when a player's picture is tapped. */
export const AVATAR_AD = { iuSection: 'video/addplayer', title: 'landing' }
