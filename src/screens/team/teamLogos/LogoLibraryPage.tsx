import type { ComponentProps, PropsWithChildren } from 'react'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { useLoadOnce } from '@/loading/useLoad'

interface Props extends Pick<ComponentProps<typeof ScreenContainer>, 'containerStyle' | 'footer'> {
  /** Whether the store has logos. They stay visible if a newer load fails. */
  readonly hasLogos: boolean
  readonly load: Pick<ReturnType<typeof useLoadOnce>, 'reload' | 'status'>
}

/** The frame of the logo library's pages. Shows a spinner or an error until there are logos. */
export const LogoLibraryPage = ({
  children,
  hasLogos,
  load,
  ...frame
}: PropsWithChildren<Props>) => {
  const hasFailed = !hasLogos && load.status === 'failed'
  return (
    <ScreenContainer {...frame} column loading={!hasLogos && !hasFailed} narrow noPadding scroll>
      {hasFailed ? <LoadFailure onPress={load.reload} text="Couldn’t load logos" /> : null}
      {children}
    </ScreenContainer>
  )
}
