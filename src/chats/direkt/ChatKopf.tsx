import { LinearGradient } from 'expo-linear-gradient'
import { useRouter } from 'expo-router'
import { Pressable, StyleSheet, View } from 'react-native'
import { serieText } from '@/media/snap/serieText'
import { eigenerRaum } from '@/shell/eigenerRaum'
import { useEinfach } from '@/shell/einfach/einfach'
import { Rund } from '@/shell/kit/bild/Rund'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Kopfzeile } from '@/shell/kit/seite/Kopfzeile'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R, VERLAUF } from '@/shell/thema'
import { useSchmal } from '@/shell/useSchmal'
import { useKamera } from '@/shell/wege/useKamera'
import { istAnfrage } from '../istAnfrage'
import type { Gegenueber } from '../verlauf/typen'
import { raumName } from '../zeile/herkunft'
import { darfSnap, lage } from './lage'
import { ChatMenue } from './menue/ChatMenue'
import { CoachKnopf } from './menue/CoachKnopf'
import type { Stand } from './useVerlauf'

interface Props {
  id: string
  wer: Gegenueber
  verlauf?: Stand
  /** The member has deleted the chat for themselves. */
  onGeleert: () => Promise<void>
  onAnrufen?: (video: boolean) => void
}

/** Whom the member talks with, and whether they are there. */
export function ChatKopf({ id, wer, verlauf, onGeleert, onAnrufen }: Props) {
  const { name = '', user, foto } = wer
  const router = useRouter()
  const anfrage = istAnfrage(id)
  const kamera = useKamera()
  const schmal = useSchmal(350)
  const gratis = useFunktionen().an('gratis_chat')
  const kontaktAnsehen =
    user && !anfrage ? () => router.push({ pathname: '/kontakt/[id]', params: { id: user } }) : undefined
  return (
    <Kopfzeile>
      <KopfKnopf
        name="chevron-back"
        label={t('ent.zurueck', 'Zurück')}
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
        {name || verlauf ? (
          <View style={stil.bild}>
            <LinearGradient colors={VERLAUF()} style={stil.ring}>
              <Rund name={name} uid={user} foto={foto} groesse={38} />
            </LinearGradient>
            {/* Behind the name a small phone would cut it off. */}
            {verlauf?.serie?.n ? (
              <View style={stil.serie}>
                <Schrift
                  groesse={10}
                  staerke={700}
                  numberOfLines={1}
                  farbe={verlauf.serie.sanduhr ? 'goldText' : undefined}
                  style={[stil.tage, { backgroundColor: F.nacht }]}
                >
                  {serieText(verlauf.serie).trim()}
                </Schrift>
              </View>
            ) : null}
          </View>
        ) : (
          <View style={[stil.umriss, { backgroundColor: F.pflaumeHell }]} />
        )}
        <View style={stil.text}>
          <Schrift staerke={700} numberOfLines={1} style={stil.name}>
            {name}
            {verlauf?.anderer?.verifiziert ? (
              <Schrift role="img" aria-label={t('gc.echt', 'Echtheit bestätigt')} farbe="minze">
                {' ✓'}
              </Schrift>
            ) : null}
          </Schrift>
          {verlauf ? <Lage verlauf={verlauf} /> : null}
        </View>
      </View>
      {anfrage || !gratis ? <CoachKnopf chat={id} /> : null}
      {/* The name comes first; the person's own screen has this button too. */}
      {kamera && user && verlauf && darfSnap(verlauf) && !schmal ? (
        <KopfKnopf
          name="camera-outline"
          label={t('snap.an_person', 'Snap an diese Person')}
          onPress={() => kamera(user)}
        />
      ) : null}
      {onAnrufen ? (
        <>
          <KopfKnopf
            name="videocam-outline"
            label={t('gc.videoanruf', 'Videoanruf')}
            onPress={() => onAnrufen(true)}
          />
          <KopfKnopf
            name="call-outline"
            label={t('gc.anrufen', 'Anrufen')}
            onPress={() => onAnrufen(false)}
          />
        </>
      ) : null}
      <ChatMenue id={id} wer={wer} verlauf={verlauf} onKontakt={kontaktAnsehen} onGeleert={onGeleert} />
    </Kopfzeile>
  )
}

function Lage({ verlauf }: { verlauf: Stand }) {
  const router = useRouter()
  const einfach = useEinfach()
  const { herkunft, herkunft_raum: raum, herkunft_info: info } = verlauf
  // Beside the buttons a small phone has no room for a room's name, or "last seen" and the time, in one line.
  const lang = {
    art: einfach ? 'leiste' : 'klein',
    staerke: 400,
    numberOfLines: 2,
    style: [stil.lang, { lineHeight: einfach ? 17 : 15 }],
  } as const
  if (herkunft === 'raum' && raum && !verlauf.beendet) {
    const id = info?.art === 'kunde' ? eigenerRaum(info.kunden_id ?? '') : raum
    return (
      <Schrift
        {...lang}
        farbe="nebel"
        role="link"
        onPress={() => router.push({ pathname: '/raum/[id]', params: { id } })}
      >
        {info?.geschuetzt ? '🔒 ' : ''}
        {t('pe.aus_raum', 'aus Raum {raum}', { raum: raumName({ ...info, raum }) })} ›
      </Schrift>
    )
  }
  const { text, da } = lage(verlauf)
  return (
    <Schrift
      art="neben"
      numberOfLines={1}
      {...((verlauf.online || verlauf.beendet) && !da && lang)}
      farbe={da ? 'minze' : 'nebel'}
    >
      {text}
    </Schrift>
  )
}

const stil = StyleSheet.create({
  person: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  umriss: { width: 42, height: 42, borderRadius: 21 },
  bild: { alignItems: 'center', pointerEvents: 'none' },
  ring: { padding: 2, borderRadius: 21 },
  // A long run is wider than the picture.
  serie: { position: 'absolute', bottom: -5, left: -12, right: -12, alignItems: 'center' },
  tage: { paddingHorizontal: 4, borderRadius: R.pille, overflow: 'hidden' },
  text: { flex: 1, pointerEvents: 'box-none' },
  name: { pointerEvents: 'none' },
  lang: { alignSelf: 'flex-start' },
})
