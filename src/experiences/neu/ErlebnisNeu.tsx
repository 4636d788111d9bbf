import { router } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSchloss } from '@/chats/schloss/schloss'
import type { Kundenraum, Themenraeume } from '@/rooms/typen'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useEinmal } from '@/shell/daten/useEinmal'
import { useTun } from '@/shell/daten/useTun'
import { Knopf } from '@/shell/kit/Knopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { TestSchild } from '@/shell/kit/TestSchild'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useParameter } from '@/shell/useParameter'
import { useZurueck } from '@/shell/wege/useZurueck'
import { alsPlan, type Entwurf, fertig, neuerEntwurf, SCHRITTE } from './entwurf'
import { Ort } from './Ort'
import { schonDa } from './schonDa'
import { Titel } from './Titel'
import { Was } from './Was'
import { Wer } from './Wer'

/** Plans something for others to join, in four steps. */
export function ErlebnisNeu() {
  const { raum, art, aus } = useParameter<{ raum: string; art: string; aus: string }>()
  const [schritt, setSchritt] = useState(1)
  const [entwurf, setEntwurf] = useState(() => neuerEntwurf(raum, art))
  const { an, vorschau } = useFunktionen()
  const { me } = useKonto()
  const themen = useDaten<Themenraeume>('/me/raeume')
  const offen = useSchloss() ? '?offen=1' : ''
  const zimmer = useDaten<Kundenraum>(aus ? pfad`/me/kunden-raeume/${aus}` + offen : null)
  const nurDort = zimmer.daten?.eigene_events ? aus : undefined
  const fuerWen = zimmer.daten ?? (aus === undefined ? undefined : null)
  const { tu, laeuft, fehler } = useTun()
  const einmal = useEinmal()
  const geschuetzt = !themen.daten?.oeffentlich?.includes(entwurf.raum)
  const aendern = (neu: Partial<Entwurf>) => setEntwurf((bisher) => ({ ...bisher, ...neu }))

  useLaeuft(true)
  useZurueck(schritt > 1, () => setSchritt(schritt - 1))

  const anlegen = () =>
    void tu(async () => {
      const plan = alsPlan(
        { ...entwurf, kunden_raum: nurDort },
        { an, land: me?.country ?? 'CH', geschuetzt },
      )
      if (!plan) return
      const { id } = await einmal<{ id: string }>(
        JSON.stringify(plan),
        (name) => api('/me/erlebnisse', 'POST', plan, { name }),
        () => schonDa(plan),
      )
      router.replace({ pathname: '/erlebnis/[id]', params: { id } })
    })

  const letzter = schritt === SCHRITTE
  return (
    <Seite
      // Each step begins at its top.
      key={schritt}
      titel={t('ui.event_neu', 'Event oder Tour')}
      unter={t('ui.schritt', 'Schritt {n} von 4', { n: schritt })}
      kopf={<Fortschritt schritt={schritt} />}
      fehler={fehler || themen.fehler || zimmer.fehler}
      // What a step still waits for may stand at its top.
      fuss={
        <View style={stil.knoepfe}>
          {schritt > 1 ? (
            <Knopf
              leise
              titel={t('g.zurueck', 'Zurück')}
              disabled={laeuft}
              onPress={() => setSchritt(schritt - 1)}
            />
          ) : null}
          <Knopf
            titel={letzter ? t('ui.e_anlegen', 'Event veröffentlichen') : t('g.weiter', 'Weiter')}
            // Whom it is for must be certain before it is published.
            disabled={!fertig(schritt, entwurf) || fuerWen === null}
            laedt={laeuft}
            onPress={letzter ? anlegen : () => setSchritt(schritt + 1)}
            style={stil.weiter}
          />
        </View>
      }
    >
      <TestSchild an={vorschau('erlebnisse')} />
      {schritt === 1 ? <Was e={entwurf} aendern={aendern} themen={themen.daten} zimmer={fuerWen} /> : null}
      {schritt === 2 ? <Titel e={entwurf} aendern={aendern} /> : null}
      {schritt === 3 ? <Ort e={entwurf} setzen={setEntwurf} /> : null}
      {letzter ? (
        <Wer e={entwurf} setzen={setEntwurf} geschuetzt={geschuetzt} nurDort={nurDort !== undefined} />
      ) : null}
    </Seite>
  )
}

const Fortschritt = ({ schritt }: { schritt: number }) => (
  <View aria-hidden style={stil.balken}>
    {Array.from({ length: SCHRITTE }, (_, i) => (
      <View key={i} style={[stil.teil, { backgroundColor: i < schritt ? F.korall : F.linie }]} />
    ))}
  </View>
)

const stil = StyleSheet.create({
  balken: { flexDirection: 'row', gap: ABSTAND.xs, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  teil: { flex: 1, height: 4, borderRadius: 2 },
  knoepfe: { flexDirection: 'row', gap: ABSTAND.m },
  weiter: { flex: 1 },
})
