import { useState } from 'react'
import { type Felder, LEER } from './felder'

/** By form. A new language mounts the screen anew, and must not take along what was typed. */
const entwuerfe = new Map<string, Felder>()

/** What a new person types into this form, until `vergessen`. */
export function useFelder(form: string, anfang: Partial<Felder>) {
  const [felder, zeigen] = useState<Felder>(() => entwuerfe.get(form) ?? { ...LEER, ...anfang })

  function setzen(neue: Partial<Felder>) {
    const stand = { ...(entwuerfe.get(form) ?? felder), ...neue }
    entwuerfe.set(form, stand)
    zeigen(stand)
  }
  return { felder, setzen, vergessen: () => void entwuerfe.delete(form) }
}
