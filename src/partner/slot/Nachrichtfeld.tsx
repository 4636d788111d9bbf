import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { t } from '@/shell/texte'
import { NACHRICHT_MAX } from '../grenzen'

/** What the business should know. */
export function Nachrichtfeld({ wert, setzen }: { wert: string; setzen: (text: string) => void }) {
  return (
    <Eingabe
      multiline
      maxLength={NACHRICHT_MAX}
      placeholder={t('partnerkarte.nachricht', 'Nachricht (freiwillig)')}
      value={wert}
      onChangeText={setzen}
    />
  )
}
