import { type ReactNode, useRef } from 'react'
import {
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import { Tafel } from '@/media/emoji/Tafel'
import type { StickerGewaehlt } from '@/media/sticker/StickerFeld'
import type { Mikro } from '@/media/typen'
import { Schreibfeld } from '@/platform/Schreibfeld'
import { EINFACH_TIPP, sg, useEinfach } from '@/shell/einfach/einfach'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Icon } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { SendeKnopf } from '@/shell/kit/SendeKnopf'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useZurueck } from '@/shell/wege/useZurueck'
import { CHAT_MAX_ZEICHEN } from '../grenzen'
import { AufnahmeLeiste } from './AufnahmeLeiste'
import { DOPPELT_MS } from './doppelt'

/** Above and below the words. */
const LUFT = 6

interface Props {
  wert: string
  setWert: (text: string) => void
  /** Reads `wert`, clears it and sends it. */
  onSenden: () => void
  /** What stands in the empty field. */
  platz: string
  max?: number
  /** Sends a sticker; without it the chat takes text alone. */
  onSticker?: StickerGewaehlt
  /** Opens the gallery or the camera; without it the chat takes no pictures. */
  onMedien?: (kamera: boolean) => void
  mikro?: Mikro
  /** Above the row: the message that is edited or answered. */
  oben?: ReactNode
  plus?: () => void
  /** Whether the emoji board is open, which lies below the row. */
  tafel: boolean
  onTafel: (offen: boolean) => void
  /** There is little room: a line less shows of a long text. */
  eng?: boolean
  /** The field has the focus, or has lost it. */
  onSchreibt?: (an: boolean) => void
  /** Ready for typing as soon as it shows. */
  fokus?: boolean
  onStandort?: () => void
}

/** The row at the foot of a chat in which a member writes. */
export function Verfasser(props: Props) {
  const { wert, setWert, onSenden, platz, max = CHAT_MAX_ZEICHEN } = props
  const { onSticker, onMedien, mikro, oben, plus, tafel, onTafel, eng, onSchreibt, fokus, onStandort } = props
  const einfach = useEinfach()
  const kante = einfach ? EINFACH_TIPP : TIPP
  const { height: fenster, fontScale } = useWindowDimensions()
  const zeile = sg(22, einfach)
  const leer = !wert.trim()
  const gesendet = useRef(0)

  function senden() {
    gesendet.current = Date.now()
    onSenden()
  }

  // It stands where the button to send was a moment ago.
  const sprechen = () => Date.now() - gesendet.current < DOPPELT_MS || mikro?.starten()

  function emojiDazu(emoji: string) {
    if (wert.length + emoji.length <= max) setWert(wert + emoji)
  }

  useZurueck(tafel, () => onTafel(false))

  function tafelUmschalten() {
    // The two share the room below the row.
    if (!tafel) Keyboard.dismiss()
    onTafel(!tafel)
  }

  const emoji = (
    <Feldknopf
      label={t('emoji.waehlen', 'Emoji auswählen')}
      aria-expanded={tafel}
      onPress={tafelUmschalten}
      style={tafel && { backgroundColor: F.pflaumeHell }}
    >
      <Schrift allowFontScaling={false} groesse={22} numberOfLines={1}>
        🙂
      </Schrift>
    </Feldknopf>
  )
  const feld = (
    <View style={einfach ? stil.raumEinfach : stil.raum}>
      <Schreibfeld
        aria-label={platz}
        placeholder={platz}
        placeholderTextColor={F.nebel}
        value={wert}
        onChangeText={setWert}
        onEnter={() => !leer && senden()}
        onFocus={() => {
          onTafel(false)
          onSchreibt?.(true)
        }}
        onBlur={() => onSchreibt?.(false)}
        maxLength={max}
        autoFocus={fokus}
        style={[
          stil.text,
          einfach ? stil.textEinfach : onMedien && stil.textNeben,
          {
            color: F.milch,
            fontSize: sg(16, einfach),
            lineHeight: zeile,
            // None of the lines that show is cut.
            maxHeight: (einfach && eng ? 4 : 5) * zeile * fontScale + (einfach ? 0 : 2 * LUFT),
          },
        ]}
      />
    </View>
  )
  const medien = onMedien ? (
    <>
      <Feldknopf label={t('ew.hochladen', 'Aus der Galerie')} onPress={() => onMedien(false)}>
        <Icon name="image-outline" size={einfach ? 28 : 22} color={F.nebel} />
      </Feldknopf>
      {leer ? (
        <Feldknopf label={t('app.kamera', 'Kamera')} onPress={() => onMedien(true)}>
          <Icon name="camera-outline" size={einfach ? 28 : 22} color={F.nebel} />
        </Feldknopf>
      ) : null}
    </>
  ) : null

  if (mikro?.laeuft) return <AufnahmeLeiste mikro={mikro} />
  return (
    <View style={stil.verfasser}>
      {oben}
      <View style={stil.zeile}>
        {plus && (
          <Rundknopf
            icon="add"
            label={t('cb.mehr', 'Mehr senden')}
            groesse={kante}
            iconGroesse={einfach ? 28 : 22}
            onPress={plus}
          />
        )}
        <View
          style={[
            stil.rahmen,
            einfach && stil.rahmenEinfach,
            { backgroundColor: F.pflaume, borderColor: F.linie },
          ]}
        >
          {einfach ? (
            <>
              {feld}
              <View style={stil.reihe}>
                {emoji}
                {medien}
              </View>
            </>
          ) : (
            <>
              {emoji}
              {feld}
              {medien}
            </>
          )}
        </View>
        {leer && mikro ? (
          <SendeKnopf
            icon="mic"
            label={t('gc.sprache_aufnehmen', 'Sprachnachricht aufnehmen')}
            onPress={sprechen}
          />
        ) : (
          <SendeKnopf icon="arrow-up" label={t('ent.senden', 'Senden')} disabled={leer} onPress={senden} />
        )}
      </View>
      <Platz>
        {tafel ? (
          <View style={[stil.tafel, { maxHeight: fenster / 2 }]}>
            <Tafel
              onWahl={emojiDazu}
              onZu={() => onTafel(false)}
              sticker={onSticker && { onStandort, onSticker }}
            />
          </View>
        ) : null}
      </Platz>
    </View>
  )
}

interface FeldknopfProps {
  label: string
  'aria-expanded'?: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A button within the rounded field. */
function Feldknopf({ label, style, ...knopf }: FeldknopfProps) {
  const einfach = useEinfach()
  const kante = einfach ? EINFACH_TIPP : TIPP
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...knopf}
      style={({ pressed }) => [
        stil.knopf,
        // Side by side with the words they leave these some room on a small phone.
        { width: einfach ? kante : kante - 8, height: kante - 2 },
        style,
        pressed && stil.gedrueckt,
      ]}
    />
  )
}

const stil = StyleSheet.create({
  verfasser: { flexShrink: 1 },
  zeile: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: ABSTAND.s,
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.s,
  },
  rahmen: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', borderRadius: 22, borderWidth: 1 },
  // In large type the buttons would leave the words no room beside them.
  rahmenEinfach: { flexDirection: 'column', alignItems: 'stretch' },
  reihe: { flexDirection: 'row' },
  knopf: { borderRadius: 21, alignItems: 'center', justifyContent: 'center' },
  gedrueckt: { opacity: 0.6 },
  // What has moved up in a long text ends clear of the frame.
  raum: { flex: 1, flexDirection: 'row', marginVertical: ABSTAND.xs },
  raumEinfach: { flexDirection: 'row', marginTop: ABSTAND.s },
  text: { flex: 1, paddingLeft: ABSTAND.xs, paddingRight: ABSTAND.m, paddingVertical: LUFT },
  textNeben: { paddingRight: 0 },
  textEinfach: { paddingLeft: ABSTAND.l, paddingVertical: 0 },
  tafel: { width: '100%' },
})
