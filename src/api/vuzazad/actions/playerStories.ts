/*
 * Requests recent story videos from the content gateway and records which ones were watched. The
 * load needs a user token and passes its list on as the whole payload. Marking a video as watched
 * is a plain action without a request.
 */
import { startOfMinute } from 'date-fns/startOfMinute'
import { subDays } from 'date-fns/subDays'
import {
  VideosStoriesGetAvailableToEnum,
  VideosStoriesGetPublishedToEnum,
} from '@/api/gateway/content/apis/codeTables'
import { StoriesVerticalVideo } from '@/api/gateway/content/apis/StoriesVerticalVideoApi'
import { playerActions } from '@/store/actionTypes/player'
import { asyncAction } from '@/store/asyncAction'
import { doesExist } from '@/util/values'
import { playerOperation, replyAlone } from './operation'

const DAYS_SHOWN = 7

/** Loads QOR's vertical videos of the last seven days. */
export const getStoryVideos = asyncAction({
  types: playerOperation('GET_VUZAZAD_STORY_VIDEOS'),
  call: async (_, { userToken }) => {
    if (!userToken) throw new Error('Invalid client token')
    // The start is cut to the full minute, so loads within one minute ask for the same period: at
    // 10:15:42 on 8 May it is 10:15:00 on 1 May, local time.
    const page = await StoriesVerticalVideo({ authToken: userToken }).videosStoriesGet({
      availableTo: VideosStoriesGetAvailableToEnum.VUZAZAD_BACKEND,
      publishedTo: VideosStoriesGetPublishedToEnum.VUZAZAD,
      publishTimestampStart: startOfMinute(subDays(new Date(), DAYS_SHOWN)).toISOString(),
    })
    // A reply without a page or without `items` gives an empty list, not a failure.
    return (page?.items ?? []).filter(doesExist)
  },
  toPayload: replyAlone,
  failure: 'silent',
})

/** Marks a story as watched, on this device only. */
export const setWatchedStoryVideo = (storyVideoId: string) => ({
  type: playerActions.SET_WATCHED_STORY_VIDEO_SUCCESS,
  payload: { storyVideoId },
})
