import { jetzt } from '../uhr'
import type { Chat } from './typen'

/** Takes what one has written out of the other's sight. */
export function verbergen({ nachrichten }: Chat, von: string, vor: string): void {
  for (const eine of nachrichten) if (eine.von === von) eine.entferntVon[vor] ??= jetzt()
}
