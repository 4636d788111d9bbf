import type { Href } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { webseiteOeffnen } from '@/platform/app/webseite'
import { webadresse } from '@/shell/daten/adresse'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND, RAND } from '@/shell/masse'
import { sprache } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { lage } from './lage'
import type { Abstimmung } from './typen'

const zurSeite = () => webseiteOeffnen(webadresse('/virus#abstimmen')).catch(() => undefined)

/** Lets the member guess once, and then shows the guess. */
export function VirusAbstimmen() {
  const { daten, ersetzen, neuLaden } = useDaten<Abstimmung>(pfad`/virus/wettbewerb?lang=${sprache}`)
  const { tu, laeuft, fehler } = useTun()
  const [gedrueckt, setGedrueckt] = useState('')
  const gehen = useGehen()
  const jetzt = daten && lage(daten)
  if (!jetzt) return null
  const { texte, optionen = [], meine } = daten

  if (jetzt.art === 'geburt') {
    return (
      <Knopf
        titel={`🦠 ${meine?.geburt_text || texte.geburt} ›`}
        onPress={() => gehen((meine?.geburt_app || '/vervollstaendigen') as Href)}
        style={stil.rand}
      />
    )
  }

  const stimmen = (wahl: string) =>
    tu(async () => {
      setGedrueckt(wahl)
      try {
        const neu = await api<Abstimmung>(pfad`/virus/wettbewerb/stimme?lang=${sprache}`, 'POST', { wahl })
        await ersetzen(() => neu)
      } catch (grund) {
        // The member may have guessed on another device.
        await neuLaden()
        throw grund
      }
    })
  const waehlen = jetzt.art === 'waehlen'
  return (
    <Karte style={stil.rand}>
      <Schrift staerke={700} onPress={zurSeite}>
        {`🦠 ${waehlen ? texte.eingang : texte.eingang_stimme?.replaceAll('{wahl}', jetzt.option.text)}`}
      </Schrift>
      {waehlen ? (
        <>
          <View style={stil.optionen}>
            {optionen.map(({ wahl, text, waehlbar }) => (
              <Knopf
                key={wahl}
                klein
                leise
                titel={waehlbar ? text : `${text} · ${texte.opt_vorbei}`}
                laedt={laeuft && gedrueckt === wahl}
                disabled={laeuft || !waehlbar}
                onPress={() => stimmen(wahl)}
              />
            ))}
          </View>
          <Schrift art="klein" farbe="nebel">
            {texte.tippen}
          </Schrift>
        </>
      ) : (
        <Textknopf titel={`${texte.titel} ↗`} onPress={zurSeite} />
      )}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </Karte>
  )
}

const stil = StyleSheet.create({
  rand: { marginHorizontal: RAND },
  optionen: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
