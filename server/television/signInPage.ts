// Script of all TV providers' pages.
import { valueAt } from '@/util/shapeRecord'
import { onEachPage } from '../site/formPage'

const isInApp = window.parent !== window || /; wv\)/.test(navigator.userAgent)

const showHint = async (hint: Element) => {
  const password = valueAt(await (await fetch('/accounts/demo')).json(), 'password')
  hint.textContent = `Any name will do. The password is “${password}”.`
}

onEachPage(() => {
  const link = document.querySelector<HTMLAnchorElement>('a.back')
  if (link) {
    // The link may lead to an empty page. The app closes that page, but a browser doesn't.
    link.hidden = link.protocol === 'about:' && !isInApp
    if ('atOnce' in link.dataset && !link.hidden) location.replace(link.href)
  }
  document.querySelector<HTMLFormElement>('form[data-at-once]')?.requestSubmit()
  const hint = document.querySelector('#hint')
  if (hint) showHint(hint)
})
