import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { verwerfenFragen } from '@/media/senden/verwerfenFragen'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Themenantwort, Themenfrage, Themenraum } from '../../typen'
import { Gesundheitshinweis } from '../Gesundheitshinweis'
import { type Entwurf, zuSpeichern } from './entwurf'
import { Fragenzeile } from './Fragenzeile'

interface Props {
  raum: string
  thema: Themenraum
  /** The questions that the member has not seen yet. */
  neue?: readonly string[]
  offen: boolean
  fehler: string
  onZu: () => void
  onSpeichern: (antworten: Record<string, Themenantwort | null>) => Promise<void>
}

/** A few questions of a room, all of which one may leave. */
export function Fragenblatt({ raum, thema, neue = [], offen, fehler, onZu, onSpeichern }: Props) {
  const { schutz, fragen = [], tiefer = [], antworten = {} } = thema
  const [entwurf, setEntwurf] = useState<Entwurf>(antworten)
  const gezeigt = Object.values(antworten).some(({ s }) => s === 'profil')
  const [zeigen, setZeigen] = useState(gezeigt)
  const [laedt, setLaedt] = useState(false)

  async function schliessen() {
    const [vorher, jetzt] = [zuSpeichern(thema, antworten, gezeigt), zuSpeichern(thema, entwurf, zeigen)]
    if (JSON.stringify(vorher) === JSON.stringify(jetzt) || (await verwerfenFragen())) onZu()
  }

  async function speichern() {
    setLaedt(true)
    await onSpeichern(zuSpeichern(thema, entwurf, zeigen))
    setLaedt(false)
  }

  const zeile = (frage: Themenfrage) => (
    <Fragenzeile
      key={frage.id}
      frage={frage}
      neu={neue.includes(frage.id)}
      antwort={entwurf[frage.id]}
      onChange={(antwort) => setEntwurf((bisher) => ({ ...bisher, [frage.id]: antwort }))}
    />
  )
  return (
    <Blatt
      hoch
      offen={offen}
      titel={t('rf.titel', 'Ein paar Fragen zu diesem Raum')}
      unter={t(`raum.${raum}`, raum)}
      onClose={schliessen}
      fuss={<Knopf titel={t('g.speichern', 'Speichern')} laedt={laedt} onPress={speichern} />}
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
        {schutz === 'intim' && (
          <Hinweis
            art="warn"
            text={t(
              'intim.sicher_text',
              'Zuerst an einem öffentlichen Ort treffen. Sag einer Freundin oder einem Freund, wo du bist — «Treffen teilen» hilft. Ein Ja gilt nur für jetzt und lässt sich jederzeit zurücknehmen. Angebote gegen Geld, Geschenke oder Escort sind verboten: bitte melden.',
            )}
          />
        )}
        {schutz === 'gesundheit' && <Gesundheitshinweis />}
        <Schrift farbe="nebel">
          {t('rf.text', 'Kurz antippen — das hilft VELUN, hier die Passenden zu finden. Freiwillig.')}
        </Schrift>
        {fragen.map(zeile)}
        {tiefer.length > 0 && (
          <Schrift role="heading" aria-level={3} staerke={800}>
            {t('rf.tiefer', 'Tiefer gehen (freiwillig)')}
          </Schrift>
        )}
        {tiefer.map(zeile)}
        <SchalterZeile
          label={t('rf.zeigen', 'Meine Antworten im Raum auf der Karte zeigen')}
          wert={zeigen}
          setzen={setZeigen}
        />
      </Blattrolle>
    </Blatt>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.xl, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
})
