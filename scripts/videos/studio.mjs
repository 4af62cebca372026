/*
 * Makes the pictures and sounds of the videos in the browser, whose canvas and encoders it needs,
 * and offers three functions on `window` for `build.ts` to call. `film` encodes the frames, then
 * the sound of the crowd; `photograph` takes a still for each second; `arrange` joins such stills
 * into a sheet. Bytes leave the page as base64 text. The lettering has to be loaded before
 * anything is drawn, because a canvas silently uses another font in place of a missing one.
 */
import { drawBillboard } from './billboard.mjs'
import { drawStadium, FLIGHT, OPENING } from './stadium.mjs'

const FRAMES_A_SECOND = 25
const SECONDS_BETWEEN_KEYS = 3
const SAMPLES_A_SECOND = 48_000

const load = async (file) => {
  const picture = new Image()
  picture.src = file
  // Waits until the picture can be drawn; `drawImage` would skip one that is still loading.
  await picture.decode()
  return picture
}

const loadEmblem = () => load('../../assets/brand/emblem.svg')

const toBase64 = (bytes) => btoa(String.fromCharCode(...bytes))

/** Collects an encoder's output, with times in ms and data as base64. */
const collect = (Encoder, settings) => {
  const track = { chunks: [], setUp: '' }
  const encoder = new Encoder({
    output: (chunk, { decoderConfig } = {}) => {
      const bytes = new Uint8Array(chunk.byteLength)
      chunk.copyTo(bytes)
      const { timestamp, type } = chunk
      // Encoders count in microseconds: frame 1 has timestamp 40,000 and is stored at 40 ms.
      track.chunks.push({ at: timestamp / 1000, data: toBase64(bytes), isKey: type === 'key' })
      // Encoders send this configuration with some chunks only, and not every codec has a
      // description.
      if (decoderConfig?.description) {
        track.setUp = toBase64(new Uint8Array(decoderConfig.description))
      }
    },
    error: (failure) => {
      throw failure
    },
  })
  encoder.configure(settings)
  const finish = async () => {
    // Encoders work in the background. Without the flush, the last chunks would be missing from
    // the track.
    await encoder.flush()
    return track
  }
  return { encoder, finish }
}

const filmPicture = async ({ bitrate, isAd, seconds, title, width, height }) => {
  const draw = isAd ? drawBillboard : drawStadium
  const { encoder, finish } = collect(VideoEncoder, {
    bitrate,
    codec: 'vp09.00.10.08',
    framerate: FRAMES_A_SECOND,
    height,
    width,
  })
  const emblem = await loadEmblem()
  const canvas = new OffscreenCanvas(width, height)
  const context = canvas.getContext('2d')
  for (let frame = 0; frame < seconds * FRAMES_A_SECOND; frame += 1) {
    draw(context, { emblem, height, title, width }, frame / FRAMES_A_SECOND)
    const picture = new VideoFrame(canvas, { timestamp: (frame * 1_000_000) / FRAMES_A_SECOND })
    // Every 75th frame can be decoded without the ones before it, so a player can seek to points 3
    // seconds apart.
    encoder.encode(picture, { keyFrame: frame % (SECONDS_BETWEEN_KEYS * FRAMES_A_SECOND) === 0 })
    // Frees the frame's memory at once instead of leaving it to the garbage collector. The encoder
    // holds its own reference.
    picture.close()
    // Drawing can outrun encoding. A short pause lets the encoder catch up, so that hundreds of
    // frames don't pile up in memory.
    if (encoder.encodeQueueSize > 20) await new Promise((resolve) => setTimeout(resolve, 20))
  }
  return finish()
}

/** The sound of a crowd: filtered noise that gets louder during each kick. */
const recordCrowd = async ({ seconds }) => {
  const length = seconds * SAMPLES_A_SECOND
  const audio = new OfflineAudioContext(1, length, SAMPLES_A_SECOND)
  const noise = audio.createBuffer(1, length, SAMPLES_A_SECOND)
  const samples = noise.getChannelData(0)
  for (let sample = 0; sample < length; sample += 1) samples[sample] = Math.random() * 2 - 1
  const source = new AudioBufferSourceNode(audio, { buffer: noise })
  const filter = new BiquadFilterNode(audio, { frequency: 700, Q: 0.6, type: 'bandpass' })
  const loudness = new GainNode(audio, { gain: 0.05 })
  // Each ramp starts where the last one ended. With the first kick at second 2, the volume climbs
  // from 0.05 to 0.25 at 4.5 and is back at 0.05 for the next kick at 5. The constants are the
  // stadium's own, which keeps the sound in step with the ball.
  for (let second = OPENING; second < seconds; second += FLIGHT) {
    loudness.gain.linearRampToValueAtTime(0.05, second)
    loudness.gain.linearRampToValueAtTime(0.25, second + 2.5)
  }
  source.connect(filter).connect(loudness).connect(audio.destination)
  source.start()
  const crowd = (await audio.startRendering()).getChannelData(0)

  const { encoder, finish } = collect(AudioEncoder, {
    bitrate: 12_000,
    codec: 'opus',
    numberOfChannels: 1,
    sampleRate: SAMPLES_A_SECOND,
  })
  // The whole recording goes in as one piece, which the encoder divides into packets itself.
  const piece = new AudioData({
    data: crowd,
    format: 'f32-planar',
    numberOfChannels: 1,
    numberOfFrames: length,
    sampleRate: SAMPLES_A_SECOND,
    timestamp: 0,
  })
  encoder.encode(piece)
  piece.close()
  return finish()
}

const loadLettering = async () => {
  // The drawings ask for this name in `context.font`, so it must be the same there.
  const font = new FontFace(
    'wordmark',
    'url("../../node_modules/@expo-google-fonts/barlow-condensed/800ExtraBold_Italic/BarlowCondensed_800ExtraBold_Italic.ttf")',
  )
  document.fonts.add(await font.load())
}

window.film = async (clip) => {
  await loadLettering()
  return { picture: await filmPicture(clip), sound: await recordCrowd(clip) }
}

window.photograph = async ({ seconds, title, width, height }) => {
  await loadLettering()
  const emblem = await loadEmblem()
  const canvas = new OffscreenCanvas(width, height)
  const context = canvas.getContext('2d')
  const pictures = []
  // Takes the pictures at whole seconds from 0, so 24 seconds give 24 pictures, the first of which
  // show the title.
  for (let second = 0; second < seconds; second += 1) {
    drawStadium(context, { emblem, height, title, width }, second)
    const picture = await canvas.convertToBlob({ quality: 0.35, type: 'image/jpeg' })
    pictures.push(toBase64(new Uint8Array(await picture.arrayBuffer())))
  }
  return pictures
}

/**
 * Also the number of rows, so the sheet has room for 25 pictures. Any further ones would fall
 * outside the canvas.
 */
const IN_ROW = 5

/** Combines the preview pictures into one, row by row. */
window.arrange = async (pictures, { height, width }) => {
  const canvas = new OffscreenCanvas(width * IN_ROW, height * IN_ROW)
  const context = canvas.getContext('2d')
  for (const [index, picture] of pictures.entries()) {
    const image = new Image()
    image.src = `data:image/jpeg;base64,${picture}`
    await image.decode()
    // Picture 7 goes to row 1, column 2, both counted from 0.
    const row = Math.floor(index / IN_ROW)
    context.drawImage(image, (index % IN_ROW) * width, row * height, width, height)
  }
  const sheet = await canvas.convertToBlob({ quality: 0.5, type: 'image/jpeg' })
  return toBase64(new Uint8Array(await sheet.arrayBuffer()))
}
