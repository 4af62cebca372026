/** How much of a video has been watched, from 0 to 100. */
export const viewedTimeToPercentage = (viewed: number, duration: number) =>
  duration === 0 ? 0 : Math.min(100, (100 * viewed) / duration)
