import { createContext, type PropsWithChildren, useContext } from 'react'
import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { Section } from './Section'

const LockContext = createContext(false)

/** Whether a field is inside a locked `Lock`. */
export const useIsLocked = () => useContext(LockContext)

interface Props {
  /** Why the fields can't be changed; undefined if they can. */
  readonly reason: string | undefined
}

/** Disables all fields inside, and says why. */
export const Lock = ({ children, reason }: PropsWithChildren<Props>) => (
  <>
    {reason ? (
      <Section>
        <Text style={styles.reason}>{reason}</Text>
      </Section>
    ) : null}
    <LockContext.Provider value={reason !== undefined}>{children}</LockContext.Provider>
  </>
)

const styles = StyleSheet.create({
  reason: { ...LETTERING.text, color: COLORS.SCORPION, paddingHorizontal: 16 },
})
