import { HeaderTextButton } from '@/components/header/HeaderTextButton'
import { useSubmission } from '@/loading/useSubmission'

interface Props {
  /** Resolves when the changes are saved or refused. Missing until the editor has loaded. */
  readonly onPress: (() => Promise<unknown>) | undefined
}

export const SaveButton = ({ onPress }: Props) => {
  const { isPending, submit } = useSubmission(async () => onPress?.())
  return (
    <HeaderTextButton accessibilityLabel="Save" loading={isPending} onPress={submit} text="SAVE" />
  )
}
