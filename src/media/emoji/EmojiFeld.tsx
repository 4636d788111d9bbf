import { useQuery } from '@tanstack/react-query'
import { useCallback, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { sprache, t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { EmojiRaster } from './EmojiRaster'
import { EMOJI_GRUPPEN, type Stimmung, ZULETZT } from './emojiGruppen'
import { emojiKatalog } from './emojiKatalog'
import { zuletztLesen, zuletztMerken } from './emojiSpeicher'
import { gezeigt, mitTon } from './emojiWahl'
import { HautWahl } from './HautWahl'
import { useHauttoene } from './useHauttoene'

interface Props {
  stimmung?: Stimmung
  /** A group was chosen: it takes the mood's place. */
  onGruppe: () => void
  onWahl: (emoji: string) => void
}

/** Search, groups and the grid of emojis. */
export function EmojiFeld({ stimmung, onGruppe, onWahl }: Props) {
  const { data: katalog } = useQuery(emojiKatalog(sprache))
  // As it stood at the opening: the grid must not move under the finger.
  const { data: zuletzt } = useQuery({ queryKey: ['emoji-zuletzt'], queryFn: zuletztLesen, gcTime: 0 })
  const { toene, tonSetzen } = useHauttoene()
  const [suche, setSuche] = useState('')
  const [gewaehlt, setGewaehlt] = useState<string>()
  const [ohneTon, setOhneTon] = useState('')

  const sucht = Boolean(suche.trim())
  const gruppe = gewaehlt ?? (zuletzt?.length ? 'zuletzt' : 'smileys')
  const titel = stimmung ?? GRUPPEN.find(({ id }) => id === gruppe)
  const emojis = katalog && zuletzt && gezeigt({ katalog, zuletzt, gruppe, stimmung, suche })

  // Each pick changes the text behind the board and so `onWahl`, which must not draw every row anew.
  const neuste = useRef(onWahl)
  useEffect(() => {
    neuste.current = onWahl
  })
  const nehmen = useCallback((emoji: string) => {
    zuletztMerken(emoji)
    neuste.current(emoji)
  }, [])

  function tonWaehlen(ton: string) {
    tonSetzen(ohneTon, ton)
    setOhneTon('')
    nehmen(mitTon(ohneTon, ton))
  }

  return (
    <View style={stil.feld}>
      <Eingabe
        aria-label={t('emoji.suchen', 'Emoji suchen')}
        placeholder={`🔍 ${t('emoji.suchen', 'Emoji suchen')}`}
        value={suche}
        onChangeText={setSuche}
        autoCorrect={false}
        style={stil.suche}
      />
      {!sucht && (
        <View role="tablist" style={stil.gruppen}>
          {GRUPPEN.map(({ id, symbol, schluessel, titel }) => (
            <Wahl
              key={id}
              rolle="tab"
              an={id === gruppe}
              dicht
              aria-label={t(schluessel, titel)}
              onPress={() => {
                setGewaehlt(id)
                onGruppe()
              }}
              style={[stil.gruppe, { borderColor: id === gruppe ? F.korall : 'transparent' }]}
            >
              <Schrift allowFontScaling={false} art="blatt" numberOfLines={1}>
                {symbol}
              </Schrift>
            </Wahl>
          ))}
        </View>
      )}
      {!sucht && titel ? (
        <Schrift role="heading" aria-level={3} art="klein" staerke={600} farbe="nebel" style={stil.titel}>
          {t(titel.schluessel, titel.titel)}
        </Schrift>
      ) : null}
      {emojis?.length === 0 && (
        <Schrift farbe="nebel" style={stil.leer}>
          {sucht
            ? t('emoji.nichts', 'Kein Emoji gefunden.')
            : t('emoji.zuletzt_leer', 'Hier erscheinen die Emojis, die du zuletzt benutzt hast.')}
        </Schrift>
      )}
      {emojis && (
        // Another group begins at its top.
        <EmojiRaster
          key={sucht ? 'suche' : titel?.id}
          emojis={emojis}
          toene={toene}
          onWahl={nehmen}
          onTon={setOhneTon}
        />
      )}
      {ohneTon !== '' && <HautWahl emoji={ohneTon} onWahl={tonWaehlen} onZu={() => setOhneTon('')} />}
    </View>
  )
}

const GRUPPEN = [ZULETZT, ...EMOJI_GRUPPEN]

const stil = StyleSheet.create({
  feld: { flex: 1 },
  suche: { borderRadius: R.pille },
  gruppen: { flexDirection: 'row' },
  gruppe: { flex: 1, height: TIPP, borderBottomWidth: 2, alignItems: 'center', justifyContent: 'center' },
  titel: { paddingTop: ABSTAND.s, paddingBottom: ABSTAND.xs },
  leer: { padding: ABSTAND.l, textAlign: 'center' },
})
