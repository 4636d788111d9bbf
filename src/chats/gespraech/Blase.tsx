import { memo } from 'react'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { schrift, useDarstellung } from '@/shell/aussehen/darstellung'
import { sg, useEinfach } from '@/shell/einfach/einfach'
import { sprache, t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { inhaltVon } from '../inhalt/inhalte'
import type { Nachricht } from '../typen'
import { Fuss } from './Fuss'
import { LinkVorschau } from './LinkVorschau'
import { TextMitErwaehnung } from './TextMitErwaehnung'
import { ZitatMitWeg } from './ZitatMitWeg'

interface Props {
  nachricht: Nachricht
  onHalten: (nachricht: Nachricht) => void
  onUebersetzen?: (nachricht: Nachricht) => void
}

/** One message. */
export const Blase = memo(function Blase(props: Props) {
  const { nachricht, onHalten, onUebersetzen } = props
  const {
    von_mir,
    text,
    geloescht,
    weitergeleitet,
    antwort,
    erwaehnt,
    erwaehnt_mich,
    hinweis,
    reaktionen_n,
  } = nachricht
  const einfach = useEinfach()
  const fenster = useWindowDimensions()
  const groesse = schrift(sg(16, einfach), useDarstellung())
  const farbe = von_mir ? '#fff' : F.milch
  const uebersetzt = nachricht.uebersetzungen?.[sprache]
  const halten = () => onHalten(nachricht)
  const inhalt = geloescht ? undefined : inhaltVon(nachricht)
  const breite = inhalt?.breite?.(nachricht, fenster)
  const fussImBild = breite !== undefined && !text && !hinweis
  const fuss = (
    <Fuss
      nachricht={nachricht}
      ohneGrund={inhalt?.ohneGrund}
      aufBild={fussImBild}
      onUebersetzen={onUebersetzen}
    />
  )

  return (
    <View
      style={[
        stil.blase,
        einfach && stil.einfach,
        Boolean(reaktionen_n?.length) && stil.mitReaktionen,
        von_mir ? stil.meine : stil.deine,
        inhalt?.ohneGrund ? stil.ohneGrund : { backgroundColor: von_mir ? F.korall : F.pflaumeHell },
        breite !== undefined && [stil.gefuellt, { width: breite + 2 * RAHMEN }],
        erwaehnt_mich && { borderLeftWidth: 4, borderLeftColor: F.korall },
      ]}
    >
      {weitergeleitet && !geloescht ? (
        <Text style={[stil.kursiv, { color: farbe }]}>↪ {t('gc.weitergeleitet', 'Weitergeleitet')}</Text>
      ) : null}
      {antwort ? <ZitatMitWeg a={antwort} vonMir={von_mir} /> : null}
      {inhalt?.Bild ? <inhalt.Bild nachricht={nachricht} zeit={fussImBild ? fuss : undefined} /> : null}
      {inhalt && !inhalt.Bild ? (
        <Text style={[stil.text, { color: farbe, fontSize: groesse }]}>{inhalt.worte(nachricht)}</Text>
      ) : null}
      {/* The foot stands beside the last words where there is room. */}
      <View style={[stil.zeilen, breite !== undefined && !fussImBild && stil.unterBild]}>
        {geloescht ? (
          <Text style={[stil.kursiv, { color: farbe }]}>🚫 {t('gc.geloescht', 'Nachricht gelöscht')}</Text>
        ) : null}
        {text ? (
          <TextMitErwaehnung
            // A list may use this row for another message, which begins folded.
            key={nachricht.id}
            text={text}
            namen={erwaehnt}
            style={[
              stil.text,
              { color: farbe, fontSize: groesse, lineHeight: einfach ? 28 : Math.round(groesse * 1.35) },
            ]}
            onLongPress={halten}
          />
        ) : null}
        {text && !geloescht ? <LinkVorschau text={text} vonMir={von_mir} onLongPress={halten} /> : null}
        {uebersetzt && !geloescht ? (
          <Text
            style={[
              stil.uebersetzt,
              { color: farbe, fontSize: groesse, borderTopColor: von_mir ? 'rgba(255,255,255,.4)' : F.linie },
            ]}
          >
            {uebersetzt}
          </Text>
        ) : null}
        {hinweis ? (
          <Text style={[stil.hinweis, { color: F.warnText, backgroundColor: F.warnBg }]}>⚠ {hinweis}</Text>
        ) : null}
        {fussImBild ? null : fuss}
      </View>
    </View>
  )
})

/** Around a picture that fills the bubble. */
const RAHMEN = 3

const stil = StyleSheet.create({
  blase: {
    gap: 4,
    paddingHorizontal: 12,
    paddingTop: 8,
    paddingBottom: 6,
    borderRadius: R.gross - 4,
  },
  einfach: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 10 },
  // The chips lap over its lower edge.
  mitReaktionen: { paddingBottom: 13 },
  meine: { borderBottomRightRadius: 5 },
  deine: { borderBottomLeftRadius: 5 },
  zeilen: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: 10, rowGap: 2 },
  // A browser would let a long word widen the row.
  text: { maxWidth: '100%' },
  uebersetzt: {
    flexBasis: '100%',
    maxWidth: '100%',
    marginTop: 4,
    paddingTop: 6,
    borderTopWidth: 1,
    fontStyle: 'italic',
  },
  kursiv: { fontSize: 14, fontStyle: 'italic' },
  hinweis: { padding: 8, fontSize: 13, lineHeight: 18, borderRadius: R.klein },
  gefuellt: { paddingHorizontal: RAHMEN, paddingTop: RAHMEN, paddingBottom: RAHMEN },
  unterBild: { paddingHorizontal: 9, paddingBottom: 4 },
  ohneGrund: { paddingHorizontal: 0, paddingTop: 0 },
})
