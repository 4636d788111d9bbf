import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { bildWaehlen } from '@/media/bild/bildWaehlen'
import type { Datei } from '@/platform/datei/dateiTeil'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Hintergrund, Hintergrundfoto } from '@/shell/typen'
import { farbName } from './farbName'
import { HexFeld } from './HexFeld'
import { Muster, MusterWahl } from './Muster'

interface Props {
  /** That stands above it already. */
  ohneTitel?: boolean
  optionen: readonly Hintergrund[]
  wert: string
  onWahl: (id: string) => void
  foto: Hintergrundfoto
  onFoto: (bild: Datei) => Promise<unknown>
  onFotoWeg: () => void
  /** Puts a failure where the screen shows it. */
  melden: (fehler: string) => void
}

/** A colour, a gradient, or a photo of the member's own. */
export function HintergrundWahl(props: Props) {
  const { ohneTitel, optionen, wert, onWahl, foto, onFoto, onFotoWeg, melden } = props
  const { tu, laeuft } = useTun(melden)
  const titel = t('cd.hintergrund', 'Hintergrund')

  const waehlen = () =>
    tu(async () => {
      const bild = await bildWaehlen({ quality: 0.9 })
      if (bild) await onFoto(bild)
    })

  const hinweis =
    foto.pruefung === 'review'
      ? t('ds.foto_prueft', 'Dein Foto wird kurz von einem Menschen angeschaut — danach erscheint es.')
      : foto.hinweis
  return (
    <View style={stil.block}>
      {ohneTitel ? null : <Schrift staerke={700}>{titel}</Schrift>}
      <Muster name={titel}>
        {optionen.map(({ id, oben, unten = oben }) => {
          const an = id === wert
          return (
            <MusterWahl key={id} name={farbName(id)} an={an} onPress={() => onWahl(id)}>
              <View style={[stil.kachel, { backgroundColor: F.nacht, borderColor: an ? F.milch : F.linie }]}>
                {oben && unten ? <LinearGradient colors={[oben, unten]} style={stil.verlauf} /> : null}
              </View>
            </MusterWahl>
          )
        })}
      </Muster>
      <HexFeld wert={wert} onFertig={onWahl} />
      {/* Where the member has just tapped: below the buttons it might be out of sight. */}
      <Platz luecke={ABSTAND.m}>{hinweis ? <Hinweis text={hinweis} /> : null}</Platz>
      <View style={stil.knoepfe}>
        <Knopf
          klein
          leise
          icon="image-outline"
          titel={foto.bild ? t('ds.foto_neu', 'Anderes Foto') : t('ds.foto', 'Eigenes Foto')}
          laedt={laeuft}
          onPress={waehlen}
        />
        {foto.bild ? (
          <Knopf
            klein
            leise
            titel={t('ds.foto_weg', 'Foto entfernen')}
            disabled={laeuft}
            onPress={onFotoWeg}
          />
        ) : null}
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  block: { gap: ABSTAND.m },
  kachel: { width: 44, height: 60, borderRadius: 10, borderWidth: 3, overflow: 'hidden' },
  verlauf: { flex: 1 },
  knoepfe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
