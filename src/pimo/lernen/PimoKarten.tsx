import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { ABSTAND, RAND } from '@/shell/masse'
import type { Vorschlagskarte } from '../typen'
import { kartenSchluessel, ohneRaum } from './karten'
import { PimoKarte } from './PimoKarte'

interface Antwort {
  weg: string
  method?: 'POST' | 'PUT'
  body?: object
}

interface Props {
  /** On Pimo's own page: how something was, and no other suggestion. */
  nurNachher?: boolean
  onHeute?: () => void
}

/** What Pimo suggests among people to meet. It takes no room while there is nothing. */
export function PimoKarten({ nurNachher = false, onHeute }: Props) {
  const { daten, ersetzen } = useDaten<{ karten?: Vorschlagskarte[] }>('/me/pimo/karten')
  const { tu, fehler } = useTun()
  const [gedankt, setGedankt] = useState<readonly string[]>([])
  const karten = (daten?.karten ?? []).filter(({ art }) => !nurNachher || art === 'nachher')

  /** Says it to the back end, and then shows the cards as `danach` leaves them. */
  const antworten = ({ weg, method = 'POST', body }: Antwort, danach: () => unknown) =>
    tu(async () => {
      await api(weg, method, body)
      await danach()
    })
  const entfernen = (karte: Vorschlagskarte) =>
    ersetzen(() => ({ karten: karten.filter((eine) => eine !== karte) }))

  return (
    <Platz luecke={nurNachher ? ABSTAND.l : ABSTAND.s}>
      {karten.length ? (
        <View style={[stil.karten, !nurNachher && stil.rand]}>
          {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
          {karten.map((karte) => (
            <PimoKarte
              key={kartenSchluessel(karte)}
              karte={karte}
              gedankt={gedankt.includes(kartenSchluessel(karte))}
              onNieRaum={(raum) =>
                antworten({ weg: '/me/bio-aktuell/nie', body: { raum } }, () =>
                  ersetzen(() => ({ karten: ohneRaum(karten, karte, raum) })),
                )
              }
              onSpaeter={() => antworten({ weg: '/me/bio-aktuell/spaeter' }, () => entfernen(karte))}
              onWeg={() => antworten({ weg: '/me/pimo/karten/weg' }, () => entfernen(karte))}
              onHeute={() =>
                antworten({ weg: '/me/heute', method: 'PUT', body: { wahl: [karte.bereich] } }, async () => {
                  await entfernen(karte)
                  onHeute?.()
                })
              }
              onWieder={(wieder) =>
                antworten(
                  { weg: '/me/pimo/nachher', body: { ziel: karte.ziel, ziel_id: karte.ziel_id, wieder } },
                  () => setGedankt((bisher) => [...bisher, kartenSchluessel(karte)]),
                )
              }
            />
          ))}
        </View>
      ) : null}
    </Platz>
  )
}

const stil = StyleSheet.create({ karten: { gap: ABSTAND.s }, rand: { marginHorizontal: RAND } })
