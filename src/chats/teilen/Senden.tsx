/*
 * Lets the member send a shared draft to chats, as a story or as a snap. The draft is loaded by
 * its id and supplies the targets, the limit, a suggested text and the files; `useVersand` holds
 * the choice and runs the sending. One request carries everything, and its result ends in one of
 * three states: all reached, which leads on after a short wait; draft gone, which only leaves the
 * way to the chats; or still open for another try.
 */
import { useRouter } from 'expo-router'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { api } from '@/shell/daten/api'
import { bildQuelle } from '@/shell/daten/bildQuelle'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useVersuch } from '@/shell/daten/useVersuch'
import { Schutzbild } from '@/shell/kit/bild/Schutzbild'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { SchalterZeile } from '@/shell/kit/feld/SchalterZeile'
import { Icon } from '@/shell/kit/Icon'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Rollraum } from '@/shell/kit/seite/Rollraum'
import { Seite } from '@/shell/kit/seite/Seite'
import { useKonto } from '@/shell/konto/KontoProvider'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { publikumName } from '@/shell/schreibweise/publikumName'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { CHAT_MAX_ZEICHEN } from '../grenzen'
import { useVersand, type Ziel } from '../weiterleiten/useVersand'
import { Versandbericht } from '../weiterleiten/Versandbericht'
import { ZielListe } from '../weiterleiten/ZielListe'
import { storyName } from '../weiterleiten/ziele'
import { MAX_ZIELE } from '../weiterleiten/zielSchluessel'
import type { Geteilt, TeilenEntwurf } from './typen'

/** After a full success the member reads so, and is led on. */
const WEITER_MS = 900

/** What was shared, with words to add and the chats to choose. */
export function Senden({ id }: { id: string }) {
  const router = useRouter()
  const unten = useSafeAreaInsets().bottom
  const satz = useDaten<TeilenEntwurf>(pfad`/me/teilen/${id}`)
  // These defaults stand in until the draft has loaded, as the hooks below run on each render,
  // even without data.
  const { ziele: alle = [], max = MAX_ZIELE, text: vorschlag = '', dateien: mit = [] } = satz.daten ?? {}
  const [snap, setSnap] = useState(false)
  // As a snap it can go only to targets that allow it, and `useVersand` gets the shortened list as
  // well.
  const ziele = snap ? alle.filter((ziel) => ziel.snap) : alle
  // Undefined means that the member has not typed yet, so the suggestion shows. A field they have
  // cleared holds an empty string, which `??` keeps, so the suggestion does not come back.
  const [eigener, setText] = useState<string>()
  const text = eigener ?? vorschlag
  const { wahl, umschalten, senden, laeuft, meldung } = useVersand(ziele, max)
  const versuch = useVersuch()
  const { an } = useFunktionen()
  const nurChat = useKonto().me?.nur_chat ?? false
  // A destination beside the chosen chats: with it on, sending is possible even at 0 chosen.
  const [story, setStory] = useState(false)
  /** Whom it has reached, which is all. */
  const [fertig, setFertig] = useState<readonly Ziel[]>()
  /** It has reached only some, and the back end no longer has it. */
  const [weg, setWeg] = useState(false)
  // Once true, it disables sending, renames the cancel button and keeps that button from deleting
  // the draft.
  const vorbei = fertig !== undefined || weg
  useLaeuft(!vorbei)

  // Exactly one direct chat leads into that chat. Several targets, a single group, or none, as
  // with a story alone, lead to the list of chats.
  useEffect(() => {
    if (!fertig) return
    const [erstes, ...weitere] = fertig
    const uhr = setTimeout(() => {
      if (erstes?.art !== 'direkt' || weitere.length) router.replace('/(tabs)/matches')
      else router.replace({ pathname: '/chat/[id]', params: { id: erstes.id } })
    }, WEITER_MS)
    // Leaving by the button before the time is up unmounts the screen, and without this the timer
    // would still navigate afterwards.
    return () => clearTimeout(uhr)
  }, [fertig, router])

  // What `senden` returns goes straight into `fertig`: a list starts the way onward, undefined
  // leaves the member on this screen.
  const teilen = async () =>
    setFertig(
      await senden(
        async (an) => {
          // In here `an` is the list of targets and hides the feature check of the same name. The
          // whole body becomes the key of the try, so another text or target makes another key.
          const neu = { ziele: an, text, story, snap }
          // Once it has reached all it is gone: only the same try still gets a lost reply.
          const name = versuch(JSON.stringify(neu))
          const geteilt = await api<Geteilt>(pfad`/me/teilen/${id}/senden`, 'POST', neu, { name })
          // Reached only when the request did not throw, so after a failure the key is still there
          // for the same try.
          versuch('')
          // `abgelegt` tells whether the back end still holds the draft. Without it there is
          // nothing left to send again, even if some targets were missed.
          setWeg(!geteilt.abgelegt)
          return [geteilt]
        },
        () => t('teilen.gesendet', 'Gesendet.'),
      ),
    )

  // Serves both labels of the button, before and after sending. It does not wait for the deletion
  // and swallows its failure, so the member gets away even when offline.
  function abbrechen() {
    // Left alone the back end deletes it by itself.
    if (!vorbei) api(pfad`/me/teilen/${id}`, 'DELETE').catch(() => undefined)
    router.replace('/(tabs)/matches')
  }

  return (
    <Seite
      rolltSelbst
      titel={t('teilen.titel', 'Senden an …')}
      zurueck="/(tabs)/matches"
      daten={satz}
      umrisse="zeilen"
    >
      {({ dateien = [] }) => (
        <>
          <Rollraum contentContainerStyle={stil.inhalt}>
            {dateien.length ? <Dateien dateien={dateien} /> : null}
            <Eingabe
              multiline
              placeholder={t('teilen.text', 'Text')}
              maxLength={CHAT_MAX_ZEICHEN}
              value={text}
              onChangeText={setText}
            />
            {an('stories') ? (
              <View>
                <SchalterZeile
                  label={storyName()}
                  wert={story}
                  setzen={(neu) => {
                    setStory(neu)
                    // Story and snap exclude each other: turning one on turns the other off, while
                    // turning one off leaves the other as it is.
                    if (neu) setSnap(false)
                  }}
                />
                {story ? (
                  <Schrift art="neben" farbe="nebel">
                    {publikumName(nurChat ? 'freunde' : 'meine_raeume')}
                  </Schrift>
                ) : null}
              </View>
            ) : null}
            {mit.length && alle.some((ziel) => ziel.snap) ? (
              <SchalterZeile
                label={t('teilen.snap', 'Als Snap (nur an einzelne Freunde)')}
                wert={snap}
                setzen={(neu) => {
                  // Also changes the list below: on, it keeps only targets with `snap`; off, it
                  // brings back all of them.
                  setSnap(neu)
                  if (neu) setStory(false)
                }}
              />
            ) : null}
            <ZielListe
              ziele={ziele}
              wahl={wahl}
              max={max}
              onUmschalten={umschalten}
              leer={!ziele.length}
              hoehe={420}
            />
          </Rollraum>
          <View style={[stil.fuss, { paddingBottom: unten + ABSTAND.s }]}>
            <Versandbericht {...meldung} />
            <View style={stil.knoepfe}>
              <Schrift staerke={700} style={stil.zahl}>
                {wahl.length}/{max}
              </Schrift>
              <Knopf
                klein
                leise
                titel={vorbei ? t('teilen.zu_chats', 'Zu den Chats') : t('teilen.abbrechen', 'Abbrechen')}
                onPress={abbrechen}
              />
              <Knopf
                klein
                icon="send"
                titel={t('gc.weiter_senden', 'Senden')}
                disabled={(!wahl.length && !story) || vorbei}
                laedt={laeuft}
                onPress={teilen}
              />
            </View>
          </View>
        </>
      )}
    </Seite>
  )
}

/**
 * Only photos are loaded, with the account's token; any other kind gets a tile with an icon, and
 * its `url` is not used.
 */
function Dateien({ dateien }: Required<Pick<TeilenEntwurf, 'dateien'>>) {
  const { token } = useKonto()
  return (
    <ScrollView horizontal contentContainerStyle={stil.dateien}>
      {dateien.map(({ nr, art, url }) =>
        art === 'foto' ? (
          <Schutzbild
            key={nr}
            quelle={bildQuelle(url, token)}
            label={t('cm.foto', 'Foto')}
            style={stil.kachel}
          />
        ) : (
          <View
            key={nr}
            role="img"
            aria-label={t('cm.video', 'Video')}
            style={[stil.kachel, stil.video, { backgroundColor: F.pflaumeHell }]}
          >
            <Icon name="videocam" size={28} color={F.milch} />
          </View>
        ),
      )}
    </ScrollView>
  )
}

/**
 * Shared by the scrolling content and the foot, so both keep the same column on wide screens. `as
 * const` keeps 'center' a literal, as the style types do not accept a plain string.
 */
const spalte = { width: '100%', maxWidth: BREITE.formular, alignSelf: 'center' } as const

const stil = StyleSheet.create({
  inhalt: { ...spalte, gap: ABSTAND.l, paddingHorizontal: RAND, paddingVertical: ABSTAND.l },
  dateien: { gap: ABSTAND.s },
  kachel: { width: 84, height: 84, borderRadius: R.klein },
  video: { alignItems: 'center', justifyContent: 'center' },
  fuss: { ...spalte, gap: ABSTAND.s, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  knoepfe: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  zahl: { flex: 1 },
})
