import { StyleSheet, View } from 'react-native'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { laengen, naechste } from './gesten'

/** How the member wants to take the next picture. */
export interface Einstellungen {
  vorn: boolean
  blitz: boolean
  /** Seconds before a photo. */
  timer: number
  raster: boolean
  /** The longest film in seconds; 0 for as long as possible. */
  laenge: number
}

export const ANFANG: Einstellungen = { vorn: false, blitz: false, timer: 0, raster: false, laenge: 0 }

interface Props {
  wie: Einstellungen
  setWie: (neu: Partial<Einstellungen>) => void
  videoMax: number
  /** All of them, with their names. */
  offen: boolean
  setOffen: (offen: boolean) => void
}

/** The camera's tools: the most needed ones, or all of them with their names. */
export function Werkzeugspalte({ wie, setWie, videoMax, offen, setOffen }: Props) {
  const { vorn, blitz, timer, raster, laenge } = wie
  const wahl = laengen(videoMax)
  const teil = { offen }
  return (
    <View style={stil.spalte}>
      <Werkzeug
        {...teil}
        icon="camera-reverse-outline"
        name={t('sg.drehen', 'Drehen')}
        onPress={() => setWie({ vorn: !vorn })}
      />
      <Werkzeug
        {...teil}
        icon="flash"
        name={t('snap.blitz', 'Blitz')}
        an={blitz}
        farbe={blitz ? '#ffd54a' : undefined}
        onPress={() => setWie({ blitz: !blitz })}
      />
      <Werkzeug
        {...teil}
        icon="timer-outline"
        name={t('sg.timer', 'Timer')}
        an={timer > 0}
        zahl={timer}
        onPress={() => setWie({ timer: naechste([3, 10], timer) })}
      />
      {offen || raster ? (
        <Werkzeug
          {...teil}
          icon="grid-outline"
          name={t('sg.raster', 'Raster')}
          an={raster}
          onPress={() => setWie({ raster: !raster })}
        />
      ) : null}
      {wahl.length && (offen || laenge) ? (
        <Werkzeug
          {...teil}
          icon="videocam-outline"
          name={t('sg.video_laenge', 'Video-Länge')}
          an={laenge > 0}
          zahl={laenge || videoMax}
          onPress={() => setWie({ laenge: naechste(wahl, laenge) })}
        />
      ) : null}
      <Tippflaeche
        role="button"
        aria-expanded={offen}
        aria-label={
          offen ? t('sg.weniger_werkzeuge', 'Weniger Werkzeuge') : t('sg.mehr_werkzeuge', 'Mehr Werkzeuge')
        }
        onPress={() => setOffen(!offen)}
        style={stil.knopf}
      >
        <Icon name={offen ? 'chevron-up' : 'chevron-down'} size={24} color="#fff" />
      </Tippflaeche>
    </View>
  )
}

interface WerkzeugProps {
  icon: IconName
  name: string
  /** The column shows names. */
  offen: boolean
  /** Without it the tool is a plain button. */
  an?: boolean
  farbe?: string
  /** Seconds, shown beside it. */
  zahl?: number
  onPress: () => void
}

function Werkzeug({ icon, name, offen, an, farbe = '#fff', zahl = 0, onPress }: WerkzeugProps) {
  const schild = zahl ? `${zahl} s` : ''
  const druck = {
    'aria-label': schild ? `${name}, ${schild}` : name,
    onPress,
    style: stil.zeile,
    children: (
      <>
        {offen ? (
          <Schrift art="neben" staerke={700} farbe="#ffffff" style={stil.schatten}>
            {name}
          </Schrift>
        ) : null}
        <View style={[stil.knopf, an && { backgroundColor: F.korall }]}>
          <Icon name={icon} size={24} color={farbe} />
          {schild ? (
            <View style={stil.schild}>
              <Schrift art="leiste" staerke={800} farbe="#160a1c">
                {schild}
              </Schrift>
            </View>
          ) : null}
        </View>
      </>
    ),
  }
  return an === undefined ? (
    <Tippflaeche role="button" {...druck} />
  ) : (
    <Wahl rolle="switch" an={an} {...druck} />
  )
}

const stil = StyleSheet.create({
  spalte: { alignItems: 'flex-end', gap: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  knopf: {
    width: TIPP,
    height: TIPP,
    borderRadius: R.pille,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(22,10,28,.55)',
  },
  schatten: { textShadowColor: '#000', textShadowRadius: 6 },
  schild: {
    position: 'absolute',
    top: -4,
    left: -10,
    paddingHorizontal: 5,
    borderRadius: R.pille,
    backgroundColor: '#fff',
  },
})
