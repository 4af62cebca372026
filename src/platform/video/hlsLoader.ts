import type { HlsConfig, LoaderCallbacks, LoaderConfiguration, LoaderContext } from 'hls.js'
import { valueAt } from '@/util/shapeRecord'

const TRIES = 5

/** Lost captions are asked for during about 15 seconds. */
const RETRY = {
  maxNumRetry: TRIES,
  maxRetryDelayMs: 4000,
  retryDelayMs: 1000,
  shouldRetry: (_config: unknown, failures: number) => failures < TRIES,
}

const NO_CAPTIONS = 'WEBVTT\n\n'

/**
 * Loads the files of a stream. Captions that stay lost arrive as an empty file, because the library
 * would end the whole video without them.
 */
export const createLoader = (Loader: HlsConfig['loader']): HlsConfig['loader'] =>
  class extends Loader {
    override load(
      context: LoaderContext,
      config: LoaderConfiguration,
      callbacks: LoaderCallbacks<LoaderContext>,
    ): void {
      if (valueAt(context, 'frag', 'type') !== 'subtitle') {
        super.load(context, config, callbacks)
        return
      }
      const { stats } = this
      const leaveOut = () => {
        const data = new TextEncoder().encode(NO_CAPTIONS).buffer
        callbacks.onSuccess({ code: 200, data, url: context.url }, stats, context, null)
      }
      const loadPolicy = { ...config.loadPolicy, errorRetry: RETRY, timeoutRetry: RETRY }
      super.load(
        context,
        { ...config, loadPolicy },
        { ...callbacks, onError: leaveOut, onTimeout: leaveOut },
      )
    }
  }
