import { StyleSheet, View } from 'react-native'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, RAND } from '@/shell/masse'
import { geschrieben } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Rueckblick } from '../typen'

const BILDER = 4

/** Experiences of the past, each with a few of its pictures. */
export function Rueckblicke({ alle }: { alle: readonly Rueckblick[] }) {
  const { token } = useKonto()
  const gehen = useGehen()
  return alle.map(({ erlebnis_id, tag, titel, anzahl, fotos = [], stories = [] }) => {
    const bilder = [
      ...fotos.map((id) => pfad`/me/album/${id}`),
      ...stories.map((id) => pfad`/stories/${id}/medien?vorschau=1&fertig=1`),
    ]
    return (
      <Tippflaeche
        key={erlebnis_id}
        role="button"
        onPress={() => gehen({ pathname: '/erlebnis/[id]', params: { id: erlebnis_id } })}
        style={[stil.karte, { backgroundColor: F.pflaume }]}
      >
        <Schrift staerke={800}>
          {t('sg.mb_rueckblick', 'Dein Erlebnis vom {tag}', {
            // At noon it is this day in every zone.
            tag: geschrieben(`${tag.slice(0, 10)} 12:00`, { weekday: 'long' }),
          })}
        </Schrift>
        <Schrift art="neben" farbe="nebel">
          {`${titel} · ${t('sg.mb_bilder_n', '{n} Bilder', { n: anzahl })}`}
        </Schrift>
        <View style={stil.bilder}>
          {bilder.slice(0, BILDER).map((weg) => (
            <Schutzbild key={weg} quelle={bildQuelle(weg, token)} style={stil.bild} />
          ))}
        </View>
      </Tippflaeche>
    )
  })
}

const stil = StyleSheet.create({
  karte: { gap: ABSTAND.s, marginHorizontal: RAND, padding: ABSTAND.l, borderRadius: R.gross },
  bilder: { flexDirection: 'row', gap: ABSTAND.s },
  bild: { width: 60, height: 60, borderRadius: R.klein },
})
