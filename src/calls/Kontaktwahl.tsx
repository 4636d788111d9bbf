import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Rund } from '@/shell/kit/bild/Rund'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Auswahlkreis } from '@/shell/kit/feld/Auswahlkreis'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Geladen } from '@/shell/kit/seite/Geladen'
import { ABSTAND, RAND } from '@/shell/masse'
import { mitNamen } from '@/shell/schreibweise/mitNamen'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { umgeschaltet } from '@/shell/umgeschaltet'
import type { Einladbare } from './typen'

interface Props {
  offen: boolean
  /** Where the back end says who can be added. */
  weg: string
  onZu: () => void
  /** Adds them, in the order in which they were chosen. */
  onWahl: (user_ids: readonly string[]) => Promise<unknown>
}

/** Others to add to the call that runs. */
export function Kontaktwahl({ offen, weg, onZu, onWahl }: Props) {
  const [gewaehlt, setGewaehlt] = useState<readonly string[]>([])
  const { tu, laeuft, fehler } = useTun()
  const titel = t('ga.hinzufuegen', 'Person hinzufügen')

  function schliessen() {
    setGewaehlt([])
    onZu()
  }
  const hinzufuegen = () =>
    void tu(async () => {
      await onWahl(gewaehlt)
      schliessen()
    })
  const umschalten = (wer: string) => setGewaehlt(umgeschaltet(gewaehlt, wer))

  return (
    <Blatt
      hoch
      offen={offen}
      titel={titel}
      onClose={schliessen}
      fuss={<Knopf titel={titel} disabled={!gewaehlt.length} laedt={laeuft} onPress={hinzufuegen} />}
    >
      {fehler ? (
        <View style={stil.rand}>
          <Hinweis art="fehler" text={fehler} />
        </View>
      ) : null}
      <Leute weg={weg} gewaehlt={gewaehlt} onUmschalten={umschalten} />
    </Blatt>
  )
}

interface LeuteProps {
  weg: string
  gewaehlt: readonly string[]
  onUmschalten: (wer: string) => void
}

function Leute({ weg, gewaehlt, onUmschalten }: LeuteProps) {
  const satz = useDaten(weg, { lesen: (antwort: Einladbare) => mitLeerem(antwort, { kontakte: [] }) })
  const [suche, setSuche] = useState('')
  return (
    <>
      <View style={stil.rand}>
        <Suchfeld wert={suche} onChange={setSuche} hinweis={t('ga.suchen', 'Kontakte suchen')} />
      </View>
      <Blattrolle contentContainerStyle={stil.liste}>
        <Geladen satz={satz}>
          {({ kontakte }) => {
            const gefunden = mitNamen(kontakte, suche)
            return (
              <>
                {gefunden.map(({ user_id, name, foto }) => {
                  const an = gewaehlt.includes(user_id)
                  return (
                    <Wahl
                      key={user_id}
                      an={an}
                      aria-label={name}
                      onPress={() => onUmschalten(user_id)}
                      style={stil.zeile}
                    >
                      <Rund name={name} uid={user_id} foto={foto} groesse={44} />
                      <Schrift numberOfLines={1} style={stil.name}>
                        {name}
                      </Schrift>
                      <Auswahlkreis an={an} farbe={F.minzeText} />
                    </Wahl>
                  )
                })}
                {gefunden.length ? null : (
                  <Schrift farbe="nebel">
                    {t('ga.keine_kontakte', 'Keine weiteren Kontakte zum Hinzufügen.')}
                  </Schrift>
                )}
              </>
            )
          }}
        </Geladen>
      </Blattrolle>
    </>
  )
}

const stil = StyleSheet.create({
  rand: { paddingHorizontal: RAND, paddingBottom: ABSTAND.s },
  liste: { gap: ABSTAND.s, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, minHeight: 56 },
  name: { flex: 1 },
})
