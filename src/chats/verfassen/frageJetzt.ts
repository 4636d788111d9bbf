import type { Nachricht } from '../typen'

/** The message that is being answered, as it is by now: changed, deleted, or vanished. */
export function frageJetzt(frage: Nachricht, nachrichten?: readonly Nachricht[], bisEnde = true): Nachricht {
  const da = nachrichten?.find(({ id }) => id === frage.id)
  if (da || !nachrichten || !bisEnde || typeof frage.id !== 'number') return da ?? frage
  // One from before the first that is loaded may still be there.
  const erste = nachrichten.find(({ id }) => typeof id === 'number')?.id ?? 0
  return Number(erste) > frage.id ? frage : { ...frage, text: '', geloescht: true }
}
