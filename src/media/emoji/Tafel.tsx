import { useQuery } from '@tanstack/react-query'
import { use, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { useFokusHierher } from '@/platform/bedienung'
import { BlattRand } from '@/shell/kit/blatt/Blattrolle'
import { Chip } from '@/shell/kit/feld/Chip'
import { Knopf } from '@/shell/kit/Knopf'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { StickerFeld, type StickerGewaehlt } from '../sticker/StickerFeld'
import { stickerKatalog } from '../sticker/sticker'
import { EmojiFeld } from './EmojiFeld'
import { STIMMUNG, type Stimmung } from './emojiGruppen'

interface Props {
  /** Each pick; the board stays open until its user closes it. */
  onWahl: (emoji: string) => void
  onZu: () => void
  /** What a chat offers beside the emojis. */
  sticker?: {
    onStandort?: () => void
    onSticker?: StickerGewaehlt
  }
}

/** The board of all emojis, wherever it lies. */
export function Tafel({ onWahl, onZu, sticker }: Props) {
  const { token } = useKonto()
  const { onStandort, onSticker } = sticker ?? {}
  const { data: katalog } = useQuery({ ...stickerKatalog(token), enabled: Boolean(onSticker) })
  const [reiter, setReiter] = useState<'sticker' | Stimmung>()
  const [ohneOrt, setOhneOrt] = useState(false)
  const rand = use(BlattRand)
  const tafel = useRef<ViewInstance>(null)
  useFokusHierher(tafel)

  const umschalten = (neuer: typeof reiter) => setReiter(neuer === reiter ? undefined : neuer)

  return (
    // Takes the focus that a browser would give to the search, whose keyboard then covered the emojis.
    <View
      ref={tafel}
      role="group"
      aria-label={t('emoji.waehlen', 'Emoji auswählen')}
      tabIndex={-1}
      // The emojis reach the edge of a sheet.
      style={[stil.tafel, { height: (sticker ? 410 : 340) + rand, marginBottom: -rand }]}
    >
      {sticker && (
        <>
          <Knopf
            klein
            leise
            titel={t('sg.st_ort', '📍 Standort')}
            onPress={() => {
              if (!onStandort) return setOhneOrt(true)
              // First, as a sheet of its own follows.
              onZu()
              onStandort()
            }}
            style={stil.standort}
          />
          {ohneOrt ? (
            <Schrift aria-live="polite" art="klein" farbe="nebel" style={stil.hinweis}>
              {t(
                'sg.ort_kommt',
                'Standort senden geht in diesem Gespräch nicht. In Chats und Gruppen: ＋ → 📍 Standort.',
              )}
            </Schrift>
          ) : null}
          <Rollreihe
            keyboardShouldPersistTaps="handled"
            style={stil.chips}
            contentContainerStyle={stil.chipReihe}
          >
            {katalog?.an && (
              <Chip
                text={`✨ ${t('cst.titel', 'Sticker')}`}
                an={reiter === 'sticker'}
                onPress={() => umschalten('sticker')}
              />
            )}
            {STIMMUNG.map((stimmung) => (
              <Chip
                key={stimmung.id}
                text={t(stimmung.schluessel, stimmung.titel)}
                an={reiter === stimmung}
                onPress={() => umschalten(stimmung)}
              />
            ))}
          </Rollreihe>
        </>
      )}
      <View style={stil.feld}>
        {reiter === 'sticker' && onSticker ? (
          <StickerFeld
            onWahl={(auswahl, beilage) => {
              onZu()
              onSticker(auswahl, beilage)
            }}
          />
        ) : (
          <EmojiFeld
            stimmung={reiter === 'sticker' ? undefined : reiter}
            onGruppe={() => setReiter(undefined)}
            onWahl={onWahl}
          />
        )}
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  tafel: { flexShrink: 1, gap: ABSTAND.xs, paddingTop: ABSTAND.s, outlineWidth: 0 },
  standort: { alignSelf: 'flex-start', marginHorizontal: ABSTAND.m },
  hinweis: { marginHorizontal: ABSTAND.m },
  // It runs to the edges, and leaves the reach of its chips room above and below.
  chips: { flexGrow: 0 },
  chipReihe: { gap: ABSTAND.s, paddingHorizontal: ABSTAND.m, paddingVertical: ABSTAND.xs },
  feld: { flex: 1, paddingHorizontal: ABSTAND.m },
})
