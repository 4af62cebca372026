import type { PropsWithChildren } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { scrollByKeys } from '@/platform/views/scrollByKeys'

/** A page of the gallery, with as many specimens side by side as fit. */
export const Page = ({ children }: PropsWithChildren) => (
  <ScrollView contentContainerStyle={styles.page} ref={scrollByKeys} testID="galleryPage">
    {children}
  </ScrollView>
)

interface SpecimenProps {
  /** The state shown, such as "Disabled". */
  readonly name: string
  readonly dark?: boolean
  /** Takes the whole width of the page. */
  readonly wide?: boolean
}

/** One component in one state, under its name. */
export const Specimen = ({ children, dark, name, wide }: PropsWithChildren<SpecimenProps>) => (
  <View style={[styles.specimen, wide && styles.wide]}>
    <Text detail>{name}</Text>
    <View style={[styles.stage, dark && styles.dark]}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 16 },
  specimen: { gap: 4, width: 376 },
  wide: { width: '100%' },
  stage: { backgroundColor: COLORS.WHITE, borderRadius: 8, padding: 16 },
  dark: { backgroundColor: COLORS.MINE_SHAFT },
})
