/** For ads in the stories behind the players' pictures. */
export const AVATAR_AD = { iuSection: 'video/addplayer', title: 'landing' }
