import { StyleSheet, View } from 'react-native'
import { MenueZeile } from '@/chats/Menue'
import type { ChatListe, ChatZeile } from '@/chats/zeile/typen'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { RundeKnoepfe } from '@/shell/kit/RundeKnoepfe'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { vorbei } from '../vorbei'
import { titel } from '../vorschau'
import { ZeilenBild } from '../ZeilenBild'
import { personVon } from './personVon'
import { useWegeZu } from './useWegeZu'
import { zeilenTaten } from './zeilenTaten'

interface Props {
  zeile: ChatZeile
  listen: readonly ChatListe[]
  onZu: () => void
  /** Does something to the inbox, which then loads. */
  onTun: (tat: () => Promise<string | undefined>) => void
}

/** All that can be done with a conversation from its row. */
export const ZeilenBlatt = (props: Props) => (
  <Blatt hoch offen name={titel(props.zeile)} onClose={props.onZu}>
    <Inhalt {...props} />
  </Blatt>
)

function Inhalt({ zeile, listen, onZu, onTun }: Props) {
  const gehen = useGehen()
  const sperre = useFunktionen().an('chat_sperre')
  // Who has yet to answer a request is no contact.
  const person = zeile.typ === 'anfrage' ? undefined : personVon(zeile)
  const { snap, nachricht, video, anruf } = useWegeZu(person, onTun)
  const wege = [...snap, ...nachricht, ...video, ...anruf]
  const dann = (tun: () => void) => () => {
    onZu()
    tun()
  }
  return (
    <>
      <View style={stil.kopf}>
        <ZeilenBild zeile={zeile} groesse={52} />
        <Schrift role="heading" aria-level={2} art="blatt" numberOfLines={1} style={stil.titel}>
          {titel(zeile)}
        </Schrift>
        {person ? (
          <Textknopf
            titel={`${t('sg.profil', 'Profil')} ›`}
            onPress={dann(() => gehen({ pathname: '/kontakt/[id]', params: { id: person.user_id } }))}
            style={stil.profil}
          />
        ) : null}
      </View>
      {person ? (
        <RundeKnoepfe breite={70} knoepfe={wege.map((weg) => ({ ...weg, tun: dann(weg.tun) }))} />
      ) : null}
      <Blattrolle style={stil.rolle}>
        <View role="menu">
          {zeilenTaten(zeile, { listen, sperre }).map(({ icon, text, tun }) => (
            <MenueZeile key={text} icon={icon} text={text} onPress={dann(() => onTun(tun))} />
          ))}
          <MenueZeile
            icon="notifications-outline"
            text={t('sg.mitteilungen', 'Mitteilungen')}
            onPress={dann(() => gehen('/push-einstellungen'))}
          />
          {person && !vorbei(zeile) ? (
            <MenueZeile
              icon="people-outline"
              text={t('sg.gruppe_mit', 'Gruppe mit dieser Person')}
              onPress={dann(() =>
                gehen({ pathname: '/freunde', params: { gruppe: '1', mit: person.user_id } }),
              )}
            />
          ) : null}
        </View>
      </Blattrolle>
    </>
  )
}

const stil = StyleSheet.create({
  kopf: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    paddingHorizontal: RAND,
    paddingVertical: ABSTAND.m,
  },
  titel: { flex: 1 },
  profil: { alignSelf: 'center' },
  rolle: { marginTop: ABSTAND.s },
})
