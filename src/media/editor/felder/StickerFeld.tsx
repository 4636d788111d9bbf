import { useQuery } from '@tanstack/react-query'
import { Image } from 'expo-image'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { EmojiTafel } from '../../emoji/EmojiTafel'
import { infoText, stickerQuelle } from '../../kreativ/masse'
import type { Kreativ, Saison, SnapInfo } from '../../kreativ/typen'
import type { Entwurf } from '../entwurf'
import { Streifen } from '../Streifen'
import { Wahlchip } from '../Wahlchip'

interface Props {
  k: Kreativ
  saison: Saison
  onSticker: (art: 'bild' | 'saison' | 'emoji', motiv: string) => void
  onInfo: (motiv: string, stil: string, text: string) => void
  ort: Entwurf['ort']
  onOrt: (neu: Partial<Entwurf['ort']>) => void
  /** Puts the place onto the picture. */
  onOrtDazu: () => void
}

/** Puts stickers on the picture: drawn ones, the season's, emojis, and those that tell a time or a place. */
export function StickerFeld({ k, saison, onSticker, ...infos }: Props) {
  const [tafel, setTafel] = useState(false)
  const motive = saison.an ? saison.sticker : []
  return (
    <View style={stil.feld}>
      <Streifen>
        <Wahlchip text={`🙂 ${t('cm.emoji_sticker', 'Emoji')}`} onPress={() => setTafel(true)} />
        {k.an &&
          k.wahl.sticker.map(({ id, name }) => (
            <Tippflaeche key={id} role="button" aria-label={name} onPress={() => onSticker('bild', id)}>
              <Image source={stickerQuelle(k, id)} accessibilityLabel="" style={stil.sticker} />
            </Tippflaeche>
          ))}
        {motive.map((motiv) => {
          const emoji = saison.sticker_emoji[motiv] ?? '✨'
          return (
            <Tippflaeche
              key={motiv}
              role="button"
              aria-label={emoji}
              onPress={() => onSticker('saison', motiv)}
            >
              <Schrift style={stil.emoji}>{emoji}</Schrift>
            </Tippflaeche>
          )
        })}
      </Streifen>
      {k.an ? <InfoWahl {...infos} /> : null}
      <Schrift art="klein" farbe="#cccccc" style={stil.hilfe}>
        {t(
          'sk.ziehen_hilfe',
          'Ziehen = verschieben · am Griff ⤡ ziehen = drehen und grösser/kleiner (mit zwei Fingern geht es auch)',
        )}
      </Schrift>
      <EmojiTafel
        sichtbar={tafel}
        onWahl={(emoji) => {
          setTafel(false)
          onSticker('emoji', emoji)
        }}
        onZu={() => setTafel(false)}
      />
    </View>
  )
}

function InfoWahl({ ort, onOrt, onOrtDazu, onInfo }: Omit<Props, 'k' | 'saison' | 'onSticker'>) {
  const { token } = useKonto()
  const { data: info } = useQuery({
    queryKey: [token, '/snap/info'],
    queryFn: () => api<SnapInfo>('/snap/info'),
  })
  const stile = [
    ['digital', t('sk.info_digital', 'Digital')],
    ['analog', t('sk.info_analog', 'Analog')],
    ['stempel', t('sk.info_stempel', 'Stempel')],
  ] as const
  const infos = [
    ['uhr', `🕒 ${t('sk.info_uhr', 'Uhrzeit')}`],
    ['datum', `📅 ${t('sk.info_datum', 'Datum')}`],
    ['wochentag', `🗓 ${t('sk.info_wochentag', 'Wochentag')}`],
  ] as const
  const { einwilligung, vorschlag } = info?.ort ?? {}

  return (
    <>
      <Streifen>
        {infos.map(([motiv, text]) => (
          <Wahlchip key={motiv} text={text} onPress={() => onInfo(motiv, ort.stil, infoText(motiv))} />
        ))}
        <View style={stil.trenner} />
        {stile.map(([id, name]) => (
          <Wahlchip key={id} text={name} an={id === ort.stil} onPress={() => onOrt({ stil: id })} />
        ))}
      </Streifen>
      <View style={stil.zeile}>
        <View style={stil.eingabe}>
          <Eingabe
            placeholder={t('sk.info_ort_platz', 'Ort, z. B. Zürich')}
            value={ort.text}
            onChangeText={(text) => onOrt({ text })}
            maxLength={40}
            onSubmitEditing={onOrtDazu}
          />
        </View>
        <Wahlchip text={`📍 ${t('ew.dazu', 'Hinzufügen')}`} onPress={onOrtDazu} />
      </View>
      {einwilligung && vorschlag ? (
        <View style={stil.zeile}>
          <Wahlchip
            text={`📍 ${t('sk.info_mein_ort', 'Mein Ort (grob)')}`}
            onPress={() => onOrt({ text: vorschlag })}
          />
        </View>
      ) : null}
      {info && !einwilligung ? (
        <Schrift art="klein" farbe="#cccccc" style={stil.hilfe}>
          {t(
            'sk.info_ort_hinweis',
            'Deinen Ort schlagen wir nur mit der Einwilligung «Standort» vor — tippen geht immer.',
          )}
        </Schrift>
      ) : null}
    </>
  )
}

const stil = StyleSheet.create({
  feld: { gap: 6 },
  sticker: { width: 46, height: 46 },
  emoji: { fontSize: 34, lineHeight: 44 },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  eingabe: { flex: 1 },
  trenner: { width: 1, height: 24, backgroundColor: 'rgba(255,255,255,.3)' },
  hilfe: { paddingHorizontal: 12 },
})
