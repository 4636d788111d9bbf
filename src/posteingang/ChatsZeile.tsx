import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { Zustellung } from '@/chats/typen'
import { herkunft } from '@/chats/zeile/herkunft'
import type { ChatZeile } from '@/chats/zeile/typen'
import { serieText } from '@/media/snap/serieText'
import { langdruck } from '@/platform/bedienung'
import { EINFACH_TIPP, useEinfach } from '@/shell/einfach/einfach'
import { Icon } from '@/shell/kit/Icon'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { useZeittext } from '@/shell/schreibweise/useZeittext'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useKamera } from '@/shell/wege/useKamera'
import { istBetont } from './istBetont'
import { listenzeit, wieLange } from './listenzeit'
import { Ungelesen } from './Ungelesen'
import { vorbei } from './vorbei'
import { haken, titel, vorschau } from './vorschau'
import { ZeilenBild } from './ZeilenBild'
import { zeilenLabel } from './zeilenLabel'
import { zustand } from './zustand'

interface Props {
  zeile: ChatZeile
  /** It stands open beside the list. */
  offen?: boolean
  /** All around it are archived too. */
  imArchiv?: boolean
  onTippen: (zeile: ChatZeile) => void
  onHalten: (zeile: ChatZeile) => void
  onPerson: (zeile: ChatZeile) => void
  onPersonHalten: (zeile: ChatZeile) => void
}

/** A conversation in the list. */
export const ChatsZeile = memo(function ChatsZeile(props: Props) {
  const { zeile, offen, imArchiv, onTippen, onHalten, onPerson, onPersonHalten } = props
  const { user_id, art, typ } = zeile
  const { darf_snap = art === 'direkt' && typ !== 'anfrage' && !vorbei(zeile) } = zeile
  const einfach = useEinfach()
  const zeit = useZeittext(() => listenzeit(zeile.letzte?.at ?? (zeile.typ === 'anfrage' ? zeile.at : '')))
  // A request that still waits has nothing to set but what holds for all.
  const haltbar = zeile.stumm_schluessel || !einfach
  const halten = haltbar ? () => onHalten(zeile) : undefined
  return (
    <Listenzeile
      aria-label={zeilenLabel(zeile, zeit)}
      onPress={() => onTippen(zeile)}
      {...(halten && langdruck(t('ea.mehr', 'Mehr'), halten))}
      offen={offen}
      blass={zeile.versunken}
      bild={(groesse) => (
        <Bild zeile={zeile} groesse={groesse} onPerson={onPerson} onPersonHalten={onPersonHalten} />
      )}
      name={titel(zeile)}
      zeichen={<Zeichen zeile={zeile} />}
      zeit={zeit}
      neu={istBetont(zeile)}
      mitte={einfach ? null : <Mitte zeile={zeile} imArchiv={imArchiv} />}
      vorschau={
        <>
          <Haken status={haken(zeile)} />
          {vorschau(zeile)}
        </>
      }
      schild={
        <>
          {zeile.stumm ? <Icon name="notifications-off-outline" size={16} color={F.nebel} /> : null}
          <Ungelesen {...zeile} />
        </>
      }
      rechts={
        einfach ? (
          halten && <Mehr name={titel(zeile)} onPress={halten} />
        ) : user_id && darf_snap ? (
          <Snap an={user_id} name={titel(zeile)} />
        ) : null
      }
    />
  )
})

interface BildProps extends Pick<Props, 'zeile' | 'onPerson' | 'onPersonHalten'> {
  groesse: number
}

function Bild({ zeile, groesse, onPerson, onPersonHalten }: BildProps) {
  const bild = <ZeilenBild zeile={zeile} groesse={groesse} />
  if (zeile.art !== 'direkt' || !zeile.user_id) return <View style={stil.still}>{bild}</View>
  return (
    <Pressable
      role="button"
      aria-label={`${t('ko.schnell_titel', 'Profilbild ansehen')}: ${titel(zeile)}`}
      onPress={() => onPerson(zeile)}
      {...langdruck(t('ea.mehr', 'Mehr'), () => onPersonHalten(zeile))}
    >
      {bild}
    </Pressable>
  )
}

/** Beside the title, not in it: a long one must not push them out. */
const Zeichen = ({ zeile: { art, verifiziert, angepinnt, favorit, serie } }: Pick<Props, 'zeile'>) => (
  <>
    {art === 'direkt' && verifiziert ? (
      <Schrift art="neben" farbe="minze">
        ✓
      </Schrift>
    ) : null}
    {angepinnt ? <Schrift art="neben">📌</Schrift> : null}
    {favorit ? (
      <Schrift art="neben" farbe="goldText">
        ★
      </Schrift>
    ) : null}
    {serieText(serie) ? (
      <Schrift art="neben" farbe={serie?.sanduhr ? 'goldText' : undefined}>
        {serieText(serie).trim()}
      </Schrift>
    ) : null}
  </>
)

/** Where the conversation comes from, whose turn it is, and since when. */
function Mitte({ zeile, imArchiv }: Pick<Props, 'zeile' | 'imArchiv'>) {
  const seit = useZeittext(() => wieLange(zeile.letzte?.at))
  const stand = zustand(zeile)
  return (
    <View style={stil.mitte}>
      <Schrift art="klein" staerke={700} farbe="violettText" numberOfLines={1} style={stil.herkunft}>
        {zeile.im_archiv && !imArchiv ? `${t('ar.archiviert', 'Archiviert')} · ` : ''}
        {herkunft(zeile)}
      </Schrift>
      {stand ? (
        <Schrift
          groesse={10}
          staerke={stand.art === 'neu' ? 800 : 400}
          farbe={STAND_FARBE[stand.art]}
          numberOfLines={1}
        >
          {stand.zeichen} {seit}
        </Schrift>
      ) : null}
    </View>
  )
}

/** How far the member's own last word has come. */
function Haken({ status }: { status?: Zustellung }) {
  if (!status) return null
  return (
    <Schrift art="neben" staerke={700} farbe={status === 'gelesen' ? 'blauText' : 'nebel'}>
      {status === 'gesendet' ? '✓ ' : '✓✓ '}
    </Schrift>
  )
}

function Snap({ an, name }: { an: string; name: string }) {
  const kamera = useKamera()
  return kamera ? (
    <Rundknopf
      icon="camera-outline"
      label={t('sg.snap_an', 'Snap an {name}', { name })}
      groesse={36}
      onPress={() => kamera(an)}
    />
  ) : null
}

const Mehr = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Pressable
    role="button"
    aria-label={`${t('ea.mehr', 'Mehr')}: ${name}`}
    onPress={onPress}
    style={stil.mehr}
  >
    <Icon name="ellipsis-horizontal" size={24} color={F.milch} />
    <Schrift art="klein" staerke={700}>
      {t('ea.mehr', 'Mehr')}
    </Schrift>
  </Pressable>
)

const STAND_FARBE = { neu: 'korall', voll: 'violettText', leer: 'nebel' } as const

const stil = StyleSheet.create({
  still: { pointerEvents: 'none' },
  mitte: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: ABSTAND.s },
  herkunft: { flexShrink: 1 },
  mehr: {
    minWidth: EINFACH_TIPP,
    minHeight: EINFACH_TIPP,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
