import type { ComponentProps, PropsWithChildren } from 'react'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { useLoadOnce } from '@/navigation/useLoad'

interface Props extends Pick<ComponentProps<typeof ScreenContainer>, 'containerStyle' | 'footer'> {
  /** Logos that were loaded before stay in view, whatever becomes of a newer load. */
  readonly hasLogos: boolean
  readonly load: Pick<ReturnType<typeof useLoadOnce>, 'reload' | 'status'>
}

/** What the pages of the logo library have in common: a narrow column, once the logos have come. */
export const LogoLibraryPage = ({
  children,
  hasLogos,
  load,
  ...frame
}: PropsWithChildren<Props>) => {
  const hasFailed = !hasLogos && load.status === 'failed'
  return (
    <ScreenContainer
      {...frame}
      column
      loading={!hasLogos && !hasFailed}
      narrow
      noPadding
      safeBottomAndroid
      scroll
    >
      {hasFailed ? <LoadFailure onPress={load.reload} text="Error loading logos" /> : null}
      {children}
    </ScreenContainer>
  )
}
