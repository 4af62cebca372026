import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import { SettingsRow } from './SettingsRow'

interface Props {
  readonly title: string
  readonly uri: string
}

/** A row that opens a web page inside the app. */
export const WebPageRow = ({ title, uri }: Props) => (
  <SettingsRow
    onPress={() => debouncedNavigate(SCREENS.WEB_VIEW.KEY, { TITLE: title, URI: uri })}
    title={title}
  />
)
