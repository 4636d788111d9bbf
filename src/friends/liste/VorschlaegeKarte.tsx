import { useTipp } from '@/shell/einfach/einfach'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { anfragen } from '../freundschaft'
import type { Freundesvorschlag } from '../typen'
import { Personenkarte } from './Personenkarte'
import { PersonZeile } from './PersonZeile'
import type { Tun } from './useFreunde'
import { woher } from './woher'

interface Props {
  vorschlaege: readonly Freundesvorschlag[]
  laeuft: boolean
  tun: Tun
  onAnsehen: (user: string) => void
  onAusblenden: (user: string) => void
}

/** Whom the member may know. */
export function VorschlaegeKarte({ vorschlaege, laeuft, tun, onAnsehen, onAusblenden }: Props) {
  const tipp = useTipp()
  return (
    <Personenkarte titel={t('fs.vielleicht', 'Vielleicht kennst du')}>
      {vorschlaege.length ? null : (
        <Schrift art="neben" farbe="nebel">
          {t(
            'fs.schnell_leer',
            'Gerade keine Vorschläge. Sie kommen aus gemeinsamen offenen Räumen und von Freunden deiner Freunde — nie aus Liebe & Partnerschaft oder geschützten Räumen.',
          )}
        </Schrift>
      )}
      {vorschlaege.map((wer) => (
        <PersonZeile key={wer.user_id} person={wer} unter={woher(wer)} onPress={() => onAnsehen(wer.user_id)}>
          <Knopf
            klein
            leise
            icon="add"
            // The text brings a sign of its own along, which not every font has.
            titel={t('fs.hinzufuegen', '＋ Hinzufügen').replace('＋', '').trim()}
            disabled={laeuft}
            onPress={() =>
              tun(
                () => anfragen(wer.user_id),
                t('fs.angefragt_ok', 'Anfrage an {name} gesendet.', { name: wer.name }),
              )
            }
          />
          <Rundknopf
            icon="close"
            groesse={tipp}
            label={t('fs.vorschlag_weg', '{name} nicht mehr vorschlagen', { name: wer.name })}
            onPress={() => onAusblenden(wer.user_id)}
          />
        </PersonZeile>
      ))}
    </Personenkarte>
  )
}
