import { Image } from 'expo-image'
import { useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { stickerQuelle } from '@/media/kreativ/masse'
import type { Kreativ } from '@/media/kreativ/typen'
import type { Stickerstueck } from '@/media/overlay/typen'
import { useFlaeche } from '@/media/vollbild/useFlaeche'
import { Linsenbild } from '@/platform/kamera/linsen/Linsenbild'
import type { Gesicht } from '@/platform/kamera/linsen/typen'
import type { Bilddatei } from '@/platform/kamera/Sucherbild'
import { adresse } from '@/shell/daten/adresse'
import { useTun } from '@/shell/daten/useTun'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useNach } from '@/shell/useNach'
import { Linsenwahl } from './Linsenwahl'
import { fotoSticker, linsenLage, sucherZuFoto } from './linsenlage'

interface Props {
  k: Kreativ
  /** With the lenses as stickers, which the editor can still move. */
  onFoto: (foto: Bilddatei, sticker: Stickerstueck[]) => void
  onZu: () => void
}

/** A camera that puts a lens on every face. Faces are found on the device alone. */
export function LinsenKamera({ k, onFoto, onZu }: Props) {
  const rand = useSafeAreaInsets()
  const kamera = useRef<{ foto: () => Promise<Bilddatei> }>(null)
  const { flaeche, messen } = useFlaeche()
  const [vorn, setVorn] = useState(true)
  const [id, setId] = useState(k.wahl.linse[0]?.id ?? '')
  /** None until the first look. */
  const [gesichter, setGesichter] = useState<readonly Gesicht[]>()
  const [blind, setBlind] = useState(false)
  const { tu, laeuft, fehler } = useTun()

  const linse = k.alle.linsen[id]
  const quelle = linse && stickerQuelle(k, linse.bild)
  // A browser fetches what finds faces with the first lens.
  const langsam = useNach(linse && !gesichter ? 1 : 0)
  const lagen = linse && gesichter ? gesichter.map((gesicht) => linsenLage(gesicht, linse)) : []

  const ausloesen = () =>
    tu(async () => {
      const foto = await kamera.current?.foto().catch(() => {
        throw new Error(t('snap.foto_fehler', 'Das Foto ging nicht — versuch es nochmal.'))
      })
      if (!foto || !flaeche) return
      const basis = linse && k.alle.sticker[linse.bild]?.basis
      const sticker = lagen.flatMap((lage) => {
        const aufFoto = sucherZuFoto(lage, flaeche, foto)
        return fotoSticker(aufFoto, foto, linse?.bild ?? '', basis) ?? []
      })
      onFoto(foto, sticker)
    })

  return (
    <Schicht name={t('snap.linsen_app', 'Linsen')} onZu={onZu}>
      <View style={stil.schirm}>
        <View style={messen.style} onLayout={messen.onLayout}>
          {blind ? null : (
            <Linsenbild
              key={String(vorn)}
              ref={kamera}
              vorn={vorn}
              sucht={linse !== undefined}
              finder={adresse('/kreativ/gesichter')}
              onGesichter={setGesichter}
              onFehler={() => setBlind(true)}
            />
          )}
          {quelle
            ? lagen.map(({ x, y, w, dreh }, i) => (
                <Image
                  key={i}
                  source={quelle}
                  contentFit="contain"
                  accessibilityLabel=""
                  style={[
                    stil.linse,
                    { left: x - w / 2, top: y - w / 2, width: w, height: w },
                    { transform: [{ rotate: `${dreh}rad` }] },
                  ]}
                />
              ))
            : null}
        </View>
        <View style={[stil.oben, { top: rand.top + ABSTAND.s }]}>
          <View style={stil.knoepfe}>
            <Rundknopf
              aufBild
              icon="close"
              label={t('g.schliessen', 'Schliessen')}
              groesse={44}
              onPress={onZu}
            />
            {/* Also where nothing shows: a device may have a camera on its other side alone. */}
            <Rundknopf
              aufBild
              icon="camera-reverse"
              label={t('ln.drehen', 'Kamera drehen')}
              groesse={44}
              onPress={() => {
                setGesichter(undefined)
                setBlind(false)
                setVorn(!vorn)
              }}
            />
          </View>
          {blind ? (
            <Hinweis
              art="warn"
              text={t(
                'snap.kein_kamerazugriff',
                'VELUN darf die Kamera nicht benutzen. Erlaube es in den Einstellungen deines Handys — oder wähle ein Foto aus der Galerie.',
              )}
            />
          ) : fehler ? (
            <Hinweis art="fehler" text={fehler} />
          ) : linse && (gesichter ? gesichter.length === 0 : langsam) ? (
            <Schrift aria-live="polite" staerke={700} farbe="#ffffff" style={stil.hinweis}>
              {gesichter
                ? t('ln.kein_gesicht', 'Halte dein Gesicht ins Bild')
                : t('ln.laedt', 'Die Linse lädt …')}
            </Schrift>
          ) : null}
        </View>
        {blind ? null : (
          <View style={[stil.unten, { paddingBottom: rand.bottom + ABSTAND.xl }]}>
            <Linsenwahl k={k} linse={id} onWahl={setId} />
            <Pressable
              role="button"
              aria-label={t('ln.foto', 'Foto mit Linse')}
              disabled={laeuft}
              onPress={ausloesen}
              style={[stil.ausloeser, { bottom: rand.bottom + ABSTAND.xl + 4 }, laeuft && stil.blass]}
            />
          </View>
        )}
      </View>
    </Schicht>
  )
}

const RING = 84

const stil = StyleSheet.create({
  schirm: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  linse: { position: 'absolute', pointerEvents: 'none' },
  oben: {
    position: 'absolute',
    left: ABSTAND.m,
    right: ABSTAND.m,
    gap: ABSTAND.m,
    pointerEvents: 'box-none',
  },
  knoepfe: { flexDirection: 'row', justifyContent: 'space-between', pointerEvents: 'box-none' },
  hinweis: { textAlign: 'center', textShadowColor: '#000', textShadowRadius: 6 },
  unten: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  ausloeser: {
    position: 'absolute',
    alignSelf: 'center',
    width: RING,
    height: RING,
    borderWidth: 5,
    borderColor: '#fff',
    borderRadius: RING / 2,
    boxShadow: '0 0 8px rgba(0,0,0,.45)',
  },
  blass: { opacity: 0.5 },
})
