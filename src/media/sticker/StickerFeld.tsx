import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { pfad } from '@/shell/daten/pfad'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import type { StickerAuswahl, StickerBeilage } from '../typen'
import { AvatarWahl } from './AvatarWahl'
import { StreifenSticker } from './StreifenSticker'
import { stickerKatalog, stickerName, stickerTreffer } from './sticker'

/** Hears what was picked, and how it looks until the chat has it. */
export type StickerGewaehlt = (auswahl: StickerAuswahl, beilage: StickerBeilage) => void

/** The stickers to choose from, and the member's own avatar. */
export function StickerFeld({ onWahl }: { onWahl: StickerGewaehlt }) {
  const { token, me } = useKonto()
  // Always anew: the avatar may have changed meanwhile.
  const { data: katalog, error } = useQuery({ ...stickerKatalog(token), refetchOnMount: 'always' })
  const [suche, setSuche] = useState('')

  // On a dead line the stickers known already can still be sent.
  if (!katalog) return error ? <Hinweis art="fehler" text={error.message} /> : null

  const { bilder = 12, ms = 90, avatar, bewegungen } = katalog
  const treffer = stickerTreffer(katalog.sticker, suche, stickerName)
  const art = 'sticker'
  const hinweis = t('cst.suchen', 'Sticker suchen (z. B. Prost, Herz, Hallo)')
  return (
    <>
      <Eingabe
        aria-label={hinweis}
        placeholder={`🔍 ${hinweis}`}
        value={suche}
        onChangeText={setSuche}
        autoCorrect={false}
        style={stil.suche}
      />
      <ScrollView keyboardShouldPersistTaps="handled" style={stil.feld} contentContainerStyle={stil.inhalt}>
        {treffer.length === 0 && (
          <Schrift farbe="nebel" style={stil.leer}>
            {t('cst.nichts', 'Kein Sticker gefunden.')}
          </Schrift>
        )}
        <View style={stil.reihen}>
          {treffer.map(({ id, bild }) => (
            <Pressable
              key={id}
              role="button"
              aria-label={stickerName(id)}
              onPress={() => onWahl({ art, sticker: id }, { art, id, bild, bilder, ms })}
              style={({ pressed }) => [stil.sticker, pressed && stil.gedrueckt]}
            >
              <StreifenSticker bild={bild} bilder={bilder} ms={ms} groesse={72} />
            </Pressable>
          ))}
        </View>
        {me && avatar && !suche.trim() && (
          <AvatarWahl
            pfad={avatarWeg(me.id, avatar)}
            bewegungen={bewegungen}
            onWahl={(bewegung) =>
              onWahl(
                { art, sticker: 'avatar', bewegung },
                { art, avatar: true, bild: avatarWeg(me.id, avatar), bewegung },
              )
            }
          />
        )}
      </ScrollView>
    </>
  )
}

const avatarWeg = (wer: string, avatar: string) => pfad`/profile/${wer}/avatar/${avatar}`

const stil = StyleSheet.create({
  feld: { flex: 1 },
  inhalt: { gap: ABSTAND.s, paddingBottom: ABSTAND.l },
  suche: { borderRadius: R.pille },
  leer: { padding: ABSTAND.l, textAlign: 'center' },
  reihen: { flexDirection: 'row', flexWrap: 'wrap', rowGap: ABSTAND.s },
  sticker: { width: '25%', alignItems: 'center' },
  gedrueckt: { opacity: 0.6 },
})
