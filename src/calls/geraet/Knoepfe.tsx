import { StyleSheet, View } from 'react-native'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { Anrufknopf } from '../Anrufknopf'
import { naechsterWeg } from './naechsterWeg'
import type { Geraet, Geraetestand } from './neuesGeraet'
import { WEG_ICON, wegName } from './wege'

interface Props {
  tasten: Geraet['tasten']
  stand: Geraetestand
  /** Adds others, once there is a call to add them to. */
  onDazu?: () => void
}

/** What the member can switch while they talk. */
export function Knoepfe({ tasten, stand, onDazu }: Props) {
  const { ton, bild, stumm, netz } = stand
  return (
    <View style={stil.reihe}>
      {ton.aktiv ? (
        <Anrufknopf
          icon={WEG_ICON[ton.aktiv]}
          label={`${t('wa.lautsprecher', 'Lautsprecher')}: ${wegName(ton.aktiv)}`}
          an={ton.aktiv !== 'hoerer'}
          onPress={() => tasten.tonWeg(naechsterWeg(ton.aktiv, ton.verfuegbar))}
        />
      ) : null}
      <Anrufknopf
        icon={bild ? 'videocam' : 'videocam-off'}
        label={bild ? t('wa.kamera_aus', 'Kamera ausschalten') : t('wa.kamera_an', 'Kamera einschalten')}
        an={bild !== undefined && !netz.an}
        onPress={() => tasten.kamera(!bild)}
      />
      {bild ? (
        <Anrufknopf
          icon="camera-reverse"
          label={t('wa.kamera_wechseln', 'Kamera wechseln')}
          onPress={tasten.wenden}
        />
      ) : null}
      <Anrufknopf
        icon={stumm ? 'mic-off' : 'mic'}
        label={stumm ? t('wa.stumm_aus', 'Stumm aus') : t('wa.stumm', 'Stummschalten')}
        an={stumm}
        onPress={() => tasten.stummen(!stumm)}
      />
      {onDazu ? (
        <Anrufknopf icon="person-add" label={t('ga.hinzufuegen', 'Person hinzufügen')} onPress={onDazu} />
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: ABSTAND.l },
})
