import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Streifen } from '@/media/editor/Streifen'
import { useFlaeche } from '@/media/vollbild/useFlaeche'
import { Chip } from '@/shell/kit/feld/Chip'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { BESCHRIFTUNG_MAX } from '../grenzen'
import { MusikWahl } from '../musik/MusikWahl'
import type { Publikum } from '../typen'
import { type Entwurf, geaendert, mitSticker, mitText, type Storyteil } from './entwurf'
import { Leinwand } from './Leinwand'
import { Reihe } from './Reihe'
import { StickerBlatt } from './StickerBlatt'
import { TextBlatt } from './TextBlatt'

/** With less room, as above a keyboard, only the picture and what is typed show. */
const ENG = 480

interface Props {
  entwurf: Entwurf
  onEntwurf: (neu: Entwurf) => void
  onEntfernen: (rest: Entwurf) => void
  onDazu: () => void
  musik: string
  onMusik: (id: string) => void
  /** Whom the stories can be for, and what that is called. */
  wahl: readonly (readonly [Publikum, string])[]
  publikum: Publikum
  onPublikum: (wert: Publikum) => void
  /** What the choice of the audience leaves out. */
  ohne: string
  hinweis: string
  laeuft: boolean
  onPosten: () => void
  onZu: () => void
}

/** Photos and films become stories: words and stickers on them, music, and for whom they are. */
export function Gestalten(props: Props) {
  const { entwurf, onEntwurf, publikum, hinweis, ohne } = props
  const { teile, stelle } = entwurf
  const unten = useSafeAreaInsets().bottom
  const { flaeche, messen } = useFlaeche()
  const eng = (flaeche?.hoehe ?? ENG) < ENG
  /** Which text is written: -1 for a new one. */
  const [text, setText] = useState<number>()
  const [sticker, setSticker] = useState(false)
  const teil = teile[stelle]
  if (!teil) return null
  const aendern = (neu: (bisher: Storyteil) => Storyteil) => onEntwurf(geaendert(entwurf, neu))

  return (
    <Seite rolltSelbst hintergrund={<View style={stil.schwarz} />}>
      <View {...messen}>
        <View style={stil.leiste}>
          <Rundknopf
            aufBild
            icon="close"
            label={t('g.schliessen', 'Schliessen')}
            groesse={44}
            onPress={props.onZu}
          />
          <View style={stil.musik}>
            <MusikWahl wert={props.musik} onWahl={props.onMusik} />
          </View>
          <Rundknopf
            aufBild
            icon="text"
            label={t('ew.w_text', 'Text')}
            groesse={44}
            onPress={() => setText(-1)}
          />
          <Rundknopf
            aufBild
            icon="happy-outline"
            label={t('ui.st_sticker', 'Sticker')}
            groesse={44}
            onPress={() => setSticker(true)}
          />
        </View>
        <View style={stil.bild}>
          <Leinwand key={stelle} teil={teil} aendern={aendern} onText={setText} />
          {!eng && teil.texte.length + teil.sticker.length > 0 ? (
            <Schrift art="klein" farbe="#ffffff" style={stil.bedienung}>
              {t(
                'ui.st_bedienung',
                'Ziehen = verschieben · Text antippen = ändern · Sticker antippen = entfernen',
              )}
            </Schrift>
          ) : null}
        </View>
        <View style={[stil.fuss, { backgroundColor: F.nacht, paddingBottom: unten + ABSTAND.m }]}>
          {eng ? null : (
            <>
              <Reihe {...props} />
              <View role="radiogroup" aria-label={t('story.fuer', 'Wer die Story sieht')}>
                <Streifen rand={RAND}>
                  {props.wahl.map(([wert, name]) => (
                    <Chip
                      key={wert}
                      rolle="radio"
                      text={name}
                      an={wert === publikum}
                      onPress={() => props.onPublikum(wert)}
                    />
                  ))}
                </Streifen>
              </View>
            </>
          )}
          <View style={stil.rand}>
            {ohne && !eng ? (
              <Schrift art="klein" farbe="nebel">
                {ohne}
              </Schrift>
            ) : null}
            <Eingabe
              aria-label={t('ew.beschriftung', 'Bildunterschrift (freiwillig)')}
              placeholder={t('ew.beschriftung_platz', 'Schreib etwas dazu …')}
              maxLength={BESCHRIFTUNG_MAX}
              value={teil.beschriftung}
              onChangeText={(beschriftung) => aendern((bisher) => ({ ...bisher, beschriftung }))}
            />
            {hinweis ? <Hinweis art="fehler" text={hinweis} /> : null}
            <Knopf
              titel={
                teile.length > 1
                  ? t('ew.seg_teilen', '{n} Stories teilen', { n: teile.length })
                  : t('ui.st_posten', 'Story teilen')
              }
              laedt={props.laeuft}
              onPress={props.onPosten}
            />
          </View>
        </View>
      </View>
      {text === undefined ? null : (
        <TextBlatt
          text={teil.texte[text]}
          onFertig={(worte) => {
            aendern((bisher) => mitText(bisher, text, worte))
            setText(undefined)
          }}
        />
      )}
      <StickerBlatt
        offen={sticker}
        onSticker={(neuer) => aendern((bisher) => mitSticker(bisher, neuer))}
        onZu={() => setSticker(false)}
      />
    </Seite>
  )
}

const stil = StyleSheet.create({
  schwarz: { ...StyleSheet.absoluteFill, backgroundColor: '#000' },
  leiste: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: ABSTAND.s,
    width: '100%',
    maxWidth: BREITE.formular,
    padding: ABSTAND.s,
  },
  musik: { flex: 1, alignItems: 'center' },
  bild: { flex: 1 },
  bedienung: { padding: ABSTAND.xs, textAlign: 'center' },
  fuss: {
    alignSelf: 'center',
    gap: ABSTAND.xs,
    width: '100%',
    maxWidth: BREITE.formular,
    paddingTop: ABSTAND.s,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
  },
  rand: { gap: ABSTAND.s, paddingHorizontal: RAND },
})
