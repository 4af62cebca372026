/** Ads in the stories that play from a player's picture. */
export const playerCardAd = (categoryId: string) => ({
  categoryId,
  iuSection: 'video/myteam/roster',
  title: 'roster',
})
