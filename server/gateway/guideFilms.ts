/** A video that explains something, filmed for phones held upright. */
interface GuideFilm {
  /** Also the id under which it plays. */
  readonly slug: `story-${string}`
  readonly title: string
  readonly description: string
  /** Icon on its picture, by its name in the icon package. */
  readonly mark: string
}

/** Introduces the premium tools; the configuration puts it on their first page. */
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
