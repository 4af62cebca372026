import { spawn } from 'node:child_process'
import { createInterface } from 'node:readline'
import type { Listeners, Messages, PhoneMethods } from '../messages'

/** Marks the messages of `phone/system/line.ts` among the other lines that the engine prints. */
const MARK = 'phone '

/** The engine prints one of these after each line of code that has no result. */
const DONE = ['', 'undefined']

/** The engine ends an error report with this code, at the start of the next line. */
const END_OF_COLOUR = '\u001b[0m'

const ignore = () => undefined

/** A value as source code. The engine accepts only ASCII. */
const asCode = (value: unknown) =>
  (JSON.stringify(value) ?? 'undefined').replace(
    /[\u007f-\uffff]/g,
    (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
  )

/** As a console, the engine runs each line of its input. */
const CONSOLE = ['-w', '-prompt=']

/** The script engine of Android phones. */
export class Engine {
  private readonly process

  constructor(program: string, listeners: Listeners, options = CONSOLE) {
    this.process = spawn(program, options, { stdio: ['pipe', 'pipe', 'inherit'] })
    this.process.on('close', () => listeners.fault?.('The script engine has ended'))
    createInterface({ input: this.process.stdout }).on('line', (printed) => {
      const line = printed.replace(END_OF_COLOUR, '')
      if (line.startsWith(MARK)) {
        const { kind, values } = JSON.parse(line.slice(MARK.length))
        Reflect.apply(listeners[kind as keyof Messages] ?? ignore, undefined, values)
      } else if (!DONE.includes(line)) listeners.fault?.(line)
    })
  }

  run(script: string, name: string) {
    this.write(`void (0, eval)(${asCode(`${script}\n//# sourceURL=${name}`)})`)
  }

  call<Name extends keyof PhoneMethods>(method: Name, ...values: Parameters<PhoneMethods[Name]>) {
    this.write(`void phone.${method}(${values.map(asCode).join(', ')})`)
  }

  end() {
    this.process.stdin.destroy()
    this.process.kill()
  }

  private write(line: string) {
    this.process.stdin.write(`${line}\n`)
  }
}
