/*
 * Builds the frame that the app's screens are drawn in. The store is outermost, since the gate and
 * everything below it may read it, and the layout surrounds both the screens and the hosts. The
 * splash screen wraps the screens together with the video hero, the notice for television and the
 * alerts. The sign-in page, the dialogs and the text measuring stand beside it, so they don't
 * depend on whether the splash screen draws its children.
 */
import type { PropsWithChildren } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { AlertModalProvider } from '@/components/alertModal/AlertModalProvider'
import { Alerts } from '@/components/alerts/Alerts'
import { LayoutProvider } from '@/components/layout/LayoutProvider'
import { type StoryPlayer, StoryPlayerContext } from '@/components/player/StoryPlayerContext'
import { DialogHost } from '@/platform/views/dialogHost'
import { filterTaps } from '@/platform/views/tapFilter'
import { TextWidthsHost } from '@/platform/views/textWidths'
import { getStore } from '@/store/getStore'
import { PersistenceGate } from '@/store/persistenceGate'
import { LeftTelevision } from '@/video/cast/LeftTelevision'
import { HeroHost, UnderHero } from '@/video/hero/HeroHost'
import { heroes } from '@/video/hero/heroes'
import { VerticalVideo } from '@/video/VerticalVideo'
import { SignInPage } from './SignInPage'
import { SplashScreen } from './splash/SplashScreen'

/** Plays video stories for `components`, which can't import `video`. */
const storyPlayer: StoryPlayer = { VerticalVideo, ...heroes }

/**
 * Made once when the module loads, so each draw passes the same props on to the provider.
 */
const filtered = filterTaps()

/** Everything around the screens: store, layout, start-up, and the hosts of dialogs and notices. */
export const AppFrame = ({ children }: PropsWithChildren) => (
  <Provider store={getStore()}>
    <PersistenceGate store={getStore()}>
      <SafeAreaProvider {...filtered}>
        <LayoutProvider>
          <StoryPlayerContext value={storyPlayer}>
            <SplashScreen>
              <UnderHero>{children}</UnderHero>
              <HeroHost />
              <LeftTelevision />
              <Alerts />
              <AlertModalProvider />
            </SplashScreen>
          </StoryPlayerContext>
          <SignInPage />
          <DialogHost />
          <TextWidthsHost />
        </LayoutProvider>
      </SafeAreaProvider>
    </PersistenceGate>
  </Provider>
)
