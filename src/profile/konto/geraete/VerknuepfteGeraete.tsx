import { useState } from 'react'
import { tatBestaetigen } from '@/auth/schluessel/geraeteschluessel'
import { sperreDa } from '@/platform/geraet/fingerabdruck'
import { api } from '@/shell/daten/api'
import { WEBSITE } from '@/shell/daten/einstellungen'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { website } from '@/shell/daten/website'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { t } from '@/shell/texte'
import type { VerknuepftesGeraet, Verknuepfung } from '../typen'
import { Computerliste } from './Computerliste'
import { Linkeingabe } from './Linkeingabe'
import { Verknuepfungsfrage } from './Verknuepfungsfrage'

type Schritt = { art: 'anfang' } | { art: 'link' } | ({ art: 'frage'; qr: string } & Verknuepfung)

const lesen = (stand: { geraete?: VerknuepftesGeraet[] }) => mitLeerem(stand, { geraete: [] })

/** Signs a computer in by the link that it shows, and lists those that are. */
export function VerknuepfteGeraete() {
  const geraete = useDaten('/me/geraete/verknuepft', { lesen })
  const { tu, laeuft, fehler, setFehler } = useTun()
  const [schritt, setSchritt] = useState<Schritt>({ art: 'anfang' })
  const [fertig, setFertig] = useState('')

  const zumAnfang = () => setSchritt({ art: 'anfang' })

  function beginnen() {
    setFehler('')
    setFertig('')
    setSchritt({ art: 'link' })
  }

  const pruefen = (qr: string) =>
    tu(async () => {
      // A code that is refused must leave the camera's sight.
      zumAnfang()
      const geraet = await api<Verknuepfung>('/me/geraete/qr/pruefen', 'POST', { qr })
      setSchritt({ art: 'frage', qr, ...geraet })
    })

  const verknuepfen = (qr: string, geraet: string) =>
    tu(async () => {
      // A browser knows no lock: the yes on the card is all that it can ask for.
      const gefragt = (await sperreDa()) !== undefined
      if (gefragt && !(await tatBestaetigen(t('wn.app_bio', 'Verknüpfen bestätigen')))) return
      try {
        await api('/me/geraete/qr/bestaetigen', 'POST', { qr })
        setFertig(t('wn.app_ok', 'Verknüpft — {geraet} ist jetzt angemeldet.', { geraet }))
        await geraete.neuLaden()
      } finally {
        zumAnfang()
      }
    })

  const beenden = (id: string) =>
    tu(async () => {
      await api(pfad`/me/geraete/verknuepft/${id}`, 'DELETE')
      await geraete.neuLaden()
    })

  return (
    <Seite
      titel={t('wn.geraete_titel', 'Verknüpfte Geräte')}
      zurueck="/konto"
      fehler={fehler}
      daten={geraete}
      umrisse="karten"
    >
      {({ geraete }) => (
        <>
          {fertig ? <Hinweis art="ok" text={fertig} /> : null}
          {schritt.art === 'frage' ? (
            <Verknuepfungsfrage
              {...schritt}
              laeuft={laeuft}
              onJa={() => verknuepfen(schritt.qr, schritt.geraet)}
              onNein={zumAnfang}
            />
          ) : schritt.art === 'link' ? (
            <Linkeingabe laeuft={laeuft} onLink={pruefen} onFehler={setFehler} onZu={zumAnfang} />
          ) : (
            <Karte titel={t('wn.app_eintrag_t', 'VELUN auf dem Computer')} icon="desktop-outline">
              <Schrift art="neben" farbe="nebel">
                {t(
                  'wn.app_text',
                  'Melde dich am Computer an, ohne Passwort: Öffne dort {seite}/login und scanne den QR-Code mit diesem Handy. Deine Nachrichten bleiben auf allen Geräten gleich.',
                  { seite: website(WEBSITE) },
                )}
              </Schrift>
              <Knopf icon="qr-code" titel={t('wn.app_verknuepfen', 'Gerät verknüpfen')} onPress={beginnen} />
            </Karte>
          )}
          <Computerliste geraete={geraete} onAbmelden={beenden} />
        </>
      )}
    </Seite>
  )
}
