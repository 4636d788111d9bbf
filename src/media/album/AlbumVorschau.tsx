import { Image } from 'expo-image'
import { useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTun } from '@/shell/daten/useTun'
import { Schicht } from '@/shell/kit/blatt/Schicht'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon } from '@/shell/kit/Icon'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { SendeKnopf } from '@/shell/kit/SendeKnopf'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { BILDTEXT_MAX } from '../grenzen'
import type { GewaehltesMedium } from '../senden/gewaehlt'
import { pruefhinweis } from '../senden/pruefhinweis'
import { alsAlbum, type Sendung } from '../senden/sendung'
import { verwerfenFragen } from '../senden/verwerfenFragen'

interface Props {
  teile: readonly GewaehltesMedium[]
  hinweis: string
  /** Resolves when all of it is safe. */
  onSenden: (sendungen: Sendung[]) => Promise<unknown>
  onZu: () => void
}

const SPALTEN = 3

/** Several photos and videos before they are sent: some may stay behind, and words go along. */
export function AlbumVorschau({ teile: gewaehlte, hinweis, onSenden, onZu }: Props) {
  const [teile, setTeile] = useState(gewaehlte)
  const [text, setText] = useState('')
  const { tu, laeuft, fehler } = useTun()
  const { top } = useSafeAreaInsets()
  const seite = Math.floor((Math.min(useWindowDimensions().width, 560) - 44) / SPALTEN)

  function ohne(teil: GewaehltesMedium) {
    const rest = teile.filter((einer) => einer !== teil)
    if (rest.length) setTeile(rest)
    else onZu()
  }
  async function verwerfen() {
    if (laeuft) return
    if (!text.trim() || (await verwerfenFragen())) onZu()
  }
  const senden = () =>
    tu(async () => {
      await onSenden(alsAlbum(teile, text))
      onZu()
    })

  return (
    <Schicht gleitet onZu={verwerfen}>
      <View style={[stil.seite, { backgroundColor: F.nacht, paddingTop: top }]}>
        <TastaturRaum>
          <View style={stil.spalte}>
            <View style={stil.kopf}>
              <Rundknopf
                icon="close"
                label={t('g.abbrechen', 'Abbrechen')}
                groesse={44}
                onPress={verwerfen}
              />
              <Schrift role="heading" art="blatt">
                {t('cm.album_n', '{n} ausgewählt', { n: teile.length })}
              </Schrift>
            </View>
            {hinweis ? <Hinweis art="warn" text={hinweis} /> : null}
            <ScrollView style={stil.rollen} contentContainerStyle={stil.raster}>
              {teile.map((teil, i) => (
                <View
                  key={teil.uri}
                  style={[stil.zelle, { width: seite, height: seite, backgroundColor: F.pflaumeHell }]}
                >
                  {teil.art === 'foto' ? (
                    <Image source={teil.uri} accessibilityLabel="" style={StyleSheet.absoluteFill} />
                  ) : (
                    <View style={stil.film}>
                      <Icon name="videocam" size={28} color={F.nebel} />
                      <Schrift art="klein" farbe="nebel">{`${Math.round(teil.dauer)} s`}</Schrift>
                    </View>
                  )}
                  <Rundknopf
                    aufBild
                    icon="close"
                    label={t('cm.album_ab', 'Nr. {n} abwählen', { n: i + 1 })}
                    groesse={30}
                    iconGroesse={18}
                    onPress={() => ohne(teil)}
                    style={stil.ab}
                  />
                </View>
              ))}
            </ScrollView>
            {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
            <View style={stil.fuss}>
              <View style={stil.feld}>
                <Eingabe
                  placeholder={bildtext()}
                  value={text}
                  onChangeText={setText}
                  maxLength={BILDTEXT_MAX}
                  editable={!laeuft}
                  multiline
                  style={stil.text}
                />
              </View>
              <SendeKnopf
                icon="arrow-up"
                label={t('ent.senden', 'Senden')}
                disabled={laeuft}
                onPress={senden}
              />
            </View>
            <Schrift art="klein" farbe="nebel">
              {pruefhinweis()}
            </Schrift>
          </View>
        </TastaturRaum>
      </View>
    </Schicht>
  )
}

const bildtext = () => t('cm.album_text', 'Bildunterschrift (freiwillig) …')

const stil = StyleSheet.create({
  seite: { flex: 1 },
  spalte: {
    flex: 1,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    gap: ABSTAND.m,
    paddingHorizontal: ABSTAND.l,
    paddingVertical: ABSTAND.s,
  },
  kopf: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  rollen: { flex: 1 },
  raster: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  zelle: { overflow: 'hidden', borderRadius: 10 },
  film: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  ab: { position: 'absolute', top: 4, right: 4 },
  fuss: { flexDirection: 'row', alignItems: 'flex-end', gap: ABSTAND.s },
  feld: { flex: 1 },
  text: { maxHeight: 110 },
})
