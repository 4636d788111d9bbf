import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Chip } from '@/shell/kit/feld/Chip'
import { Knopf } from '@/shell/kit/Knopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { StickerFeld, type StickerGewaehlt } from '../sticker/StickerFeld'
import { stickerKatalog } from '../sticker/sticker'
import { EmojiFeld } from './EmojiFeld'
import { STIMMUNG, type Stimmung } from './emojiGruppen'

interface Props {
  sichtbar: boolean
  /** Each pick; the board stays open until its user closes it. */
  onWahl: (emoji: string) => void
  onZu: () => void
  /** What a chat offers beside the emojis. */
  sticker?: {
    onStandort?: () => void
    onSticker?: StickerGewaehlt
  }
}

/** The sheet of all emojis. */
export function EmojiTafel({ sichtbar, ...tafel }: Props) {
  return (
    <Blatt offen={sichtbar} onClose={tafel.onZu}>
      <Tafel {...tafel} />
    </Blatt>
  )
}

function Tafel({ onWahl, onZu, sticker }: Omit<Props, 'sichtbar'>) {
  const { token } = useKonto()
  const { onStandort, onSticker } = sticker ?? {}
  const { data: katalog } = useQuery({ ...stickerKatalog(token), enabled: Boolean(onSticker) })
  const [reiter, setReiter] = useState<'sticker' | Stimmung>()

  const umschalten = (neuer: typeof reiter) => setReiter(neuer === reiter ? undefined : neuer)

  return (
    // Takes the focus that a browser would give to the search, whose keyboard then covered the emojis.
    <View tabIndex={-1} style={[stil.tafel, { height: sticker ? 410 : 340, outlineWidth: 0 }]}>
      {sticker && (
        <>
          {onStandort && (
            <Knopf
              klein
              leise
              titel={t('sg.st_ort', '📍 Standort')}
              onPress={() => {
                // First, as a sheet of its own follows.
                onZu()
                onStandort()
              }}
              style={stil.standort}
            />
          )}
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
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
          </ScrollView>
        </>
      )}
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
  )
}

const stil = StyleSheet.create({
  tafel: { flexShrink: 1, gap: 8, paddingTop: 10, paddingHorizontal: 12 },
  standort: { alignSelf: 'flex-start' },
  chips: { flexGrow: 0 },
  chipReihe: { gap: 6 },
})
