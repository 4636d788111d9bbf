import type { Nachricht } from './typen'

/** Whether there is a text to copy or translate. */
export const hatWorte = ({ text, geloescht }: Nachricht): boolean => Boolean(text) && !geloescht
