// What the cards of the team's players and of the free agents below them have in common.

/** Of the stories that a player's picture plays. */
export const playerCardAd = (categoryId: string) => ({
  categoryId,
  iuSection: 'video/myteam/roster',
  title: 'roster',
})
