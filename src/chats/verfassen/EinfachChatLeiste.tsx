import { useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { medienWaehlen } from '@/media/senden/medienWaehlen'
import { alsAlbum, type Sendung } from '@/media/senden/sendung'
import type { Mikro } from '@/media/typen'
import { useTun } from '@/shell/daten/useTun'
import { EINFACH_TIPP } from '@/shell/einfach/einfach'
import { GrossKnopf } from '@/shell/kit/GrossKnopf'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { laufzeit } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

/** Longer is holding, not tapping. */
const HALTEN_MS = 350
/** The last word is spoken as the finger leaves. */
const NACHKLANG_MS = 150

interface Props {
  /** Resolves when the device keeps them all; without it the chat takes no pictures. */
  medienSenden?: (sendungen: readonly Sendung[]) => Promise<unknown>
  mikro?: Mikro
  onFehler: (text: string) => void
}

/** Simple mode's own two ways to say something without typing: a photo, or one's voice. */
export function EinfachChatLeiste({ medienSenden, mikro, onFehler }: Props) {
  const { tu, laeuft } = useTun()
  if (!medienSenden && !mikro) return null

  const fotoSenden = () =>
    tu(async () => {
      onFehler('')
      try {
        const { teile = [], hinweis = '' } = (await medienWaehlen(false, ['images'])) ?? {}
        const [einziges, ...weitere] = teile
        if (!einziges) return
        await medienSenden?.(weitere.length ? alsAlbum(teile, '') : [{ medium: einziges }])
        onFehler(hinweis)
      } catch (fehler) {
        onFehler((fehler as Error).message)
      }
    })

  return (
    <View style={stil.leiste}>
      <View style={stil.knoepfe}>
        {mikro?.laeuft ? (
          <GrossKnopf
            leise
            icon="trash-outline"
            titel={t('ea.verwerfen', 'Verwerfen')}
            onPress={() => mikro.stoppen(false)}
            style={[stil.knopf, stil.hoch]}
          />
        ) : medienSenden ? (
          <GrossKnopf
            leise
            icon="image-outline"
            titel={t('ea.foto', 'Foto senden')}
            laedt={laeuft}
            onPress={fotoSenden}
            style={[stil.knopf, mikro && stil.hoch]}
          />
        ) : null}
        {mikro ? <Sprechknopf mikro={mikro} /> : null}
      </View>
      {mikro ? (
        <Schrift art="klein" farbe="nebel" style={stil.hilfe}>
          {mikro.laeuft
            ? t('ea.aufnahme_laeuft', 'Aufnahme läuft … «Senden» schickt sie ab.')
            : t(
                'ea.sprache_hilfe',
                'Tippen zum Aufnehmen, nochmals tippen zum Senden — oder gedrückt halten.',
              )}
        </Schrift>
      ) : null}
    </View>
  )
}

/** Two taps record and send, and so does holding it. */
function Sprechknopf({ mikro }: { mikro: Mikro }) {
  const { laeuft, sekunden, starten, stoppen } = mikro
  const haelt = useRef(false)

  function loslassen() {
    if (!haelt.current) return
    haelt.current = false
    setTimeout(stoppen, NACHKLANG_MS, true)
  }

  return (
    <Pressable
      role="button"
      aria-label={
        laeuft
          ? t('ea.senden', 'Senden')
          : t('ea.sprache_a11y', 'Sprachnachricht aufnehmen: tippen oder gedrückt halten')
      }
      delayLongPress={HALTEN_MS}
      onLongPress={() => {
        if (laeuft) return
        haelt.current = true
        starten()
      }}
      onPress={() => (laeuft ? stoppen(true) : starten())}
      onPressOut={loslassen}
      style={({ pressed }) => [
        stil.knopf,
        stil.sprechen,
        { backgroundColor: F.korall },
        pressed && stil.gedrueckt,
      ]}
    >
      <Icon name={laeuft ? 'arrow-up' : 'mic'} size={26} color="#fff" />
      <Schrift groesse={14.6} staerke={800} farbe="#ffffff" style={stil.titel}>
        {laeuft ? `${t('ea.senden', 'Senden')} · ${laufzeit(sekunden)}` : t('ea.sprache', 'Sprachnachricht')}
      </Schrift>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  leiste: { gap: ABSTAND.xs, paddingHorizontal: ABSTAND.m, paddingTop: ABSTAND.s },
  knoepfe: { flexDirection: 'row', gap: ABSTAND.s },
  // The longer word gets the more room.
  knopf: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', paddingHorizontal: ABSTAND.xs },
  // Like the one beside it.
  hoch: { flexDirection: 'column', gap: 0, paddingVertical: ABSTAND.s },
  // The long word needs the whole width on a small phone.
  sprechen: {
    paddingHorizontal: ABSTAND.xs,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: EINFACH_TIPP,
    borderRadius: 18,
  },
  gedrueckt: { opacity: 0.8 },
  titel: { flexShrink: 1, textAlign: 'center' },
  hilfe: { textAlign: 'center' },
})
