import { lazy, Suspense, useState } from 'react'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'

// With the camera it is more to load than the inbox below.
const Kontaktsuche = lazy(async () => ({ default: (await import('./Kontaktsuche')).Kontaktsuche }))

interface Props {
  offen: boolean
  onZu: () => void
  /** Something has changed between the member and somebody. */
  onNeu?: () => void
}

/** Finds a person to talk with, or invites them. What was typed stays for the next time, and so does its country. */
export function KontaktHinzufuegen({ offen, onZu, onNeu }: Props) {
  const { me } = useKonto()
  const [text, setText] = useState('')
  const [land, setLand] = useState(me?.country || 'CH')
  return (
    <Blatt hoch offen={offen} titel={t('kh.titel', 'Kontakt hinzufügen')} onClose={onZu}>
      <Suspense fallback={null}>
        <Kontaktsuche {...{ text, setText, land, setLand, onZu, onNeu }} />
      </Suspense>
    </Blatt>
  )
}
