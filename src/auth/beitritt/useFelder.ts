import { useState } from 'react'
import { type Felder, LEER } from './felder'

/**
 * By form. A new language mounts the screen anew, and must not take along what was typed; nor must the way back from
 * the code, to mend the address.
 */
const entwuerfe = new Map<string, Felder>()

/** Once somebody is signed in: whoever joins next on this device must not read it. */
export const felderVergessen = (): void => entwuerfe.clear()

/** What a new person types into this form. */
export function useFelder(form: string, anfang: Partial<Felder>) {
  const [felder, zeigen] = useState<Felder>(() => entwuerfe.get(form) ?? { ...LEER, ...anfang })

  function setzen(neue: Partial<Felder>) {
    const stand = { ...(entwuerfe.get(form) ?? felder), ...neue }
    entwuerfe.set(form, stand)
    zeigen(stand)
  }
  return { felder, setzen }
}
