import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { t } from '@/shell/texte'

/** What the business should know. */
export function Nachrichtfeld({ wert, setzen }: { wert: string; setzen: (text: string) => void }) {
  return (
    <Eingabe
      multiline
      maxLength={500}
      placeholder={t('partnerkarte.nachricht', 'Nachricht (freiwillig)')}
      value={wert}
      onChangeText={setzen}
    />
  )
}
