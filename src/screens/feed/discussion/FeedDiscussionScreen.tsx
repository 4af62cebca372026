/*
 * Shows one discussion with its replies and lets the user answer it. The connector reads the
 * message and the replies from the store, and paging fills the store: the first load fetches the
 * message and its first replies, and later ones add replies from an offset. Two states steer the
 * rest: isWriting lays the field over the list, and outcome tells what became of the last reply.
 * Sending sets the outcome, and writing again or reloading clears it. Loads are tied to the focus
 * and to the selected league still being the one of the discussion.
 */
import { useRef, useState } from 'react'
import { type FlatList, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getMessageComments } from '@/api/vuzazad/actions/feed'
import { Toast } from '@/components/alerts/Toast'
import { narrowColumn } from '@/components/card/cardColumn'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { PagedList } from '@/components/pagedList/PagedList'
import { usePaging } from '@/components/pagedList/usePaging'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { scrollToListEnd } from '@/components/scroll/scrollToListEnd'
import { Text } from '@/components/text/Text'
import { ModalTextInput } from '@/components/textInput/ModalTextInput'
import { LONGEST_MESSAGE } from '@/domain/feed/feedTypes'
import { getMessageComments as getReplies } from '@/domain/feed/selectors'
import type { DiscussionComment } from '@/domain/feed/types'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { useNews } from '@/loading/useRepeatedLoad'
import { useSeasonMoments } from '@/loading/useSeasonMoments'
import { useShown } from '@/loading/useShown'
import { rememberPlace } from '@/navigation/rememberPlace'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { readAsAlert } from '@/platform/system/screenReader'
import { warnOnce } from '@/store/tellFailure'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'
import { getFeedSources } from '../cardProps'
import { POST_FAILURE, useUnsentPost } from '../useUnsentPost'
import { loadDiscussion, messageOf, REPLIES } from './discussion'
import { Message, Reply } from './entries'

interface OfRoute {
  readonly messageId: string
}

const connector = connect(
  () => {
    // Created inside the factory, so that each mounted screen has a memo of its own and two
    // discussions don't displace each other's message.
    const getMessage = memoize(messageOf, Object.is)
    return (state: RootState, { messageId }: OfRoute) => {
      const { feedState, selectedState } = state
      const leagueId = getSelectedLeagueId(selectedState)
      const sources = getFeedSources(state)
      return {
        hasLoaded: sources.feed?.messages?.[messageId] !== undefined,
        leagueId,
        message: getMessage(sources, messageId),
        replies: getReplies({ feedState, leagueId, messageId }),
      }
    }
  },
  { getMessageComments, loadDiscussion, warnOnce },
)

type Props = ConnectedProps<typeof connector> & FocusProps & OfRoute

const FAILURE = 'Error loading discussion'

const keyOf = ({ id }: DiscussionComment) => id

/** A discussion: its first message, the replies, and a field for the user's reply. */
export const BaseFeedDiscussionScreen = (props: Props) => {
  const { hasLoaded, isFocused, message, messageId, replies } = props
  // The league that the discussion belongs to, which can differ from the selected one in the
  // props. All requests use this one.
  const leagueId = useOpenedLeague(isFocused, props.leagueId)
  const reply = useUnsentPost({ leagueId, parentMessageId: messageId })
  const list = useRef<FlatList<DiscussionComment>>(null)
  const [isWriting, setWriting] = useState(false)
  /** After a reply, "posted" keeps the list at its end, and "failed" shows an error. */
  const [outcome, setOutcome] = useState<'posted' | 'failed' | null>(null)
  // Without an offset this is a first load or a refresh, which fetches the message too.
  const { loadFirst, loadNext, paging } = usePaging((offset?: number) =>
    offset === undefined
      ? props.loadDiscussion({ leagueId, messageId })
      : props.getMessageComments({ ...REPLIES, leagueId, offset, parentMessageId: messageId }),
  )

  const load = () => {
    setOutcome(null)
    loadFirst()
  }
  // With 20 replies loaded of 25, more are to come. Without a message the count is 0, so nothing
  // more is asked for.
  const hasMore = replies.length < (message?.commentCount ?? 0)
  const onEndReached = () => {
    // The number of loaded replies is the next offset, which is right because pages come oldest
    // first and without gaps.
    if (hasMore) loadNext(replies.length)
  }
  // False once another league has been selected; the loads below then stay off.
  const isOwnLeague = leagueId === props.leagueId
  useShown(isFocused && isOwnLeague, load)
  useShown(!isFocused, () => setWriting(false))
  const loadNews = () => {
    // With pages still missing, new replies lie beyond them, and fetching from the current offset
    // would just load the next page. Scrolling does that already.
    if (!message || hasMore || paging.loading) return
    // The list no longer scrolls to its end, so that new replies don't interrupt the user's
    // reading.
    setOutcome((last) => (last === 'posted' ? null : last))
    // Starts after the last loaded reply, so just the newer ones are fetched.
    const page = { ...REPLIES, offset: replies.length, parentMessageId: messageId }
    props.getMessageComments({ ...page, leagueId })
  }
  useNews(isFocused && isOwnLeague, loadNews)
  useSeasonMoments(isFocused && isOwnLeague, loadNews)
  // A sent reply may be on a page that hasn't loaded yet.
  useShown(isFocused && outcome === 'posted' && hasMore, onEndReached)

  // Runs whenever the list's content or height changes, since the sent reply isn't in the list yet
  // when sending ends.
  const showPosted = () => {
    if (outcome === 'posted') scrollToListEnd(list.current)
  }
  // Tapping the field also removes the error of a failed reply, and stops the list from being held
  // at its end.
  const onFocus = () => {
    setOutcome(null)
    setWriting(true)
  }
  const submit = async () => {
    // Must come before the sending, because the user may go elsewhere while it lasts.
    const isHere = rememberPlace()
    const isPosted = await reply.send()
    // If the user has left the screen, a notice shows the failure.
    if (!isPosted && !isHere()) props.warnOnce({ message: POST_FAILURE })
    // Set on failure too: the field closes and the error appears above the list, while the unsent
    // text stays in the field.
    setOutcome(isPosted ? 'posted' : 'failed')
    setWriting(false)
  }

  // After a failed load without a message, the screen goes on to offer another try. This return
  // has to stay below the hooks, which must run on every render.
  if (!message && !paging.failed) return <ScreenContainer loading />
  return (
    // Discussions hide the tab bar, which would leave space for the phone's navigation bar.
    <ScreenContainer avoidKeyboard safeBottom>
      <ModalTextInput
        disabled={!message}
        loading={reply.isSending}
        longest={LONGEST_MESSAGE}
        multiline
        onChangeText={(text) => {
          // Changes that the field reports while it is closed don't touch the unsent text.
          if (isWriting) reply.write(text)
        }}
        onFocus={onFocus}
        onHide={() => setWriting(false)}
        onSubmit={submit}
        overlay={isWriting}
        placeholder="Reply"
        value={reply.text}
      >
        {message ? (
          <View style={styles.column}>
            <PagedList
              data={replies}
              failureText={hasLoaded ? 'Couldn’t load replies' : FAILURE}
              header={<Message {...message} />}
              keyExtractor={keyOf}
              onContentSizeChange={showPosted}
              onEndReached={onEndReached}
              // The list changes its height when the field closes.
              onLayout={showPosted}
              onRefresh={load}
              paging={paging}
              ref={list}
              renderItem={({ item }) => <Reply {...item} />}
            />
            {outcome === 'failed' ? (
              // A notice at the bottom would cover the field with the reply.
              <View {...readAsAlert} style={styles.failure}>
                <Toast warning>
                  <Text>{POST_FAILURE}</Text>
                </Toast>
              </View>
            ) : null}
          </View>
        ) : (
          <LoadFailure onPress={load} text={FAILURE} />
        )}
      </ModalTextInput>
    </ScreenContainer>
  )
}

export const FeedDiscussionScreen = withNavigationFocus(connector(BaseFeedDiscussionScreen))

const styles = StyleSheet.create({
  column: { ...narrowColumn, flex: 1 },
  failure: { padding: 8 },
})
