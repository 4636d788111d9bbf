import { Image } from 'expo-image'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import { scheduleOnRN } from 'react-native-worklets'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { lookNachbar } from '../kreativ/masse'
import type { Kreativ, Saison, Wahl } from '../kreativ/typen'
import { LookEbene } from '../overlay/LookEbene'
import { bildseite, emojigroesse, textbox } from '../overlay/masse'
import { RahmenEbene } from '../overlay/RahmenEbene'
import { StickerBild } from '../overlay/StickerBild'
import { Striche } from '../overlay/Striche'
import { TextBild } from '../overlay/TextBild'
import type { Stickerstueck } from '../overlay/typen'
import type { GewaehltesMedium } from '../senden/gewaehlt'
import { EditorVideo } from '../vollbild/EditorVideo'
import { useFlaeche } from '../vollbild/useFlaeche'
import { Beweglich } from './Beweglich'
import { type Entwurf, geaendert, mitStrich, ohne } from './entwurf'
import { lookSchritt } from './lageAendern'
import { Zeichenflaeche } from './Zeichenflaeche'

const SCHILD_MS = 900

interface Props {
  a: GewaehltesMedium
  k: Kreativ
  saison: Saison
  looks: readonly Wahl[]
  entwurf: Entwurf
  aendern: (neu: (entwurf: Entwurf) => Entwurf) => void
  /** The colour to draw in, while drawing. */
  stift?: string
  /** A tap beside all that lies on it. */
  onTipp?: () => void
}

/** The picture with all that lies on it, as the others will see it; here everything can be touched. */
export function Buehne({ a, k, saison, looks, entwurf, aendern, stift, onTipp }: Props) {
  const { flaeche, messen } = useFlaeche()
  const [schild, setSchild] = useState<string>()
  const { filter, weich, verlauf, rahmen, striche, texte, sticker } = entwurf

  function weiter(schritt: number) {
    const id = lookNachbar(
      looks.map((look) => look.id),
      filter,
      schritt,
    )
    aendern((bisher) => ({ ...bisher, filter: id }))
    setSchild(looks.find((look) => look.id === id)?.name ?? id)
  }
  const wischen = usePanGesture({
    enabled: stift === undefined,
    activeOffsetX: [-24, 24],
    failOffsetY: [-16, 16],
    onDeactivate: ({ translationX, translationY }) => {
      'worklet'
      const schritt = lookSchritt(translationX, translationY)
      if (schritt) scheduleOnRN(weiter, schritt)
    },
  })

  useEffect(() => {
    if (!schild) return
    const uhr = setTimeout(() => setSchild(undefined), SCHILD_MS)
    return () => clearTimeout(uhr)
  }, [schild])

  const nameVon = ({ art, motiv, text }: Stickerstueck) =>
    text ??
    (art === 'saison' ? saison.sticker_emoji[motiv] : k.wahl.sticker.find(({ id }) => id === motiv)?.name) ??
    motiv
  const verhaeltnis = a.hoehe / a.breite
  const w = flaeche ? Math.min(flaeche.breite, flaeche.hoehe / verhaeltnis) : 0
  const box = { w, h: w * verhaeltnis }
  const masse = { width: box.w, height: box.h }
  return (
    <View onLayout={messen.onLayout} style={stil.flaeche}>
      {w ? (
        <View style={[stil.bild, masse]}>
          <GestureDetector gesture={wischen}>
            <View style={StyleSheet.absoluteFill}>
              {a.art === 'video' ? (
                <EditorVideo uri={a.uri} {...box} />
              ) : (
                <Image
                  source={a.uri}
                  accessibilityLabel=""
                  blurRadius={Math.min(20, weich)}
                  style={stil.still}
                />
              )}
              <LookEbene filter={filter} verlauf={verlauf} k={k} />
              <View style={stil.still}>
                <Striche striche={striche} {...box} />
                <RahmenEbene id={rahmen} k={k} {...box} />
              </View>
              {onTipp ? (
                <Pressable
                  role="button"
                  aria-label={t('snap.text_tippen', 'Aufs Bild tippen für Text')}
                  onPress={onTipp}
                  style={StyleSheet.absoluteFill}
                />
              ) : null}
            </View>
          </GestureDetector>
          {stift ? (
            <Zeichenflaeche
              box={box}
              farbe={stift}
              onStrich={(punkte) => aendern((bisher) => mitStrich(bisher, stift, punkte))}
            />
          ) : null}
          {texte.map((s) => {
            const { breite, ueber } = textbox(s, w)
            const band = k.alle.schriften[s.stil ?? '']?.band
            return (
              <Beweglich
                key={s.nr}
                name={s.text}
                lage={lageVon(s)}
                box={box}
                rand={0.05}
                fest={Boolean(band)}
                ecke={
                  band ? { left: 0, top: -0.04 * w * (s.groesse ?? 1) } : { left: -breite / 2, top: -ueber }
                }
                onEnde={({ x, y }) => aendern((bisher) => geaendert(bisher, 'texte', s.nr, { x, y }))}
                onTipp={() => aendern((bisher) => ohne(bisher, 'texte', s.nr))}
              >
                <TextBild s={s} w={w} k={k} />
              </Beweglich>
            )
          })}
          {sticker.map((s) => (
            <Beweglich
              key={s.nr}
              name={nameVon(s)}
              lage={lageVon(s)}
              box={box}
              rand={0.03}
              seite={seiteVon(k, s, w)}
              onEnde={(lage) => aendern((bisher) => geaendert(bisher, 'sticker', s.nr, lage))}
              onTipp={() => aendern((bisher) => ohne(bisher, 'sticker', s.nr))}
            >
              <StickerBild s={s} w={w} k={k} emojis={saison.sticker_emoji} />
            </Beweglich>
          ))}
          {schild ? (
            <View aria-live="polite" style={stil.schild}>
              <Schrift art="titel" farbe="#ffffff">
                {schild}
              </Schrift>
            </View>
          ) : null}
        </View>
      ) : null}
    </View>
  )
}

const lageVon = ({
  x,
  y,
  groesse = 1,
  drehung = 0,
}: Pick<Stickerstueck, 'x' | 'y' | 'groesse' | 'drehung'>) => ({
  x,
  y,
  groesse,
  drehung,
})

/** The side of the square at whose corner a sticker's grip lies. */
function seiteVon(k: Kreativ, s: Stickerstueck, w: number): number {
  if (s.art === 'info') return 0.3 * w * (s.groesse ?? 1)
  return (s.art === 'bild' && bildseite(k, s, w)) || emojigroesse(s, w) * 1.4
}

const stil = StyleSheet.create({
  flaeche: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  bild: { overflow: 'hidden', borderRadius: 14 },
  // Touched, a browser would begin to drag the picture out of the page.
  still: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  schild: {
    position: 'absolute',
    top: '40%',
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
})
