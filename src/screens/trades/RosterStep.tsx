import type { ComponentProps, PropsWithChildren, ReactElement } from 'react'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { RosterPicker } from '@/components/rosterPicker/RosterPicker'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import type { useLoadOnce } from '@/navigation/useLoad'
import { RosterBanner } from './RosterBanner'
import { AVATAR_AD, tradesPage } from './tradeAnalytics'

interface Props
  extends Pick<
    ComponentProps<typeof RosterPicker>,
    'hidePlayerRank' | 'onPlayerSelect' | 'selectedPlayerIds' | 'teamRoster'
  > {
  /** The button that goes on with those who are chosen. */
  readonly button: ReactElement
  readonly loading: Pick<ReturnType<typeof useLoadOnce>, 'reload' | 'status'>
  /** What can be chosen besides the players. */
  readonly picks?: ReactElement | null
  readonly text: string
}

/** A step of a trade that chooses among the players of a team. Its children stand above them. */
export const RosterStep = ({
  button,
  children,
  loading,
  picks,
  text,
  ...roster
}: PropsWithChildren<Props>) => {
  if (loading.status === 'loading') return <ScreenContainer loading />
  return (
    <ScreenContainer footer={button} safeBottom>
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
              <LoadFailure onPress={loading.reload} text="Error loading roster" />
            ) : null}
          </>
        }
      />
    </ScreenContainer>
  )
}
