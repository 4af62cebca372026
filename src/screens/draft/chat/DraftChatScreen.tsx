/*
 * Shows a league's draft chat with a field for writing. Messages come from the store, while typed
 * text is kept under a key with the league's id. Both the field and the ice breakers send through
 * the local `postChat`, which notes each sent message. If the chat lacks one after the next login,
 * its text returns to the field with an alert.
 */
import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { postChat } from '@/api/draft/commands'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { ModalTextInput } from '@/components/textInput/ModalTextInput'
import { useTypedText } from '@/components/textInput/useTypedText'
import { getChat } from '@/domain/draft/selectors'
import { i18nService } from '@/i18n/i18nService'
import { useShown } from '@/loading/useShown'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { announce } from '@/platform/system/screenReader'
import { showAlert } from '@/store/flowSlice'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { DraftTabBody } from '../frame/DraftTabBody'
import { draftPageView, useDraftPageView } from '../frame/draftPageView'
import { draftView } from '../frame/draftView'
import { DraftChatList } from './DraftChatList'
import { useLostMessages } from './useLostMessages'

/**
 * `connect` gets this through `draftView`, which runs it once for each mounted screen, so screens
 * don't share the `keptView` functions.
 */
const createChatView = () => {
  const updateMessages = keptView(getChat)
  const updatePageView = keptView(draftPageView)
  // `login` and `messages` have to come from the same state. `draftView` refreshes them together
  // once the draft is initialized, so a new login isn't compared with a half-filled chat, which
  // would make messages look lost that are still on their way.
  return ({ draftState }: RootState) => ({
    leagueId: draftState.leagueId,
    login: draftState.details,
    messages: updateMessages({ draftState }),
    pageView: updatePageView(draftState, trackingValues.view.draftChat),
    teamId: draftState.teamId,
  })
}

const connector = connect(draftView(createChatView), { postChat, showAlert })

/** Height of the text field and the space around it. */
const FIELD_HEIGHT = 72
/** The draft server's limit. */
const LONGEST_MESSAGE = 500

const NOT_ARRIVED = 'Your message didn’t arrive. You can post it again.'

type Props = ConnectedProps<typeof connector> & FocusProps

export const BaseDraftChatScreen = (props: Props) => {
  const { isFocused, leagueId, login, messages, pageView, teamId } = props
  const [text, setText] = useTypedText(`draftChat.${leagueId}`)
  const [isWriting, setIsWriting] = useState(false)
  useDraftPageView(isFocused, pageView)
  // Without this, a field left open would still take the back button after the user has gone to
  // another tab.
  useShown(!isFocused, () => setIsWriting(false))

  const ownCount = messages.filter(({ team }) => team.teamId === teamId).length
  // Lost text was written earlier, so it goes first: "Three" and "Four" become two lines in that
  // order. `filter` avoids a trailing line break when the field is empty.
  const remember = useLostMessages({ login, ownCount }, (lost) => {
    setText([lost, text].filter(Boolean).join('\n'))
    props.showAlert({ message: NOT_ARRIVED, type: 'warning' })
  })
  const postChat = (message: string) => {
    const isSent = props.postChat(message)
    // A refused message mustn't be remembered, or it would be reported as lost after the next
    // login.
    if (isSent) remember(message)
    return isSent
  }
  // A message that couldn't be sent stays in the field.
  const post = () => {
    if (!postChat(text)) return
    announce(i18nService.t('leagueFeedScreen.posted'))
    setText('')
    setIsWriting(false)
  }
  return (
    <ScreenContainer avoidKeyboard>
      <ModalTextInput
        longest={LONGEST_MESSAGE}
        multiline
        onChangeText={(written) => {
          // A change event that comes after `post` has closed the field can't put the sent text
          // back.
          if (isWriting) setText(written)
        }}
        onFocus={() => setIsWriting(true)}
        onHide={() => setIsWriting(false)}
        onSubmit={post}
        overlay={isWriting}
        placeholder="Post a message"
        value={text}
      >
        <DraftTabBody footHeight={FIELD_HEIGHT} toolbar="draft chat screen">
          <DraftChatList messages={messages} postChat={postChat} teamId={teamId} />
        </DraftTabBody>
      </ModalTextInput>
    </ScreenContainer>
  )
}

export const DraftChatScreen = withNavigationFocus(connector(BaseDraftChatScreen))
