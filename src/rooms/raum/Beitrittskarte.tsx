import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Kundenraum } from '../typen'

interface Props {
  nummer: string
  raum: Kundenraum
  laden: () => Promise<unknown>
}

/** The way into a room that somebody else has opened. */
export function Beitrittskarte({ nummer, raum: { beschreibung, gastgeber = [] }, laden }: Props) {
  const { tu, laeuft, fehler } = useTun()
  const beitreten = () =>
    tu(async () => {
      await api(pfad`/me/kunden-raeume/${nummer}/beitreten`, 'POST', { token: '' })
      await laden()
    })
  return (
    <Karte style={{ gap: ABSTAND.l }}>
      {beschreibung ? <Schrift>{beschreibung}</Schrift> : null}
      {gastgeber.length ? (
        <Schrift art="neben" farbe="nebel">
          {t('ui.gastgeber_dp', 'Gastgeber: ') + gastgeber.join(', ')}
        </Schrift>
      ) : null}
      <Hinweis
        text={t(
          'ui.beitreten_hinweis',
          'In einem eigenen Raum bist du mit Profil sichtbar — die Mitglieder sehen, dass du dabei bist.',
        )}
      />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      <Knopf titel={t('ui.beitreten', 'Beitreten')} laedt={laeuft} onPress={beitreten} />
    </Karte>
  )
}
