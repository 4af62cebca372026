/*
 * Shows the button for leaving the draft room and loads an ad ahead of time for that moment.
 * During the draft, a press opens a dialog first; both ways of leaving end in `leave`.
 */
import { useEffect } from 'react'
import { View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { draftNavigationStyles } from '@/components/header/navigationStyles'
import { draftStatus } from '@/domain/constants'
import { NavigationService } from '@/navigation/NavigationService'
import { showDialog } from '@/platform/views/dialog'
import { draftView } from '../frame/draftView'
import { LeaveDraftButton } from './LeaveDraftButton'
import { loadAd, showAd } from './leavingAd'

/**
 * `createDraftTabStack` passes no `isFocused`, so `draftView` takes it as true, and `isOver` keeps
 * up with the draft while another tab is open.
 */
const connector = connect(
  draftView(() => ({ draftState }) => ({
    isOver: draftState.draftStatus === draftStatus.postdraft,
    mockDraft: draftState.mockDraft,
  })),
  {},
)

/**
 * Navigation comes first, then the ad that the effect below has asked for.
 */
const leave = () => {
  NavigationService.popToTop()
  showAd()
}

const askToLeave = () =>
  showDialog({
    title: 'Leave Draft',
    message: 'Do you want to leave the draft?',
    buttons: [
      { style: 'cancel', text: 'No' },
      { onPress: leave, text: 'Yes' },
    ],
  })

export const BaseDraftHeaderLeft = ({ isOver, mockDraft }: ConnectedProps<typeof connector>) => {
  // Runs again if `mockDraft` changes, since mock and real drafts use different ad paths.
  useEffect(() => {
    loadAd(mockDraft ? '/mockdraft/completed' : '/draft/completed')
  }, [mockDraft])
  // After the draft, users can leave without a question, since they can't miss a pick anymore.
  return (
    <View style={draftNavigationStyles.headerIconContainer}>
      <LeaveDraftButton onPress={isOver ? leave : askToLeave} />
    </View>
  )
}

export const DraftHeaderLeft = connector(BaseDraftHeaderLeft)
