/*
 * Loads one contact by the id in the route and builds the page from it, with each part shown only
 * if the contact or a switched-on function calls for it. Actions run through tu, whose error goes
 * to Seite. Those wrapped in tun keep a contract with kontaktTaten: a string means done, so the
 * contact is loaded again and the string becomes the thanks; undefined means that there is nothing
 * to reload or show. Blocking goes past tun because it leaves the page, and opening a chat or a
 * call does so because it changes nothing shown here.
 */
import { useRouter } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { anrufOeffnen } from '@/calls/anrufOeffnen'
import { AussehenBlatt } from '@/chats/aussehen/AussehenBlatt'
import { useChatAussehen } from '@/chats/aussehen/useChatAussehen'
import { chatOeffnen } from '@/chats/chatOeffnen'
import { onlineText } from '@/chats/direkt/onlineText'
import { stummWaehlen } from '@/chats/stummWaehlen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { sg, useEinfach } from '@/shell/einfach/einfach'
import { GrossesBild } from '@/shell/kit/bild/GrossesBild'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Einstellungen } from '@/shell/kit/einstellung/Einstellungen'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { RundeKnoepfe, type RunderKnopf } from '@/shell/kit/RundeKnoepfe'
import { Schrift } from '@/shell/kit/Schrift'
import { SelfieKnopf } from '@/shell/kit/SelfieKnopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { befindenText } from '@/shell/schreibweise/befinden'
import { angabe, t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { useParameter } from '@/shell/useParameter'
import { portalOeffnen } from '@/shell/wege/portalOeffnen'
import { useKamera } from '@/shell/wege/useKamera'
import { Album } from '@/stories/album/Album'
import type { Kontakt } from '../typen'
import { Gemeinsames } from './Gemeinsames'
import { anrufenOderKopieren, blockieren, entfernen, leeren, melden } from './kontaktTaten'
import { Medien } from './Medien'
import { Merkmale } from './Merkmale'

/** One person as the member knows them, and all that can be done with them. */
export function KontaktInfo() {
  const { id } = useParameter<{ id: string }>()
  const satz = useDaten<Kontakt>(pfad`/me/kontakt/${id}`)
  const { tu, fehler } = useTun()
  // An empty string shows no banner. Actions that need a reload but have nothing to say answer
  // with it.
  const [dank, setDank] = useState('')
  const { an } = useFunktionen()
  // Calls need this function as well as the contact's own permission; writing needs the permission
  // alone.
  const gratis = an('gratis_chat')
  const einfach = useEinfach()
  const kamera = useKamera()
  const gehen = useGehen()
  const router = useRouter()

  /** Answers with thanks to show, or with nothing when the member let it be. */
  const tun = (tat: () => Promise<string | undefined>) => () =>
    void tu(async () => {
      // The last thanks go first, so that an old "Nummer kopiert." doesn't stay beside a new error
      // or after a cancelled action.
      setDank('')
      const danke = await tat()
      // Compared with undefined, not tested for being falsy: '' means success too and has to reach
      // the reload. Otherwise a removed friend would still be shown as one.
      if (danke === undefined) return
      // Awaited, so the thanks come up only after the reload is through.
      await satz.neuLaden()
      setDank(danke)
    })

  return (
    <Seite
      titel={t('ko.titel', 'Kontakt-Info')}
      zurueck="/(tabs)/matches"
      kopf={
        dank ? (
          <View style={stil.dank}>
            <Hinweis art="ok" text={dank} />
          </View>
        ) : null
      }
      daten={satz}
      umrisse="person"
      fehler={fehler}
    >
      {(kontakt) => {
        // Without a schluessel the whole group for muting, favourites and design is left out,
        // since the first two send it along. An absent stumm or favorit counts as off, so its row
        // offers to switch it on.
        const { name, schluessel = '', chat_id, stumm = false, favorit = false } = kontakt
        const schreiben = () => void tu(() => chatOeffnen(gehen, kontakt))
        // Takes the kind of call first and gives back the press handler: anrufen(true) only
        // prepares a video call, and nothing starts before the press.
        const anrufen = (video: boolean) => () => void tu(() => anrufOeffnen(kontakt, video))
        const { chat, anruf, video, snap } = kontakt.darf
        // The order of the pushes is the order of the buttons. With chat, anruf and video allowed
        // but gratis_chat off, only the message button remains.
        const wege: RunderKnopf[] = []
        if (chat)
          wege.push({ icon: 'chatbubble-ellipses', text: t('ko.nachricht', 'Nachricht'), tun: schreiben })
        if (anruf && gratis) wege.push({ icon: 'call', text: t('ko.anruf', 'Anruf'), tun: anrufen(false) })
        if (video && gratis) wege.push({ icon: 'videocam', text: t('ko.video', 'Video'), tun: anrufen(true) })
        // useKamera may give nothing to open, so it is checked here before the handler calls it.
        if (snap && kamera)
          wege.push({ icon: 'camera', text: t('snap.knopf', 'Snap'), tun: () => kamera(kontakt.user_id) })
        // The media row gets schreiben as well and so leads to the chat. Further down, emptying
        // needs a chat_id and removing needs freund, while blocking and reporting are offered for
        // every contact.
        return (
          <>
            <Person kontakt={kontakt} />
            <Merkmale kontakt={kontakt} />
            <RundeKnoepfe breite={sg(80, einfach)} knoepfe={wege} />
            {kontakt.erst_selfie ? (
              <View style={stil.selfie}>
                <Schrift art="neben" style={stil.mitte}>
                  {t('chat.erst_verif', 'Schreiben geht erst nach deiner Foto-Verifikation.')}
                </Schrift>
                <SelfieKnopf />
              </View>
            ) : null}
            <Angaben kontakt={kontakt} onTelefon={tun(() => anrufenOderKopieren(kontakt))} />
            {kontakt.crm_code ? (
              <Einstellungen>
                <Einstellung
                  letzte
                  icon="open-outline"
                  titel={t('ko.im_crm', 'Im CRM öffnen')}
                  unter={kontakt.crm_code}
                  onPress={() =>
                    void portalOeffnen(`/promoter#pcrm-${kontakt.crm_code}`).catch(() => undefined)
                  }
                />
              </Einstellungen>
            ) : null}
            {kontakt.medien ? <Medien medien={kontakt.medien} onPress={schreiben} /> : null}
            {an('stories') ? <Album user={kontakt.user_id} name={name} /> : null}
            <Gemeinsames kontakt={kontakt} />
            {schluessel ? (
              <Einstellungen>
                <Einstellung
                  icon={stumm ? 'notifications-outline' : 'notifications-off-outline'}
                  titel={stumm ? t('pe.ton_an', 'Ton wieder an') : t('pe.stumm', 'Stumm schalten')}
                  onPress={tun(async () =>
                    (await stummWaehlen(schluessel, stumm)) === undefined ? undefined : '',
                  )}
                />
                <Einstellung
                  icon={favorit ? 'star' : 'star-outline'}
                  titel={
                    favorit ? t('pe.fav_weg', 'Aus Favoriten entfernen') : t('pe.fav_dazu', 'Zu Favoriten')
                  }
                  onPress={tun(async () => {
                    // Sends the state that is wanted, not a wish to toggle: a contact with favorit
                    // true posts false. The value is the one from the last load, so the '' below
                    // matters; it makes tun reload, and the row then offers the opposite.
                    await api('/me/posteingang/favorit', 'POST', { schluessel, favorit: !favorit })
                    return ''
                  })}
                />
                {chat_id ? <Design chat={chat_id} /> : null}
              </Einstellungen>
            ) : null}
            <Einstellungen>
              {chat_id ? (
                <Einstellung
                  gefahr
                  icon="trash-outline"
                  titel={t('ko.leeren', 'Chat leeren (nur bei mir)')}
                  onPress={tun(() => leeren(kontakt))}
                />
              ) : null}
              {kontakt.freund ? (
                <Einstellung
                  gefahr
                  icon="person-remove-outline"
                  titel={t('fs.entfernen', 'Als Freund entfernen')}
                  onPress={tun(() => entfernen(kontakt))}
                />
              ) : null}
              <Einstellung
                gefahr
                icon="ban-outline"
                titel={t('ko.blockieren_n', '{name} blockieren', { name })}
                onPress={() =>
                  void tu(async () => {
                    // Leaves the page only after a confirmed block that went through. On cancel
                    // blockieren answers false, and a failed request ends in tu's error, so both
                    // times the member stays here.
                    if (await blockieren(kontakt)) router.dismissTo('/(tabs)/matches')
                  })
                }
              />
              <Einstellung
                gefahr
                icon="flag-outline"
                titel={t('ko.melden_n', '{name} melden', { name })}
                onPress={tun(() => melden(kontakt))}
              />
            </Einstellungen>
          </>
        )
      }}
    </Seite>
  )
}

/**
 * A component of its own, so that its hooks run only for a contact with a chat_id; KontaktInfo
 * couldn't call them under a condition. It also keeps whether the sheet is open. When
 * useChatAussehen says that the function is off, neither row nor sheet is drawn.
 */
function Design({ chat }: { chat: string }) {
  const { an } = useChatAussehen(chat)
  const [offen, setOffen] = useState(false)
  return an ? (
    <>
      <Einstellung
        icon="color-palette-outline"
        titel={t('cd.menue', 'Design für diesen Chat')}
        onPress={() => setOffen(true)}
      />
      <AussehenBlatt chat={chat} offen={offen} onZu={() => setOffen(false)} />
    </>
  ) : null
}

function Person({ kontakt }: { kontakt: Kontakt }) {
  // Empty parts are dropped before joining, so the dot stands only between two texts: "a" and "b"
  // give "a · b", "a" alone stays "a". With neither, the result is '' and the line is left out.
  const lage = [onlineText(kontakt.online), befindenText(kontakt.befinden)].filter(Boolean).join(' · ')
  return (
    <View style={stil.person}>
      <GrossesBild p={kontakt} groesse={168} />
      <Schrift role="heading" art="reiter" style={[stil.mitte, stil.name]}>
        {kontakt.name}
        {kontakt.verifiziert ? (
          <Schrift role="img" aria-label={t('gc.echt', 'Echtheit bestätigt')} art="reiter" farbe="minze">
            {' ✓'}
          </Schrift>
        ) : null}
      </Schrift>
      {kontakt.at_name ? <Schrift farbe="nebel">@{kontakt.at_name}</Schrift> : null}
      {lage ? (
        <Schrift art="neben" farbe="nebel" style={stil.mitte}>
          {lage}
        </Schrift>
      ) : null}
    </View>
  )
}

/**
 * With no bio, place or number the card goes as a whole, so that its title never stands alone.
 * onTelefon arrives already wrapped in tun, which is how the thanks for a copied number reach the
 * top of the page.
 */
function Angaben({ kontakt: { bio, ort, telefon }, onTelefon }: { kontakt: Kontakt; onTelefon: () => void }) {
  if (!bio && !ort && !telefon) return null
  return (
    <Karte titel={t('ko.info_bio', 'Info')}>
      {bio ? <Schrift>{bio}</Schrift> : null}
      {ort ? <Schrift farbe="nebel">{angabe(t('ko.ort', 'Ort'), ort)}</Schrift> : null}
      {telefon ? (
        <Einstellung
          letzte
          icon="call-outline"
          titel={telefon}
          unter={t('ko.telefon', 'Handy')}
          onPress={onTelefon}
        />
      ) : null}
    </Karte>
  )
}

const stil = StyleSheet.create({
  dank: { paddingHorizontal: RAND, paddingTop: ABSTAND.m },
  person: { alignItems: 'center', gap: ABSTAND.xs },
  selfie: { alignItems: 'center', gap: ABSTAND.s },
  mitte: { textAlign: 'center' },
  name: { marginTop: ABSTAND.s },
})
