import { useRouter } from 'expo-router'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { eigenerRaum } from '@/shell/eigenerRaum'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useParameter } from '@/shell/useParameter'
import type { Raumeinladung } from '../typen'

/** Where a room's link leads. */
export function Einladung() {
  const { token = '' } = useParameter<{ token: string }>()
  const router = useRouter()
  const gehen = useGehen()
  const satz = useDaten<Raumeinladung>(pfad`/me/kunden-raeume/einladung/${token}`)
  const { tu, laeuft, fehler } = useTun()

  const hinein = ({ id, drin }: Raumeinladung) =>
    tu(async () => {
      if (!drin) await api(pfad`/me/kunden-raeume/${id}/beitreten`, 'POST', { token })
      router.replace({ pathname: '/raum/[id]', params: { id: eigenerRaum(id) } })
    })

  return (
    <Seite
      titel={t('ui.einladung', 'Einladung')}
      zurueck="/(tabs)/raeume"
      umrisse="karten"
      daten={satz}
      fehler={fehler}
    >
      {(raum) => (
        <Karte titel={raum.name} style={{ gap: ABSTAND.l }}>
          <Schrift art="neben" farbe="nebel">
            {[
              t(`raum.${raum.thema}`, raum.thema),
              t('ui.n_mitglieder', '{n} dabei', { n: raum.mitglieder }),
              raum.gastgeber?.length && t('ui.gastgeber_dp', 'Gastgeber: ') + raum.gastgeber.join(', '),
            ]
              .filter(Boolean)
              .join(' · ')}
          </Schrift>
          {raum.beschreibung ? <Schrift>{raum.beschreibung}</Schrift> : null}
          {raum.geschuetzt && !raum.drin && (
            <Hinweis
              art="warn"
              text={t(
                'ui.einladung_geschuetzt',
                'Dieser Raum liegt in einem geschützten Thema. Beitreten geht erst, wenn du das Thema selbst geöffnet hast — mit Warnhinweis und Einwilligung.',
              )}
            />
          )}
          <Knopf
            titel={raum.drin ? t('ui.zum_raum', 'Zum Raum') : t('ui.beitreten', 'Beitreten')}
            laedt={laeuft}
            onPress={() => hinein(raum)}
          />
          {raum.geschuetzt && !raum.drin && (
            <Knopf
              leise
              titel={t('ui.zu_raeumen', 'Zu den Räumen')}
              onPress={() => gehen('/(tabs)/raeume')}
            />
          )}
        </Karte>
      )}
    </Seite>
  )
}
