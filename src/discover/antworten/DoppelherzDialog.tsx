import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTun } from '@/shell/daten/useTun'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Vorschlag } from '../typen'
import { Anfaenge } from './Anfaenge'
import { Kurztext } from './Kurztext'
import { useAnfaenge } from './useAnfaenge'
import { useBrief } from './useBrief'

interface Props {
  person: Vorschlag
  uebrig: number
  senden: (nachricht: string) => Promise<void>
  onZu: () => void
}

/** A double heart, with a few words for whoever finds some. */
export function DoppelherzDialog({ person, uebrig, senden, onZu }: Props) {
  const { text, schreiben, abschicken, laeuft, fehler } = useBrief({ an: person.user_id, senden, onZu })
  const [gefragt, setGefragt] = useState(false)
  const anfaenge = useAnfaenge(person.user_id, gefragt)
  const andere = useTun()

  return (
    <Dialog titel={t('ent.sehr_titel', '♥♥ Sehr interessiert')} onZu={onZu}>
      <Schrift art="neben" farbe="nebel">
        {t(
          'ent.sehr_text',
          '{name} sieht sofort, dass du sehr interessiert bist — mit deinem Namen. Noch {n} Doppelherzen heute.',
          { name: person.name, n: uebrig },
        )}
      </Schrift>
      <Kurztext
        text={text}
        onText={schreiben}
        platzhalter={t('app.kurze_nachricht', 'Eine kurze Nachricht (freiwillig)')}
      />
      <Anfaenge
        texte={anfaenge.daten?.vorschlaege ?? []}
        gewaehlt={text}
        unter={t('app.uebernehmen_anpassen', 'Übernehmen · anpassen erlaubt')}
        onWahl={schreiben}
      />
      <Knopf
        klein
        leise
        icon="sparkles"
        laedt={(gefragt && anfaenge.laedt) || andere.laeuft}
        titel={t('app.pimo_schreibt_vorschlaege', 'PIMO schreibt Vorschläge')}
        onPress={() => (gefragt ? andere.tu(anfaenge.neuLaden) : setGefragt(true))}
      />
      {fehler || anfaenge.fehler ? <Hinweis art="fehler" text={fehler || anfaenge.fehler} /> : null}
      <View style={stil.knoepfe}>
        <Knopf leise titel={t('g.abbrechen', 'Abbrechen')} onPress={onZu} style={stil.knopf} />
        <Knopf titel={t('ent.senden', 'Senden')} laedt={laeuft} onPress={abschicken} style={stil.knopf} />
      </View>
    </Dialog>
  )
}

const stil = StyleSheet.create({
  knoepfe: { flexDirection: 'row', gap: ABSTAND.s },
  knopf: { flex: 1 },
})
