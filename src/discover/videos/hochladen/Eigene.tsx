import { StyleSheet, View } from 'react-native'
import { haengt, stocktText } from '@/shell/ausgang/haengt'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Schalter } from '@/shell/kit/feld/Schalter'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { hatProfil } from '@/shell/konto/hatProfil'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, RAND, TIPP } from '@/shell/masse'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import type { Kurzvideo } from '../typen'
import { statusText } from '../worte'
import { prozent, type Unterwegs } from './unterwegs'
import type { useHochladen } from './useHochladen'

interface Props extends Pick<ReturnType<typeof useHochladen>, 'unterwegs' | 'bearbeiten' | 'abbrechen'> {
  /** Shows one of them. */
  onWahl: (video: Kurzvideo) => void
  onZu: () => void
}

const TAKT_MS = 3000

/** The member's own videos, with those still on their way. */
export function Eigene({ unterwegs, bearbeiten, abbrechen, onWahl, onZu }: Props) {
  const {
    daten,
    neuLaden,
    ersetzen,
    fehler: nichtGeladen,
  } = useDaten<Kurzvideo[]>('/me/kurzvideos', {
    // Until the review is over.
    alle: (videos) => (videos?.some(({ status }) => status === 'review') ? TAKT_MS : undefined),
  })
  const { tu, fehler } = useTun()
  const { me } = useKonto()
  const offene = unterwegs.filter(({ angekommen }) => !angekommen)

  const oeffSetzen = ({ id }: Kurzvideo, oeffentlich: boolean) =>
    tu(async () => {
      await api(pfad`/me/kurzvideos/${id}/oeffentlich`, 'PUT', { oeffentlich })
      await ersetzen((alle) => alle?.map((video) => (video.id === id ? { ...video, oeffentlich } : video)))
    })

  const loeschen = ({ id }: Kurzvideo) =>
    tu(async () => {
      const sicher = await bestaetigen(
        t('kv.loeschen_frage', 'Video löschen?'),
        t('kv.loeschen', 'Löschen'),
        t('kv.loeschen_t', 'Es ist dann für alle weg.'),
      )
      if (!sicher) return
      await api(pfad`/me/kurzvideos/${id}`, 'DELETE')
      await neuLaden()
    })

  return (
    <Blatt hoch offen titel={t('kv.meine', 'Meine Videos')} onClose={onZu}>
      <Blattrolle contentContainerStyle={stil.inhalt}>
        {fehler || nichtGeladen ? <Hinweis art="fehler" text={fehler || nichtGeladen} /> : null}
        {offene.map((eines) => (
          <Unterwegszeile
            key={eines.id}
            eines={eines}
            onBearbeiten={() => {
              onZu()
              bearbeiten(eines)
            }}
            onAbbrechen={() => abbrechen(eines)}
          />
        ))}
        {daten?.map((video) => (
          <View key={video.id} style={stil.zeile}>
            <Tippflaeche
              role="button"
              disabled={video.status === 'rejected'}
              onPress={() => onWahl(video)}
              style={stil.worte}
            >
              <Schrift staerke={600} numberOfLines={1}>
                {video.text || wann(video.created_at)}
              </Schrift>
              <Schrift art="neben" farbe="nebel">
                {`${stand(video)} · ♥ ${video.herzen}`}
              </Schrift>
            </Tippflaeche>
            {video.status !== 'rejected' && hatProfil(me) && (
              <Wahl
                rolle="switch"
                aria-label={t('kv.oeffentlich_kurz', 'Öffentlich')}
                an={video.oeffentlich}
                onPress={() => oeffSetzen(video, !video.oeffentlich)}
              >
                <Schalter an={video.oeffentlich} />
              </Wahl>
            )}
            <Rundknopf
              icon="trash-outline"
              label={t('kv.loeschen', 'Löschen')}
              onPress={() => loeschen(video)}
            />
          </View>
        ))}
        {daten?.length === 0 && !offene.length && (
          <Schrift farbe="nebel">{t('kv.keine_eigenen', 'Noch keine Videos.')}</Schrift>
        )}
      </Blattrolle>
    </Blatt>
  )
}

/** What takes long says how far it is. */
const stand = (video: Kurzvideo): string =>
  video.anteil === undefined
    ? statusText(video)
    : `${statusText(video)} … ${Math.round(video.anteil * 100)} %`

interface Zeile {
  eines: Unterwegs
  onBearbeiten: () => void
  onAbbrechen: () => void
}

/** One that has not arrived: how far it is, or why it can't. */
function Unterwegszeile({ eines, onBearbeiten, onAbbrechen }: Zeile) {
  const { fehler, grund, bild } = eines
  const stand = haengt(eines)
    ? (fehler ?? grund ?? stocktText())
    : t('kv.laedt_hoch', 'Wird hochgeladen … {p} %', { p: prozent(eines) })
  return (
    <View style={stil.zeile}>
      <View style={stil.worte}>
        {bild.text ? (
          <Schrift staerke={600} numberOfLines={1}>
            {bild.text}
          </Schrift>
        ) : null}
        <Schrift art="neben" farbe={fehler ? 'rot' : 'nebel'} aria-live="polite">
          {stand}
        </Schrift>
      </View>
      {fehler && <Textknopf titel={t('gc.bearbeiten', 'Bearbeiten')} onPress={onBearbeiten} />}
      <Rundknopf icon="close" label={t('g.abbrechen', 'Abbrechen')} onPress={onAbbrechen} />
    </View>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, minHeight: TIPP },
  worte: { flex: 1 },
})
