import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Me } from '@/shell/typen'
import { useKontowahl } from './useKontowahl'

/** Whether the member is on the lookout, and who sees them. */
export function SucheKarte({ me }: { me: Me }) {
  const { gewaehlt, waehlen } = useKontowahl({
    stand: me.sichtbarkeit ?? 'oeffentlich',
    weg: '/me/suche',
    feld: 'sichtbarkeit',
  })
  const wahl = {
    oeffentlich: [
      t('sicht.oeff', 'Öffentlich'),
      t('sicht.oeff_t', 'ich bekomme Vorschläge und werde vorgeschlagen'),
    ],
    anonym: [
      t('sicht.anon', 'Anonym'),
      t('sicht.anon_t', 'ich sehe Vorschläge, aber nur wer von mir ein ♥ bekommt, sieht mich'),
    ],
    verborgen: [
      t('sicht.verb', 'Verborgen'),
      t('sicht.verb_t', 'Pause: ich erscheine niemandem und sehe nichts (Verbindungen und Chats bleiben)'),
    ],
  } as const
  const titel = t('suche.titel', 'Auf der Suche?')
  return (
    <Faltkarte name="suche" titel={titel} icon="heart-outline" stand={wahl[gewaehlt][0]}>
      <Chipwahl
        name={titel}
        werte={(Object.keys(wahl) as (keyof typeof wahl)[]).map((wert) => [wert, wahl[wert][0]])}
        wert={gewaehlt}
        onWahl={waehlen}
      />
      <Schrift art="neben" farbe="nebel" aria-live="polite">
        {wahl[gewaehlt][1]}
      </Schrift>
    </Faltkarte>
  )
}
