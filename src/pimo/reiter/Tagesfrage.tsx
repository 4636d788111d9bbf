import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import type { Datensatz } from '@/shell/daten/useDaten'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { Tagesfrage as Frage } from '../typen'

/** A small question a day, whose answer others see on the member's card. */
export function Tagesfrage({ datensatz }: { datensatz: Datensatz<Frage> }) {
  const { stand, aendern, fehler } = useAendern(datensatz)
  if (!stand) return null

  const antworten = (antwort: string) =>
    aendern(
      () => api<Frage>('/me/tagesfrage', 'POST', { antwort }),
      (bisher) => ({ ...bisher, antwort }),
    )
  return (
    <Karte titel={t('app.frage_des_tages', 'Frage des Tages')} icon="help-circle">
      <Schrift art="blatt">{stand.frage}</Schrift>
      <Chipwahl
        gross
        name={stand.frage}
        werte={stand.optionen.map((antwort) => [antwort, antwort])}
        wert={stand.antwort}
        onWahl={antworten}
      />
      <Schrift art="klein" farbe="nebel">
        {t('ent.tagesfrage_karte', 'steht auf deiner Karte')}
      </Schrift>
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </Karte>
  )
}
