import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { t } from '@/shell/texte'

/** What the business should know. */
export function Nachrichtfeld({ wert, setzen }: { wert: string; setzen: (text: string) => void }) {
  const name = t('partnerkarte.nachricht', 'Nachricht (freiwillig)')
  return (
    <Eingabe
      multiline
      maxLength={500}
      aria-label={name}
      placeholder={name}
      value={wert}
      onChangeText={setzen}
    />
  )
}
