import { useState } from 'react'
import { api } from '../daten/api'
import { useTun } from '../daten/useTun'
import { Platz } from '../kit/bewegung/Platz'
import { Dialog } from '../kit/blatt/Dialog'
import { Nacheinander } from '../kit/blatt/Nacheinander'
import { Hinweis } from '../kit/Hinweis'
import { Knopf } from '../kit/Knopf'
import { Schrift } from '../kit/Schrift'
import { t } from '../texte'
import type { LandFrage as Frage } from '../typen'
import { imLand } from './imLand'
import { useKonto } from './KontoProvider'

/** Asks a member who is online from another country where they live. Closed without an answer, it comes with the next start. */
export function LandFrage({ frage }: { frage: Frage }) {
  const { laden } = useKonto()
  const { tu, laeuft, fehler } = useTun()
  const [zu, setZu] = useState(false)
  if (zu) return null

  const { ip_land_name: ip, land_name: land, aendern_moeglich } = frage
  const antworten = (antwort: 'aendern' | 'bleibt') =>
    tu(async () => {
      await api('/me/land-antwort', 'POST', { antwort })
      setZu(true)
      await laden()
    })

  return (
    <Nacheinander>
      <Dialog frage fest titel={`📍 ${t('lf.titel', 'Kurze Frage')}`} onZu={() => setZu(true)}>
        <Schrift>
          {t('lf.text', 'Du bist gerade aus {ip} online, dein Konto steht auf {land}. Wo wohnst du?', {
            ip: imLand(ip),
            land,
          })}
        </Schrift>
        {aendern_moeglich ? (
          <Knopf
            titel={t('lf.aendern', 'In {ip} — ändern', { ip: imLand(ip) })}
            onPress={() => antworten('aendern')}
            laedt={laeuft}
          />
        ) : null}
        <Knopf
          leise
          titel={t('lf.bleibt', 'In {land} — ich bin nur unterwegs', { land: imLand(land) })}
          onPress={() => antworten('bleibt')}
          disabled={laeuft}
        />
        <Platz luecke={12}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
        <Schrift art="klein" farbe="nebel">
          {t('lf.warum', 'Das Land bestimmt Preis, Währung und Steuer — darum fragen wir einmal.')}
        </Schrift>
      </Dialog>
    </Nacheinander>
  )
}
