import { createRef } from 'react'
import { type FlatList, StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { getUserId } from '@/auth/userSelectors'
import { Toast } from '@/components/alerts/Toast'
import { narrowColumn } from '@/components/card/cardColumn'
import { DiscussionPost } from '@/components/feedCards/DiscussionPost'
import { LoadFailure } from '@/components/pagedList/LoadFailure'
import { PagedList } from '@/components/pagedList/PagedList'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { ModalTextInput } from '@/components/textInput/ModalTextInput'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { rgba } from '@/components/theme/rgba'
import { getFeedLeague, getMessageComments } from '@/domain/feed/selectors'
import type { DiscussionComment, FeedMessage } from '@/domain/feed/types'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import { FocusedScreen } from '@/navigation/FocusedScreen'
import { NavigationService } from '@/navigation/NavigationService'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { showAlert } from '@/store/flowSlice'
import type { RootState } from '@/store/types'
import { createPaging, NOTHING_LOADS, type Paging } from '@/util/paging'
import { timeAgo } from '@/util/timeAgo'
import { loadDiscussion, loadReplies, POST_FAILURE, sendPost } from '../feedLoads'
import { unsentReplies } from './unsentReplies'

interface OfRoute {
  readonly messageId: string
}

const connector = connect(
  ({ feedState, selectedState, userState }: RootState, { messageId }: OfRoute) => {
    const leagueId = getSelectedLeagueId(selectedState)
    return {
      comments: getMessageComments({ feedState, leagueId, messageId }),
      leagueId,
      message: getFeedLeague({ feedState, leagueId })?.messages?.[messageId],
      userId: getUserId(userState),
    }
  },
  { loadDiscussion, loadReplies, sendPost, showAlert },
)

type Props = ConnectedProps<typeof connector> & FocusProps & OfRoute

interface State {
  readonly isPosting: boolean
  /** Whether the user's own reply is the latest thing that he did: the list then shows its end. */
  readonly messagePosted: boolean
  readonly overlay: boolean
  readonly paging: Paging
  readonly postFailed: boolean
  readonly textInputValue: string
}

const keyOf = ({ id }: DiscussionComment) => id

const Entry = ({ body, date, team }: Pick<DiscussionComment, 'body' | 'date' | 'team'>) => (
  <View style={styles.entry}>
    <DiscussionPost
      body={body}
      imageUrl={team.imageUrl}
      managerName={team.user.name ?? ''}
      teamName={team.name ?? ''}
      timestamp={timeAgo(date)}
    />
  </View>
)

const renderReply = ({ item }: { readonly item: DiscussionComment }) => <Entry {...item} />

const Message = (message: FeedMessage) => (
  <View style={styles.message}>
    <Entry {...message} />
    <Text style={styles.count}>
      {`${message.commentCount} ${message.commentCount === 1 ? 'Reply' : 'Replies'}`}
    </Text>
  </View>
)

/** One discussion: the message that began it, the replies in their order, and the user's own. */
export class BaseFeedDiscussionScreen extends FocusedScreen<Props, State> {
  override state: State = {
    isPosting: false,
    messagePosted: false,
    overlay: false,
    paging: { ...NOTHING_LOADS, loading: 'first' },
    postFailed: false,
    textInputValue: unsentReplies.get(this.props),
  }

  private isOpen = false
  private leagueId = this.props.leagueId
  private readonly list = createRef<FlatList<DiscussionComment>>()
  private readonly pages = createPaging((paging) => this.setState({ paging }))

  override componentDidMount() {
    this.isOpen = true
    this.load()
  }

  override componentWillUnmount() {
    this.isOpen = false
  }

  /** Whoever turns to another league leaves this one's discussions. */
  override componentDidUpdate() {
    const { leagueId } = this.props
    if (leagueId === this.leagueId) return
    this.leagueId = leagueId
    NavigationService.goBack()
  }

  load = () => {
    const { leagueId, messageId } = this.props
    this.setState({ messagePosted: false })
    this.pages.loadFirst(() => this.props.loadDiscussion({ leagueId, messageId }))
  }

  onEndReached = () => {
    const { comments, leagueId, message, messageId } = this.props
    if (!message || comments.length >= message.commentCount) return
    this.pages.loadNext(() => this.props.loadReplies({ leagueId, messageId }, comments.length))
  }

  private readonly showPosted = () => {
    if (this.state.messagePosted) this.list.current?.scrollToEnd({ animated: false })
  }

  onFocus = () => this.setState({ messagePosted: false, overlay: true, postFailed: false })

  onHideInput = () => this.setState({ overlay: false })

  onChangeText = (textInputValue: string) => {
    if (!this.state.overlay || this.state.isPosting) return
    unsentReplies.keep(this.props, textInputValue)
    this.setState({ textInputValue })
  }

  onSubmit = async () => {
    const discussion = this.props
    const { leagueId, messageId: parentMessageId } = discussion
    const { textInputValue: messageBody } = this.state
    this.setState({ isPosting: true })
    const isPosted = await this.props.sendPost({ leagueId, messageBody, parentMessageId })
    if (isPosted) unsentReplies.keep(discussion, '')
    // Whoever has left meanwhile can't see what this screen says.
    else if (!this.isOpen) this.props.showAlert({ message: POST_FAILURE, type: 'warning' })
    this.setState({
      isPosting: false,
      messagePosted: isPosted,
      overlay: false,
      postFailed: !isPosted,
      textInputValue: isPosted ? '' : messageBody,
    })
  }

  private renderDiscussion() {
    const { comments, message } = this.props
    const { paging, postFailed } = this.state
    if (!message) return <LoadFailure onPress={this.load} text="Error loading discussion" />
    return (
      <View style={styles.column}>
        <PagedList
          data={comments}
          failureText="Error loading replies"
          header={<Message {...message} />}
          keyExtractor={keyOf}
          onContentSizeChange={this.showPosted}
          onEndReached={this.onEndReached}
          // The list shrinks when the field no longer lies over it.
          onLayout={this.showPosted}
          onRefresh={this.load}
          paging={paging}
          ref={this.list}
          renderItem={renderReply}
        />
        {postFailed ? (
          // An alert of the app's would cover the reply, which is still in its field.
          <View accessibilityRole="alert" style={styles.failure}>
            <Toast warning>
              <Text>{POST_FAILURE}</Text>
            </Toast>
          </View>
        ) : null}
      </View>
    )
  }

  override render() {
    const { message } = this.props
    const { isPosting, overlay, paging, textInputValue } = this.state
    if (!message && paging.loading) return <ScreenContainer loading />
    return (
      <ScreenContainer avoidKeyboard>
        <ModalTextInput
          disabled={!message || isPosting}
          multiline
          onChangeText={this.onChangeText}
          onFocus={this.onFocus}
          onHide={this.onHideInput}
          onSubmit={this.onSubmit}
          overlay={overlay}
          placeholder="Reply"
          value={textInputValue}
        >
          {this.renderDiscussion()}
        </ModalTextInput>
      </ScreenContainer>
    )
  }
}

export const FeedDiscussionScreen = connector(withNavigationFocus(BaseFeedDiscussionScreen))

const styles = StyleSheet.create({
  column: { ...narrowColumn, flex: 1 },
  failure: { padding: 8 },
  entry: { paddingHorizontal: 16, paddingVertical: 12 },
  message: {
    backgroundColor: COLORS.WHITE,
    borderBottomColor: rgba(COLORS.BLACK, 0.08),
    borderBottomWidth: 1,
  },
  count: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD,
    fontSize: 12,
    lineHeight: 16,
    paddingBottom: 12,
    paddingHorizontal: 16,
  },
})
