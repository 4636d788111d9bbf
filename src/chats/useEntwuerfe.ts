import { useEffect, useRef, useState } from 'react'
import { useKonto } from '@/shell/KontoProvider'
import { type Entwuerfe, geordnet } from './entwurf'

/** Words that came back unsent after their chat had been left. */
const liegengeblieben = new Map<string, Entwuerfe>()

/** The drafts of a chat. A change that comes after the screen has closed is there when it opens again. */
export function useEntwuerfe(chat: string, text: string) {
  const wo = `${useKonto().token} ${chat}`
  const [entwuerfe, setEntwuerfe] = useState(() => geordnet([{ text }, ...(liegengeblieben.get(wo) ?? [])]))
  const offen = useRef(false)

  useEffect(() => {
    offen.current = true
    liegengeblieben.delete(wo)
    return () => {
      offen.current = false
    }
  }, [wo])

  const aendern = (neu: (alle: Entwuerfe) => Entwuerfe) => {
    if (offen.current) setEntwuerfe(neu)
    else liegengeblieben.set(wo, neu(liegengeblieben.get(wo) ?? []))
  }
  return [entwuerfe, aendern] as const
}
