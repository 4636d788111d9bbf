import { StyleSheet, View } from 'react-native'
import { Chip } from '@/shell/kit/feld/Chip'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { PersonFoto } from '../PersonFoto'
import type { Vorschlag } from '../typen'

interface Props {
  /** Who got the no: by now somebody else lies on top. */
  wer: Vorschlag
  onGrund: (grund: string) => void
}

/** Asks why it was a no; it waits while the member goes on. */
export function GrundFrage({ wer, onGrund }: Props) {
  const gruende = {
    zu_weit: t('ent.grund_weit', 'zu weit weg'),
    anderes_ziel: t('ent.grund_ziel', 'anderes Ziel'),
    spricht_mich_nicht_an: t('ent.grund_nicht', 'spricht mich nicht an'),
  }
  return (
    <View style={stil.frage}>
      <View style={stil.zeile}>
        <PersonFoto vorab uid={wer.user_id} foto={wer.fotos[0]} label={wer.name} style={stil.bild} />
        <Schrift art="neben" staerke={700} numberOfLines={1} style={stil.text}>
          {t('ent.grund', 'Magst du sagen, warum?')}
        </Schrift>
      </View>
      <View style={stil.zeile}>
        <Rollreihe style={stil.rolle} contentContainerStyle={stil.chips}>
          {Object.entries(gruende).map(([grund, text]) => (
            <Chip key={grund} text={text} onPress={() => onGrund(grund)} />
          ))}
        </Rollreihe>
        <Chip text={t('ent.grund_egal', 'egal')} onPress={() => onGrund('')} />
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  frage: { gap: ABSTAND.xs, paddingTop: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  bild: { width: 24, height: 24, borderRadius: 12 },
  text: { flex: 1 },
  rolle: { flex: 1 },
  chips: { gap: ABSTAND.s },
})
