/** Goes with the stories that the players' pictures play. */
export const AVATAR_AD = { iuSection: 'video/addplayer', title: 'landing' }
