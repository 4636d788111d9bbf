import { useDaten } from '@/shell/daten/useDaten'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { amTag } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import type { WettbewerbStand } from './typen'

/** Where the promoter stands in the month's contest. */
export function Wettbewerb() {
  const { daten } = useDaten<WettbewerbStand>('/promoter/wettbewerb')
  return (
    <Platz luecke={ABSTAND.l}>
      {daten ? (
        <Karte
          titel={t('mc.titel', 'Meeting-Challenge')}
          icon="trophy-outline"
          style={{ borderColor: '#f0c96a' }}
        >
          <Schrift staerke={700}>{standsatz(daten)}</Schrift>
          <Schrift art="neben" farbe="nebel">
            {t('mc.im_portal', 'Rangliste, dein Stand und die Regeln — im Promoter-Portal.')}
          </Schrift>
          <Knopf
            klein
            leise
            titel={`🏆 ${t('mc.knopf', 'Wettbewerb')}`}
            onPress={() => portalOeffnen('/promoter#wettbewerb', true)}
          />
        </Karte>
      ) : null}
    </Platz>
  )
}

function standsatz({ dabei, stand, ab, einschreiben_bis }: WettbewerbStand): string {
  if (dabei && stand) return `${t('mc.punkte', '{n} Punkte', { n: stand.gesamt })} = € ${stand.euro}`
  if (!ab || !einschreiben_bis) return t('mc.einschreiben_offen', 'Du kannst dich noch einschreiben.')
  const am = (tag: string) => amTag(tag, { day: 'numeric', month: 'numeric' })
  return t('mc.einschreiben', 'Du kannst dich bis {bis} einschreiben — deine Punkte zählen ab dem {ab}', {
    bis: am(einschreiben_bis),
    ab: am(ab),
  })
}
