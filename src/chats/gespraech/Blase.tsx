import { memo } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { schrift, useDarstellung } from '@/shell/aussehen/darstellung'
import { useBlase } from '@/shell/aussehen/useBlase'
import { sg, useEinfach } from '@/shell/einfach/einfach'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { ohneAkzenttuerme } from '@/shell/schreibweise/akzente'
import { sprache, t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { ansichtVon } from '../inhalt/ansichten'
import { inhaltVon } from '../inhalt/inhalte'
import type { Nachricht } from '../typen'
import { Fuss } from './Fuss'
import { fussDaneben } from './fussDaneben'
import { LinkVorschau } from './LinkVorschau'
import { TextMitErwaehnung } from './TextMitErwaehnung'
import { Worte } from './Worte'
import { ZitatMitWeg } from './ZitatMitWeg'

interface Props {
  nachricht: Nachricht
  onHalten: (nachricht: Nachricht) => void
  onUebersetzen?: (nachricht: Nachricht) => void
}

/** One message. */
export const Blase = memo(function Blase({ nachricht, onHalten, onUebersetzen }: Props) {
  const { von_mir, text, geloescht, weitergeleitet, antwort, erwaehnt } = nachricht
  const { erwaehnt_mich, hinweis } = nachricht
  const einfach = useEinfach()
  const farben = useBlase(von_mir)
  const fenster = useWindowDimensions()
  const daneben = fussDaneben(nachricht, schrift(sg(16, einfach), useDarstellung()))
  const uebersetzt = geloescht ? undefined : nachricht.uebersetzungen?.[sprache]
  const halten = () => onHalten(nachricht)
  const inhalt = geloescht ? undefined : inhaltVon(nachricht)
  const ansicht = inhalt && ansichtVon(nachricht)
  const breite = ansicht?.breite?.(nachricht, fenster)
  const fussImBild = breite !== undefined && !text && !hinweis
  const fuss = (
    <Fuss
      nachricht={nachricht}
      ohneGrund={ansicht?.ohneGrund}
      aufBild={fussImBild}
      onUebersetzen={onUebersetzen}
    />
  )

  return (
    <View
      style={[
        stil.blase,
        einfach && stil.einfach,
        von_mir ? stil.meine : stil.deine,
        ansicht?.ohneGrund ? stil.ohneGrund : { backgroundColor: farben.grund },
        breite !== undefined && [stil.gefuellt, { width: breite + 2 * RAHMEN }],
        erwaehnt_mich && { borderLeftWidth: 4, borderLeftColor: F.korall },
      ]}
    >
      {weitergeleitet && !geloescht ? (
        <Schrift art="neben" farbe={farben.neben} style={stil.kursiv}>
          ↪ {t('gc.weitergeleitet', 'Weitergeleitet')}
        </Schrift>
      ) : null}
      {antwort ? <ZitatMitWeg a={antwort} vonMir={von_mir} /> : null}
      {ansicht ? (
        <ansicht.Bild
          nachricht={nachricht}
          zeit={fussImBild ? fuss : undefined}
          onLongPress={halten}
          onHalten={onHalten}
        />
      ) : null}
      {inhalt && !ansicht ? <Worte vonMir={von_mir}>{inhalt.worte(nachricht)}</Worte> : null}
      {fussImBild ? null : (
        <View style={[daneben ? stil.daneben : stil.darunter, breite !== undefined && stil.unterBild]}>
          {geloescht ? (
            <Schrift art="neben" farbe={farben.neben} style={stil.kursiv}>
              🚫 {t('gc.geloescht', 'Nachricht gelöscht')}
            </Schrift>
          ) : null}
          {text ? (
            <TextMitErwaehnung
              // A list may use this row for another message, which begins folded.
              key={nachricht.id}
              text={text}
              namen={erwaehnt}
              vonMir={von_mir}
              onLongPress={halten}
            />
          ) : null}
          {text && !geloescht ? <LinkVorschau text={text} vonMir={von_mir} onLongPress={halten} /> : null}
          {uebersetzt ? (
            <Worte vonMir={von_mir} style={[stil.uebersetzt, { borderTopColor: farben.linie }]}>
              {ohneAkzenttuerme(uebersetzt)}
            </Worte>
          ) : null}
          {hinweis ? (
            <Schrift art="neben" farbe="warnText" style={[stil.hinweis, { backgroundColor: F.warnBg }]}>
              ⚠ {hinweis}
            </Schrift>
          ) : null}
          {fuss}
        </View>
      )}
    </View>
  )
})

/** Around a picture that fills the bubble. */
const RAHMEN = 3

const stil = StyleSheet.create({
  blase: {
    gap: ABSTAND.xs,
    paddingHorizontal: ABSTAND.m,
    paddingTop: ABSTAND.s,
    paddingBottom: 6,
    borderRadius: R.gross - 4,
  },
  einfach: { paddingHorizontal: ABSTAND.l, paddingTop: ABSTAND.m, paddingBottom: ABSTAND.s },
  meine: { borderBottomRightRadius: 5 },
  deine: { borderBottomLeftRadius: 5 },
  daneben: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: ABSTAND.s },
  darunter: { gap: 2 },
  uebersetzt: {
    marginTop: ABSTAND.xs,
    paddingTop: ABSTAND.xs,
    borderTopWidth: 1,
    fontStyle: 'italic',
  },
  gefuellt: { paddingHorizontal: RAHMEN, paddingTop: RAHMEN, paddingBottom: RAHMEN },
  unterBild: { paddingHorizontal: ABSTAND.s, paddingBottom: ABSTAND.xs },
  kursiv: { fontStyle: 'italic' },
  hinweis: { marginVertical: ABSTAND.xs, padding: ABSTAND.s, borderRadius: R.klein, overflow: 'hidden' },
  ohneGrund: { paddingHorizontal: 0, paddingTop: 0 },
})
