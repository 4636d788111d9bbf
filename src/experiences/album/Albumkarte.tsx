import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useKonto } from '@/shell/konto/KontoProvider'
import { RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Album, Albumfoto } from './typen'
import { useAlbum } from './useAlbum'

interface Props {
  erlebnis: string
  album: Album
  laden: () => Promise<unknown>
}

/** The photos of those who were there. */
export function Albumkarte({ erlebnis, album, laden }: Props) {
  const { fotos = [], von_mir_verborgen = [], kreis_moeglich, widerspruch_stunden: h, offen } = album
  const tun = useAlbum(erlebnis, album, laden)
  const [oeffentlich, setOeffentlich] = useState(false)
  const { token } = useKonto()
  return (
    <Karte titel={t('ewa.album', 'Album')} icon="images">
      <Schrift art="neben" farbe="nebel">
        {kreis_moeglich
          ? t(
              'ewa.regel',
              'Sichtbar für alle, die dabei waren. Dem Raum nur, wenn du es zeigst und {h} Stunden niemand widerspricht.',
              { h },
            )
          : t('ewa.regel_eng', 'Bleibt bei denen, die dabei waren — nie im Raum.')}
      </Schrift>
      {fotos.length || von_mir_verborgen.length ? (
        <View style={stil.raster}>
          {fotos.map((foto) => (
            <Kachel
              key={foto.id}
              weg={foto.url}
              unscharf={foto.unscharf}
              label={foto.von_mir ? t('ewa.mein_foto', 'Mein Foto') : t('cm.foto', 'Foto')}
              marke={marke(foto)}
              worte={foto.unscharf && foto.aufdecken ? t('ewa.antippen', 'Antippen zum Ansehen') : ''}
              onPress={() => void tun.antippen(foto)}
            />
          ))}
          {von_mir_verborgen.map(({ id, url }) => {
            const worte = t('ewa.wieder_zeigen', 'Von dir verborgen — wieder zeigen')
            return (
              <Kachel
                key={id}
                weg={url}
                unscharf
                label={worte}
                worte={worte}
                onPress={() => void tun.wiederZeigen(id)}
              />
            )
          })}
        </View>
      ) : null}
      {fotos.length ? null : (
        <Schrift>
          {t('ewa.leer', 'Noch keine Fotos. Wer dabei war, legt hier die schönsten Momente ab.')}
        </Schrift>
      )}
      {offen ? (
        <>
          {kreis_moeglich ? (
            <SchalterZeile
              label={t('ewa.schalter', 'Auch dem Raum zeigen (nach {h} h, wenn niemand widerspricht)', { h })}
              wert={oeffentlich}
              setzen={setOeffentlich}
            />
          ) : null}
          <Knopf
            klein
            icon="images"
            titel={t('ewa.dazulegen', 'Fotos dazulegen')}
            laedt={tun.laeuft}
            onPress={() => void tun.dazulegen(oeffentlich)}
          />
          <Schrift art="klein" farbe="nebel">
            {t(
              'ewa.pruefung',
              'Jedes Foto geht durch dieselbe Prüfung wie Stories. Kinder sind nie erlaubt. Wer auf einem Foto ist, kann es mit «nicht zeigen» für alle verbergen.',
            )}
          </Schrift>
        </>
      ) : null}
      {tun.fehler.map((text) => (
        <Hinweis key={text} art="fehler" text={text} />
      ))}
      <Blatt hoch offen={tun.offen !== undefined} titel={t('cm.foto', 'Foto')} onClose={tun.zu}>
        {tun.offen ? (
          <Schutzbild
            ganz
            quelle={bildQuelle(tun.offen.url, token)}
            label={t('cm.foto', 'Foto')}
            style={stil.gross}
          />
        ) : null}
      </Blatt>
    </Karte>
  )
}

/** How one's own photo stands with the others. */
const marke = ({ von_mir, verborgen, status }: Albumfoto): string =>
  !von_mir ? '' : verborgen ? '🙈' : status === 'approved' ? '' : '⏳'

interface KachelProps {
  weg: string
  unscharf: boolean
  label: string
  marke?: string
  worte: string
  onPress: () => void
}

function Kachel({ weg, unscharf, label, marke, worte, onPress }: KachelProps) {
  const { token } = useKonto()
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [stil.kachel, { backgroundColor: F.pflaumeHell }, pressed && stil.gedrueckt]}
    >
      <Schutzbild
        quelle={bildQuelle(unscharf ? `${weg}?v=unscharf` : weg, token)}
        weich={unscharf ? 12 : 0}
        style={stil.bild}
      />
      {marke ? <Schrift style={stil.marke}>{marke}</Schrift> : null}
      {worte ? (
        <Schrift art="leiste" farbe="#fff" style={stil.worte}>
          {worte}
        </Schrift>
      ) : null}
    </Pressable>
  )
}

const stil = StyleSheet.create({
  raster: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '2.75%', rowGap: 10 },
  kachel: { width: '31.5%', aspectRatio: 1, borderRadius: R.klein, overflow: 'hidden' },
  gedrueckt: { opacity: 0.7 },
  bild: { width: '100%', height: '100%' },
  marke: { position: 'absolute', top: 4, right: 6 },
  worte: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    padding: 4,
    backgroundColor: 'rgba(0,0,0,.6)',
    textAlign: 'center',
  },
  gross: { alignSelf: 'center', width: '100%', aspectRatio: 1, marginHorizontal: RAND },
})
