/*
 * Finds the two pictures for a story's credits, reading the app's configuration by the author's
 * and the show's name.
 */
import { useSelector } from 'react-redux'
import { getConfigJSON } from '@/config/bootstrap/selectors'
import type { RootState } from '@/store/types'
import { textOrEmpty } from '@/util/conversions'
import { isRecord } from '@/util/values'
import type { Story } from '../VerticalVideo'

const pictureOf = ({ configState }: RootState, key: string, name: string | undefined) => {
  const pictures = getConfigJSON({ configState, key })
  return name && isRecord(pictures) ? textOrEmpty(pictures[name]) : ''
}

/**
 * Pictures of the story's author and sponsor: from the story, or else from the app's configuration.
 */
export const useStoryPictures = (story: Story) => {
  const { authorName, showName } = story
  // The selector returns a text, not a new object, so the component renders again only when that
  // text changes.
  const author = useSelector((state: RootState) => pictureOf(state, 'stories.authors', authorName))
  const sponsor = useSelector((state: RootState) => pictureOf(state, 'stories.sponsors', showName))
  // With `||`, an empty address in the story also falls back to the configured picture, which `??`
  // would not do.
  return {
    authorImageUrl: story.authorImageUrl || author,
    sponsorImageUrl: story.sponsorImageUrl || sponsor,
  }
}
