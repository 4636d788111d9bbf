import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Fehler } from '@/shell/kit/seite/Fehler'
import { t } from '@/shell/texte'
import type { Lernstand } from '../typen'

const WEG = '/me/lernen'

/** Whether Pimo may learn, how much it has, and the way to undo it. */
export function PimoLernen() {
  const datensatz = useDaten<Lernstand>(WEG)
  const { stand, aendern, speichert, fehler } = useAendern(datensatz)
  const [geloescht, setGeloescht] = useState(false)

  const schalten = (learning_ok: boolean) =>
    aendern(
      async () => {
        await api(WEG, 'PUT', { learning_ok })
        return api<Lernstand>(WEG)
      },
      (bisher) => ({ ...bisher, learning_ok }),
    )

  async function loeschen() {
    const titel = t('ml.loeschen', 'Gelerntes löschen')
    if (!(await bestaetigen(titel, titel))) return
    setGeloescht(false)
    setGeloescht(await aendern(() => api<Lernstand>(WEG, 'DELETE')))
  }

  return (
    <Faltkarte
      name="lernen"
      titel={t('ml.titel', 'PIMO lernt dich kennen')}
      icon="bulb-outline"
      stand={stand && (stand.learning_ok ? t('ml.schalter', 'PIMO darf lernen') : t('app.aus', 'Aus'))}
      wartet={Boolean(!stand && datensatz.status)}
    >
      <Schrift art="neben" farbe="nebel">
        {t(
          'ml.text',
          'Wenn du willst, merkt sich PIMO, was dir gefällt: welche Vorschläge du annimmst, welche Räume und Erlebnisse du nutzt und wie deine Treffen waren. Das wirkt nur auf deine eigenen Vorschläge und ist für niemanden sonst sichtbar. Aus heisst: PIMO lernt nichts mehr dazu.',
        )}
      </Schrift>
      {/* Without a connection the page says so, for all its cards. */}
      {!stand && datensatz.status ? <Fehler text={datensatz.fehler} nochmal={datensatz.neuLaden} /> : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {stand ? (
        <>
          <Einstellung
            letzte
            titel={t('ml.schalter', 'PIMO darf lernen')}
            an={stand.learning_ok}
            onWechsel={schalten}
          />
          <Schrift art="neben" farbe="nebel">
            {t('ml.stand', '{g} Gewichte · {s} Beobachtungen · {n} Notizen', {
              g: stand.gewichte,
              s: stand.signale,
              n: stand.notizen,
            })}
          </Schrift>
          <Knopf
            klein
            leise
            icon="trash-outline"
            titel={t('ml.loeschen', 'Gelerntes löschen')}
            disabled={speichert}
            onPress={loeschen}
            style={{ alignSelf: 'flex-start' }}
          />
        </>
      ) : null}
      {geloescht ? <Hinweis art="ok" text={t('ml.geloescht', 'Alles Gelernte ist gelöscht.')} /> : null}
    </Faltkarte>
  )
}
