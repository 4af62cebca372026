/*
 * Lays out a step in which players are picked from a roster, with instructions and the caller's
 * own content above it and the button that continues in the screen's footer. The state of the load
 * decides what is drawn: a loading screen, the roster, or the roster with a failure notice that
 * can start the load again.
 */
import type { ComponentProps, PropsWithChildren, ReactElement } from 'react'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { RosterPicker } from '@/components/rosterPicker/RosterPicker'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { useLoadOnce } from '@/loading/useLoad'
import { RosterBanner } from './RosterBanner'
import { AVATAR_AD, tradesPage } from './tradeAnalytics'

interface Props
  extends Pick<
    ComponentProps<typeof RosterPicker>,
    'hidePlayerRank' | 'onPlayerSelect' | 'selectedPlayerIds' | 'teamRoster'
  > {
  /** Continues with the chosen players. */
  readonly button: ReactElement
  readonly loading: Pick<ReturnType<typeof useLoadOnce>, 'reload' | 'status'>
  /** A list of draft picks below the players. */
  readonly picks?: ReactElement | null
  readonly text: string
}

/** A step of a trade in which the user chooses players. `children` are shown above them. */
export const RosterStep = ({
  button,
  children,
  loading,
  picks,
  text,
  ...roster
}: PropsWithChildren<Props>) => {
  // Replaces the whole step, including the button, so the user can't continue before the load has
  // ended. After a failure, the picker and the button are drawn all the same.
  if (loading.status === 'loading') return <ScreenContainer loading />
  return (
    <ScreenContainer footer={button}>
      <RosterPicker
        {...roster}
        adConfig={AVATAR_AD}
        analytics={tradesPage}
        footer={picks}
        header={
          <>
            <RosterBanner text={text} />
            {children}
            {loading.status === 'failed' ? (
              <LoadFailure onPress={loading.reload} text="Couldn’t load the roster" />
            ) : null}
          </>
        }
      />
    </ScreenContainer>
  )
}
