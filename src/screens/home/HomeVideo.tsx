import type { ComponentProps } from 'react'
import { FilmPlayer } from '@/video/FilmPlayer'

const HOME = {
  adConfig: { iuSection: 'video/home', section: 'home', title: 'landing' },
  analytics: { pageDetail: 'landing', siteSection: 'home', siteSubsection: 'home' },
}

/** The films among the stories, one after the other. */
export const HomeVideo = (films: Omit<ComponentProps<typeof FilmPlayer>, keyof typeof HOME>) => (
  <FilmPlayer {...HOME} {...films} />
)
