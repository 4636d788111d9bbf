import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Textknopf } from '@/shell/kit/Textknopf'
import { t } from '@/shell/texte'
import type { Sichtbarkeit } from '../typen'

interface Props {
  raum: string
  sichtbar: Sichtbarkeit
  laden: () => Promise<unknown>
  onFehler: (fehler: string) => void
}

/** Turns from the profile to the alias and back, for what was written before too. */
export function Sichtbarkeitswahl({ raum, sichtbar, laden, onFehler }: Props) {
  const { tu } = useTun(onFehler)
  const profil = sichtbar === 'profil'
  const wechseln = () =>
    tu(async () => {
      await api('/me/raumchats/sichtbarkeit', 'POST', { raum, sichtbar: profil ? 'anonym' : 'profil' })
      await laden()
    })
  return (
    <Textknopf
      titel={profil ? t('ui.auf_anonym', 'anonym werden') : t('ui.mit_profil', 'mit Profil zeigen')}
      onPress={wechseln}
    />
  )
}
