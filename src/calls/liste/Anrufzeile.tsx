import { StyleSheet, View } from 'react-native'
import { eigenerRaum } from '@/shell/eigenerRaum'
import { useEinfach } from '@/shell/einfach/einfach'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { laufzeit } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { Partnerbild } from '../planen/Partnerbild'
import type { Anrufeintrag } from '../typen'
import { anrufzeit } from './anrufzeit'
import { GrosseWege } from './GrosseWege'

/** A call that is over, and the way to call back. */
export function Anrufzeile({
  anruf,
  onAnrufen,
}: {
  anruf: Anrufeintrag
  onAnrufen: (video: boolean) => void
}) {
  const { name, user_id = '', gruppe_id, video, verpasst, richtung, zeit, dauer_s = 0 } = anruf
  const kann = !anruf.erst_selfie && !anruf.beendet
  const einfach = useEinfach()
  const gehen = useGehen()
  const farbe = verpasst ? 'rot' : undefined
  const wie = verpasst
    ? t('wa.verpasst', 'Verpasst')
    : richtung === 'raus'
      ? t('wa.ausgehend', 'Ausgehend')
      : t('wa.eingehend', 'Eingehend')
  const zurueckrufen = t('wa.zurueckrufen', '{name} zurückrufen', { name })
  return (
    <>
      <Listenzeile
        bild={(groesse) => <Partnerbild {...anruf} groesse={groesse} />}
        name={name}
        farbe={farbe}
        aria-label={[name, wie, anrufzeit(zeit)].join(', ')}
        vorschau={
          <>
            {/* Some phones would draw the bare arrows as pictures in a box. */}
            <Schrift art="neben" farbe={farbe ?? 'minze'}>
              {richtung === 'raus' ? '↗\uFE0E ' : '↙\uFE0E '}
            </Schrift>
            {[einfach && verpasst && wie, anrufzeit(zeit), dauer_s > 0 && laufzeit(dauer_s)]
              .filter(Boolean)
              .join(' · ')}
          </>
        }
        onPress={() =>
          gehen(
            gruppe_id
              ? { pathname: '/raum/[id]', params: { id: eigenerRaum(gruppe_id) } }
              : { pathname: '/kontakt/[id]', params: { id: user_id } },
          )
        }
        rechts={
          einfach || !kann ? null : (
            <Rundknopf
              icon={video ? 'videocam' : 'call'}
              label={zurueckrufen}
              groesse={44}
              onPress={() => onAnrufen(video)}
            />
          )
        }
      />
      {einfach && kann ? (
        <View style={stil.knoepfe}>
          <GrosseWege name={name} onAnrufen={onAnrufen} />
        </View>
      ) : null}
    </>
  )
}

const stil = StyleSheet.create({ knoepfe: { paddingHorizontal: RAND, paddingBottom: ABSTAND.l } })
