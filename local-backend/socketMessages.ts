/** What clients send through the sockets of live video and pushes. */
import type { Socket } from 'socket.io';
import { Refusal } from './call';

/** A function for each message. What it returns goes to clients that wait for an answer. */
type Handlers = Record<string, (sent: unknown) => unknown>;

/**
 * Handles a socket's messages. A malformed one is answered with what is wrong with it, and the
 * terminal says so, too: an error that leaves a listener would end the process.
 */
export function onMessages(socket: Socket, handlers: Handlers): void {
  for (const [name, handle] of Object.entries(handlers)) {
    socket.on(name, (...values: unknown[]) => {
      const isAwaited = typeof values.at(-1) === 'function';
      const answer = isAwaited ? (values.pop() as (reply: unknown) => void) : () => {};
      try {
        answer(handle(values[0]));
      } catch (error) {
        const isMalformed = error instanceof Refusal;
        console.error(`Ignored the message "${name}":`, isMalformed ? error.message : error);
        answer(isMalformed ? error.message : 'failed');
      }
    });
  }
}
