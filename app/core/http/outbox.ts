import { secureStorage } from '../storage'

/**
 * Creates a queue of messages that must reach a backend. Messages stay in encrypted storage until they are delivered,
 * even if the app restarts. `send` resolves to true when the backend has responded, even if it has refused the message.
 */
export function createOutbox<Message extends object>(storageKey: string) {
  type Send = (message: Message) => Promise<boolean>
  let lastChange: Promise<unknown> = Promise.resolve()

  async function read(): Promise<Message[]> {
    const kept = await secureStorage.getMap<Message[]>(storageKey).catch(() => null)
    return Array.isArray(kept) ? kept : []
  }

  /** Changes the stored messages. Changes run one after the other, so that none overwrites another. */
  function change(next: (kept: Message[]) => Message[]) {
    const write = async () => {
      const kept = next(await read())
      await (kept.length > 0 ? secureStorage.setMap(storageKey, kept) : secureStorage.removeItem(storageKey))
    }
    lastChange = lastChange.then(write).catch(() => undefined)
    return lastChange
  }

  async function deliver(message: Message, send: Send) {
    const text = JSON.stringify(message)
    if (await send(message)) await change(kept => kept.filter(other => JSON.stringify(other) !== text))
  }

  return {
    async post(message: Message, send: Send) {
      void change(kept => [...kept, message])
      await deliver(message, send)
    },
    /** Sends all undelivered messages again. */
    async sendAll(send: Send) {
      for (const message of await read()) await deliver(message, send)
    },
  }
}
