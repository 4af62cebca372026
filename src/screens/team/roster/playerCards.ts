/** Tells advertisers that a player's stories play on a team's roster. */
export const playerCardAd = (categoryId: string) => ({
  categoryId,
  iuSection: 'video/myteam/roster',
  title: 'roster',
})
