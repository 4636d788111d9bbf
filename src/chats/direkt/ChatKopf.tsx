import { LinearGradient } from 'expo-linear-gradient'
import { useRouter } from 'expo-router'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { sg, useEinfach } from '@/shell/einfach/einfach'
import { Rund } from '@/shell/kit/bild/Rund'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { t } from '@/shell/texte'
import { F, VERLAUF } from '@/shell/thema'
import { steht } from '@/shell/wege/steht'
import { raumName } from '../herkunft'
import { istAnfrage } from '../istAnfrage'
import { KopfKnopf } from '../KopfKnopf'
import type { ChatVerlauf, Gegenueber } from '../typen'
import { ChatMenue } from './ChatMenue'
import { lage } from './lage'

interface Props {
  id: string
  wer: Gegenueber
  verlauf?: ChatVerlauf
}

/** Whom the member talks with, and whether they are there. */
export function ChatKopf({ id, wer: { name = '', user, foto }, verlauf }: Props) {
  const router = useRouter()
  const einfach = useEinfach()
  const anfrage = istAnfrage(id)
  const kontaktAnsehen =
    user && !anfrage && steht('/kontakt/[id]')
      ? () => router.push({ pathname: '/kontakt/[id]', params: { id: user } })
      : undefined
  return (
    <View style={[stil.kopf, { borderBottomColor: F.linie }]}>
      <KopfKnopf
        name="arrow-back"
        label={t('ent.zurueck', 'Zurück')}
        gross={einfach}
        onPress={() => zurueckOder(router, '/(tabs)/matches')}
      />
      <View style={stil.person}>
        {/* Behind the words, as the line about the room is a link of its own. */}
        <Pressable
          role="button"
          aria-label={t('km.ansehen', 'Kontakt ansehen')}
          disabled={!kontaktAnsehen}
          onPress={kontaktAnsehen}
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient colors={VERLAUF()} style={stil.ring}>
          <Rund name={name} uid={user} foto={foto} groesse={38} />
        </LinearGradient>
        <View style={stil.text}>
          <Text numberOfLines={1} style={[stil.name, { color: F.milch, fontSize: sg(16, einfach) }]}>
            {name}
            {verlauf?.anderer?.verifiziert ? (
              <Text role="img" aria-label={t('gc.echt', 'Echtheit bestätigt')} style={{ color: F.minze }}>
                {' ✓'}
              </Text>
            ) : null}
          </Text>
          {verlauf ? <Lage verlauf={verlauf} /> : null}
        </View>
      </View>
      {anfrage ? null : <ChatMenue id={id} name={name} onKontakt={kontaktAnsehen} />}
    </View>
  )
}

function Lage({ verlauf }: { verlauf: ChatVerlauf }) {
  const router = useRouter()
  const fontSize = sg(13, useEinfach())
  const { herkunft, herkunft_raum: raum, herkunft_info: info } = verlauf
  if (herkunft === 'raum' && raum) {
    const id = info?.art === 'kunde' ? `k_${info.kunden_id}` : raum
    return (
      <Text
        role="link"
        numberOfLines={1}
        onPress={() => router.push({ pathname: '/raum/[id]', params: { id } })}
        style={[stil.raum, { color: F.nebel, fontSize }]}
      >
        {info?.geschuetzt ? '🔒 ' : ''}
        {t('pe.aus_raum', 'aus Raum {raum}', { raum: raumName({ ...info, raum }) })} ›
      </Text>
    )
  }
  const { text, da } = lage(verlauf)
  return (
    <Text numberOfLines={1} style={{ color: da ? F.minze : F.nebel, fontSize }}>
      {text}
    </Text>
  )
}

const stil = StyleSheet.create({
  kopf: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 6,
    borderBottomWidth: 1,
  },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  ring: { padding: 2, borderRadius: 21, pointerEvents: 'none' },
  text: { flex: 1, gap: 1, pointerEvents: 'box-none' },
  name: { fontWeight: '800', pointerEvents: 'none' },
  raum: { alignSelf: 'flex-start' },
})
