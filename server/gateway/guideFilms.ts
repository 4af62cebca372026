/** A vertical video that explains a part of the app. */
interface GuideFilm {
  /** Also the id by which the play service finds the video. */
  readonly slug: `story-${string}`
  readonly title: string
  readonly description: string
  /** Name of the icon on its picture, from `@mdi/svg`. */
  readonly mark: string
}

/** Introduces the premium tools on their dashboard. */
export const TOOLS_FILM: GuideFilm = {
  slug: 'story-better-lineup',
  title: 'Get a better lineup in a minute',
  description: 'See how the tools work',
  mark: 'clipboard-play',
}

export const GUIDE_FILMS = [TOOLS_FILM]

export const guideFilmItem = (origin: string, { description, slug, title }: GuideFilm) => ({
  id: slug,
  type: 'video',
  title,
  description,
  duration: 15,
  mcpPlaybackId: slug,
  // The app replaces the placeholder with the size that it needs.
  thumbnail: {
    thumbnailUrl: `${origin}/pictures/illustrations/${slug}.png?size={formatInstructions}`,
  },
  tags: [],
})
