/** A film of the editors that explains something, filmed for a phone held upright. */
interface GuideFilm {
  /** It plays under this id, too. */
  readonly slug: `story-${string}`
  readonly title: string
  readonly description: string
  /** The outline in the icon package that its picture shows. */
  readonly mark: string
}

/** What the premium tools are for; the configuration puts it on their first page. */
export const TOOLS_FILM: GuideFilm = {
  slug: 'story-better-lineup',
  title: 'A better lineup in a minute',
  description: 'How the tools read a matchup',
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
  // Whoever shows the picture says here how large it has to be.
  thumbnail: {
    thumbnailUrl: `${origin}/pictures/illustrations/${slug}.png?size={formatInstructions}`,
  },
  tags: [],
})
