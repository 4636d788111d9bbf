import { useState } from 'react'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { Kontaktsuche } from './Kontaktsuche'

interface Props {
  offen: boolean
  /** Looked for at once, as by a scanned code. */
  wen?: string
  onZu: () => void
  /** Something has changed between the member and somebody. */
  onNeu?: () => void
}

/** Finds a person to talk with, or invites them. What was typed stays for the next time, and so does its country. */
export function KontaktHinzufuegen({ offen, wen = '', onZu, onNeu }: Props) {
  const { me } = useKonto()
  const [text, setText] = useState('')
  const [land, setLand] = useState(me?.country || 'CH')
  return (
    <Blatt hoch offen={offen} titel={t('kh.titel', 'Kontakt hinzufügen')} onClose={onZu}>
      <Kontaktsuche {...{ wen, text, setText, land, setLand, onZu, onNeu }} />
    </Blatt>
  )
}
