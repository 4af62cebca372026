// Script of all TV providers' pages.

const isInApp = window.parent !== window || /; wv\)/.test(navigator.userAgent)

const back = document.querySelector('a.back')
if (back) {
  // The link may lead to an empty page. The app closes that page, but a browser doesn't.
  back.hidden = back.protocol === 'about:' && !isInApp
  if ('atOnce' in back.dataset && isInApp) location.replace(back.href)
}

document.querySelector('form[data-at-once]')?.requestSubmit()

const hint = document.querySelector('#hint')
if (hint) {
  const { password } = await (await fetch('/accounts/demo')).json()
  hint.textContent = `Any name will do. The password is “${password}”.`
}
