import { useState } from 'react'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { t } from '@/shell/texte'
import { KontoListe } from './KontoListe'
import { rollenText } from './rollenText'
import { useKonten } from './useKonten'

/** Every account of the person, and what each may do. */
export function Konten() {
  const satz = useKonten()
  const [fehler, setFehler] = useState('')
  const firmen = satz.daten?.konten.filter(({ art }) => art === 'firma').length
  return (
    <Seite
      titel={t('kw.alle_titel', 'Alle meine Konten')}
      zurueck="/konto"
      fehler={fehler}
      daten={satz}
      umrisse="karten"
    >
      {({ konten }) => (
        <>
          <Karte titel={t('kw.titel', 'Meine Konten')} icon="swap-horizontal">
            <Schrift art="neben" farbe="nebel">
              {firmen
                ? t(
                    'kw.uebersicht_text',
                    'Dein privates Konto und {n} Firmenkonto/-konten. Ein Tipp wechselt — ohne neue Anmeldung.',
                    { n: firmen },
                  )
                : t(
                    'kw.nur_privat',
                    'Du hast ein privates Konto. Ein Firmenkonto legst du im Promoter-Bereich unter «Meine Firmen» an.',
                  )}
            </Schrift>
            <KontoListe konten={konten} onFehler={setFehler} />
          </Karte>
          <Karte titel={t('kw.rollen_titel', 'Was jedes Konto darf')} icon="information-circle-outline">
            {konten.map(({ id, name, rollen, code }) => (
              <Schrift key={id} staerke={700}>
                {name}
                {'\n'}
                <Schrift art="neben" farbe="nebel">
                  {[rollenText(rollen), code && t('kw.code', 'Code {code}', { code })]
                    .filter(Boolean)
                    .join(' · ')}
                </Schrift>
              </Schrift>
            ))}
            <Schrift art="klein" farbe="nebel">
              {t(
                'kw.getrennt',
                'Ein Firmenkonto hat kein persönliches Profil und zählt nie als Kunde. Provision zwischen deinen eigenen Konten gibt es nicht.',
              )}
            </Schrift>
          </Karte>
        </>
      )}
    </Seite>
  )
}
