/*
 * Tests what the device page does with photos, dates, downloads, sound, the clipboard and a web
 * socket. Most tests run inside withPage, which opens the page and checks its complaints at the
 * end. The camera and the socket's server are replaced, so the tests decide what the page
 * receives.
 */
import assert from 'node:assert/strict'
import { readFile } from 'node:fs/promises'
import { test } from 'node:test'
import type { Page } from 'playwright-core'
import { letPass } from '../e2e/support/waits'
import { endBurst, galleryOfTests } from './support'

const { open } = galleryOfTests()

const withPage = async (operate: (page: Page) => Promise<void>) => {
  const { page, complaints, close } = await open('device')
  await operate(page)
  assert.deepEqual(complaints, [])
  await close()
}

/**
 * Ends the burst first, because tests press the same button again and a quick second press might
 * not count.
 */
const press = async (page: Page, name: string) => {
  await endBurst(page)
  await page.getByRole('button', { name }).click()
}

/** Paints a photo of a red, a green and a blue square. The page's camera shows the same. */
const paintPhoto = (page: Page) =>
  page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { height: 200, width: 600 })
    const brush = canvas.getContext('2d')
    // The squares start at 0, 200 and 400. Lime is the pure green 0 255 0; the CSS colour green
    // has only 128 and would fail the limit in readLogo.
    for (const [place, colour] of ['red', 'lime', 'blue'].entries()) {
      if (brush) brush.fillStyle = colour
      brush?.fillRect(place * 200, 0, 200, 200)
    }
    // The camera's stream only gets a new picture when the canvas is drawn on.
    setInterval(() => brush?.fillRect(400, 0, 200, 200), 50)
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream()
    // A data URL has its base64 text after the comma.
    return canvas.toDataURL().split(',')[1] ?? ''
  })

/** The logo's size, and the colours at its left and right edges. */
const readLogo = (page: Page) =>
  page.getByRole('img', { name: 'Team logo' }).evaluate(async (picture: HTMLImageElement) => {
    // The natural size is only known once the picture has loaded.
    await picture.decode()
    const { naturalHeight: height, naturalWidth: width } = picture
    const canvas = Object.assign(document.createElement('canvas'), { height, width })
    const brush = canvas.getContext('2d')
    brush?.drawImage(picture, 0, 0)
    // In a logo 240 wide, these are the columns 2 and 237.
    const edges = [2, width - 3].map((x) => {
      const [red = 0, green = 0, blue = 0] = brush?.getImageData(x, 9, 1, 1).data ?? []
      // The limits allow for small colour shifts from scaling or compression. Another colour is
      // returned as numbers, so a failed comparison shows it.
      return green > 200 && red < 80 && blue < 80 ? 'green' : `${red} ${green} ${blue}`
    })
    return { edges, height, width }
  })

/**
 * The middle square of a 600 × 200 photo is all green, so a crop that is off centre shows red or
 * blue at one edge.
 */
const LOGO = { edges: ['green', 'green'], height: 240, width: 240 }

test('photos from the library and the camera are cropped to a square', () =>
  withPage(async (page) => {
    const photo = await paintPhoto(page)
    // The wait starts before the press, or the event could pass unnoticed.
    const dialog = page.waitForEvent('filechooser')
    await press(page, 'Choose From Library')
    const buffer = Buffer.from(photo, 'base64')
    await (await dialog).setFiles({ buffer, mimeType: 'image/png', name: 'flag.png' })
    await page.getByText('flag.png, 600 × 200').waitFor()
    assert.deepEqual(await readLogo(page), LOGO)

    await press(page, 'Take Photo')
    // The page has a button of the same name, so the search is limited to the dialog.
    await page.getByRole('dialog').getByRole('button', { name: 'Take Photo' }).click()
    await page.getByText('photo.jpg, 600 × 200').waitFor()
    assert.deepEqual(await readLogo(page), LOGO)

    await press(page, 'Take Photo')
    await page.getByRole('dialog', { name: 'Camera' }).press('Escape')
    await page.getByText('Cancelled').waitFor()
  }))

test('a broken picture file shows an error', () =>
  withPage(async (page) => {
    const dialog = page.waitForEvent('filechooser')
    await press(page, 'Choose From Library')
    const buffer = Buffer.from('no picture')
    await (await dialog).setFiles({ buffer, mimeType: 'image/png', name: 'broken.png' })
    await page.getByText('This photo can’t be opened').waitFor()
  }))

test('a draft’s date stays within its limits, and the calendar gets the new time', () =>
  withPage(async (page) => {
    const field = page.getByTestId('dateTimePicker')
    await press(page, 'Change day')
    await field.fill('2026-09-10')
    await field.press('Enter')
    // September 9 is the latest date, so the dialog is still open.
    await field.fill('2026-09-09')
    await field.press('Enter')
    await press(page, 'Change time')
    await field.fill('20:15')
    await press(page, 'OK')
    await page.getByText('Wednesday, Sep 9 at 8:15 PM EDT').waitFor()

    await press(page, 'Change time')
    await page.goBack()
    await field.waitFor({ state: 'detached' })
    // Going back closes the dialog but stays on the page.
    assert.match(page.url(), /device$/)

    const download = page.waitForEvent('download')
    await press(page, 'Add to Calendar')
    const file = await download
    assert.match(file.suggestedFilename(), /\.ics$/)
    // 20:15 EDT is four hours behind UTC, which makes it 00:15 on September 10.
    assert.match(await readFile(await file.path(), 'utf8'), /\r\nDTSTART:20260910T001500Z\r\n/)
  }))

test('a sound plays to its end, and a copied text is on the clipboard', () =>
  withPage(async (page) => {
    await page.context().grantPermissions(['clipboard-read'])
    await press(page, 'Beep')
    await page.getByText('Beep played').waitFor()
    await press(page, 'Copy league ID')
    await page.getByText('Copied to clipboard!').waitFor()
    assert.equal(await page.evaluate(() => navigator.clipboard.readText()), 'League 4711')
  }))

test('sending on a closed connection fails, and a connection that was left reports nothing', () =>
  withPage(async (page) => {
    const visits: string[] = []
    // The route has to be in place before the page connects. It answers the first message and then
    // closes with 4001, from the range left to applications.
    await page.routeWebSocket(/draft$/, (room) => {
      visits.push(room.url())
      room.onMessage((text) => {
        room.send(`Heard ${text}`)
        room.close({ code: 4001 })
      })
    })
    await press(page, 'Enter room')
    await page.getByText('Open').waitFor()
    await press(page, 'Say hello')
    await page.getByText('Open, Heard {"op":"chat"}, Closed: 4001').waitFor()
    await press(page, 'Say hello')
    await page.getByText('Closed: 4001, Error: The connection is not open').waitFor()

    await press(page, 'Enter room')
    await page.getByText(/Open$/).waitFor()
    await press(page, 'Leave room')
    await letPass(page, 300)
    // Any report from the connection that was left would follow the last Open.
    assert.match((await page.getByText(/^Open/).textContent()) ?? '', /Open$/)
    assert.equal(visits.length, 2)
  }))
