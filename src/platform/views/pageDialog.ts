/*
 * Builds a modal `dialog` element around the caller's content and turns its closing into a
 * promise. Cancel, the confirming button and `closeOnBack` all lead to the `close` event, which
 * cleans up and resolves. Each call makes a new element with its own style sheet.
 */
import { closeOnBack } from '../system/browserHistory'

const LOOK = `
  .pageDialog { border: 0; border-radius: 16px; color: #1F1F1F; font: 15px/22px system-ui; box-sizing: border-box; max-width: min(420px, 100vw - 48px); padding: 24px }
  .pageDialog::backdrop { background: rgba(0, 0, 0, 0.5) }
  .pageDialog h2 { font-size: 20px; font-weight: 600; line-height: 28px; margin: 0 0 16px }
  .pageDialog video { border-radius: 8px; display: block; width: 100% }
  .pageDialog input { border: 2px solid rgba(0, 0, 0, 0.16); border-radius: 8px; box-sizing: border-box; font: inherit; height: 44px; min-width: 240px; padding: 0 12px; width: 100% }
  .pageDialog footer { display: flex; justify-content: flex-end; margin-top: 16px }
  .pageDialog button { background: none; border: 0; border-radius: 8px; color: #0B57D0; cursor: pointer; font: inherit; font-weight: 600; min-height: 44px; padding: 0 16px }
  .pageDialog button:hover { background: rgba(0, 0, 0, 0.04) }`

const element = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  looks: Partial<HTMLElementTagNameMap[Tag]>,
  ...children: (Node | string)[]
) => {
  // Sets DOM properties, not attributes, hence names such as `className` and `onclick`.
  const made = Object.assign(document.createElement(tag), looks)
  // Strings become text nodes, so markup in a title shows as plain text.
  made.append(...children)
  return made
}

interface PageDialog {
  /** Text of the confirming button. */
  readonly confirm: string
  readonly content: HTMLElement
  readonly title: string
}

/**
 * Shows HTML content in the browser's own dialog. Resolves with whether the user has confirmed it.
 * The browser checks the form's fields.
 */
export const showInDialog = ({ confirm, content, title }: PageDialog): Promise<boolean> =>
  new Promise((resolve) => {
    const leave = () => dialog.close()
    // Cancel isn't a submit button, so it skips the field checks, and Enter in a field confirms.
    const dialog = element(
      'dialog',
      { ariaLabel: title, className: 'pageDialog' },
      element('style', {}, LOOK),
      element(
        'form',
        { method: 'dialog' },
        element('h2', {}, title),
        content,
        element(
          'footer',
          {},
          element('button', { onclick: leave, type: 'button' }, 'Cancel'),
          element('button', { value: 'confirm' }, confirm),
        ),
      ),
    )
    const release = closeOnBack(leave)
    dialog.addEventListener('close', () => {
      release()
      dialog.remove()
      // Submitting sets `returnValue` to the pressed button's value. `leave` closes without one,
      // which resolves with false.
      resolve(dialog.returnValue === 'confirm')
    })
    // `showModal` throws if the element isn't in the document yet.
    document.body.append(dialog)
    dialog.showModal()
  })
