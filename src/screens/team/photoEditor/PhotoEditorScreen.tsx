/*
 * Shows a picked photo behind a round frame and hands the square around that frame to onSubmit.
 * PhotoArea reports drags, zooms and its own size, and updateTransform turns them into the
 * placement that is both drawn and cropped, so the result matches what the circle shows. Retaking
 * swaps the photo and starts from the centre. The work of both buttons goes through whenFree, so a
 * photo can't be replaced while it is being cropped or saved.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { CustomDropdown } from '@/components/dropdown/CustomDropdown'
import { COLORS } from '@/components/theme/colors'
import { useShown } from '@/loading/useShown'
import { useStillWanted } from '@/loading/useStillWanted'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { type FocusProps, withNavigationFocus } from '@/navigation/withNavigationFocus'
import { cropPhoto } from '@/platform/system/photos/cropPhoto'
import { textOfError } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import { photoChoices } from '../editTeam/logoOptions'
import { CENTRED, getCropSquare, updateTransform } from './cropGeometry'
import { PhotoArea } from './PhotoArea'
import type { photoToEdit } from './photoToEdit'
import { type PhotoOption, pickPhoto } from './pickPhoto'

const connector = connect(null, { pickPhoto, showAlert })

type Props = ConnectedProps<typeof connector> & FocusProps & ReturnType<typeof photoToEdit>

/** Width and height of the logo, in pixels. */
const LOGO_SIZE = 240

const close = () => NavigationService.goBack(SCREENS.PHOTO_EDITOR.KEY)

/** Crops a photo to a square for the team's logo, which is shown as a circle. */
export const BasePhotoEditorScreen = ({ isFocused, onSubmit, ...props }: Props) => {
  const [photo, setPhoto] = useState(props.photo)
  const [area, setArea] = useState({ height: 0, width: 0 })
  // The sum of the changes so far. Turning the device doesn't rewrite it, so turning back without
  // a touch in between restores the old position.
  const [moved, setMoved] = useState(CENTRED)
  // A ref changes at once, while state would let a second press through before the next render.
  const isBusy = useRef(false)
  const [isSending, setSending] = useState(false)
  const ask = useStillWanted()
  const frame = { area, photo }
  // Turning the device changes the area, so the photo's position is checked again.
  const placement = updateTransform(moved, {}, frame)
  useShown(isFocused && !onSubmit, close)

  // The work must handle its own errors: a rejection would skip the last line and block both
  // buttons. onCrop catches them, and pickPhoto resolves with undefined.
  const whenFree = async (work: () => Promise<void>) => {
    if (isBusy.current) return
    isBusy.current = true
    await work()
    isBusy.current = false
  }
  const onRetake = async (option: PhotoOption) => {
    const picked = await props.pickPhoto(option)
    // The current photo and its position stay if the user cancels.
    if (!picked) return
    setPhoto(picked)
    setMoved(CENTRED)
  }
  const onCrop = async () => {
    const { height, image, width } = photo
    const isWanted = ask()
    try {
      const square = getCropSquare(placement, frame)
      const uri = await cropPhoto({ ...image, height, width }, square, LOGO_SIZE)
      // Asked again after each wait. Here a "no" means that nothing is sent; after the save it
      // means that close isn't called.
      if (!isWanted()) return
      setSending(true)
      // After a failed save the screen stays open, so that the user can try again.
      const isSaved = (await onSubmit?.({ ...image, uri })) !== false
      // A result of false means "not saved"; undefined counts as saved.
      if (isSaved && isWanted()) close()
    } catch (error) {
      const message = `Error processing image: ${textOfError(error)}`
      props.showAlert({ message, type: 'warning' })
    } finally {
      // Also runs after the early return and after an error, so that the button leaves its loading
      // state.
      setSending(false)
    }
  }

  // This comes after the hooks, because React needs the same hooks in each render.
  if (!onSubmit) return null
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <PhotoArea
        area={area}
        onChange={(change) => setMoved((latest) => updateTransform(latest, change, frame))}
        onLayout={setArea}
        photo={photo}
        placement={placement}
      />
      <View style={styles.footer}>
        <View style={styles.buttons}>
          <View style={styles.button}>
            <CustomDropdown
              accessibilityLabel="Change team logo"
              onChange={(option) => whenFree(() => onRetake(option))}
              options={photoChoices}
              renderButton={(open) => (
                <Button accessibilityLabel="Retake" onPress={open} reverse secondary>
                  Retake
                </Button>
              )}
            />
          </View>
          <View style={styles.button}>
            <Button
              accessibilityLabel="Use Photo"
              loading={isSending}
              onPress={() => {
                // Before the first layout the photo's scale is 0, and getCropSquare would divide
                // by it.
                if (area.height > 0) whenFree(onCrop)
              }}
              reverse
              secondary
            >
              Use Photo
            </Button>
          </View>
        </View>
      </View>
    </SafeAreaView>
  )
}

export const PhotoEditorScreen = withNavigationFocus(connector(BasePhotoEditorScreen))

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.MINE_SHAFT, flex: 1 },
  footer: {
    alignItems: 'center',
    backgroundColor: COLORS.MINE_SHAFT,
    justifyContent: 'center',
    minHeight: 72,
  },
  buttons: { flexDirection: 'row', gap: 8, maxWidth: 472, paddingHorizontal: 16, width: '100%' },
  button: { flex: 1 },
})
