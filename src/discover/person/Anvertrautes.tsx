import { useKatalog } from '@/profile/profil/useKatalog'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { name } from '@/shell/optionsname'
import { angabe, t } from '@/shell/texte'
import { GESCHUETZTE_FELDER } from '../wuensche/kriterien'
import { ausText, wertText } from '../wuensche/wunsch'

/** What a person shows of their protected area. */
export function Anvertrautes({ werte }: { werte: Record<string, string> }) {
  const katalog = useKatalog().daten
  if (!katalog) return null
  return (
    <Karte titel={`🔒 ${t('profil.geschuetzt', 'Geschützter Bereich')}`}>
      {GESCHUETZTE_FELDER.filter(({ key }) => werte[key]).map((feld) => (
        <Schrift key={feld.key} art="neben">
          {angabe(name(feld.key), wertText(feld, ausText(feld, werte[feld.key]), katalog))}
        </Schrift>
      ))}
    </Karte>
  )
}
