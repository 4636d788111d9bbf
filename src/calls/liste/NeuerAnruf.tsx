import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useEingang } from '@/chats/zeile/eingang'
import type { Freundschaften } from '@/friends/typen'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { useEinfach } from '@/shell/einfach/einfach'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { SelfieKnopf } from '@/shell/kit/SelfieKnopf'
import { Geladen } from '@/shell/kit/seite/Geladen'
import { ABSTAND, RAND } from '@/shell/masse'
import { mitNamen } from '@/shell/schreibweise/mitNamen'
import { locale, t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { anrufOeffnen } from '../anrufOeffnen'
import { type Anrufbarer, anrufbare } from './anrufbare'
import { Rufzeile } from './Rufzeile'

/** Everybody whom the member can call. */
export function NeuerAnruf({ offen, onZu }: { offen: boolean; onZu: () => void }) {
  return (
    <Blatt hoch offen={offen} titel={t('wa.neuer_anruf', 'Neuer Anruf')} onClose={onZu}>
      <Leute onZu={onZu} />
    </Blatt>
  )
}

function Leute({ onZu }: { onZu: () => void }) {
  const freunde = useDaten<Freundschaften>('/me/freundschaften')
  const chats = useEingang()
  const { tu, fehler } = useTun()
  const [suche, setSuche] = useState('')
  const einfach = useEinfach()
  // Without the chats the friends are enough to begin with.
  const alle = freunde.daten && anrufbare(freunde.daten.freunde ?? [], chats.daten?.chats ?? [], locale())

  const anrufen = (wer: Anrufbarer, video: boolean) =>
    void tu(async () => {
      await anrufOeffnen(wer, video)
      onZu()
    })

  return (
    <>
      {alle?.length ? (
        <View style={stil.suche}>
          <Suchfeld wert={suche} onChange={setSuche} hinweis={t('ga.suchen', 'Kontakte suchen')} />
        </View>
      ) : null}
      <Blattrolle contentContainerStyle={[stil.liste, einfach && stil.weit]}>
        {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
        <Geladen satz={{ ...freunde, daten: alle }}>
          {(leute) => {
            const gefunden = mitNamen(leute, suche)
            const gesperrt = gefunden.filter(({ erst_selfie }) => erst_selfie)
            return (
              <>
                {gefunden.map((wer) =>
                  wer.erst_selfie ? null : (
                    <Rufzeile key={wer.user_id} wer={wer} onAnrufen={(video) => anrufen(wer, video)} />
                  ),
                )}
                {gesperrt.map((wer) => (
                  <Rufzeile key={wer.user_id} wer={wer} />
                ))}
                {gesperrt.length ? (
                  <>
                    <Hinweis
                      text={t('abw.vorschau_selfie', 'Das geht, sobald du ein Selfie gemacht hast.')}
                    />
                    <SelfieKnopf vorher={onZu} style={stil.links} />
                  </>
                ) : null}
                {leute.length && !gefunden.length ? (
                  <Schrift farbe="nebel">{t('wa.keine_treffer', 'Niemand gefunden.')}</Schrift>
                ) : null}
                {leute.length ? null : <Niemand onZu={onZu} />}
              </>
            )
          }}
        </Geladen>
      </Blattrolle>
    </>
  )
}

function Niemand({ onZu }: { onZu: () => void }) {
  const gehen = useGehen()
  return (
    <>
      <Schrift farbe="nebel">
        {t('wa.keine_freunde', 'Zum Anrufen brauchst du zuerst Freunde — lade sie ein.')}
      </Schrift>
      <Knopf
        icon="people"
        titel={t('fs.menue', 'Freunde & Kontakte')}
        onPress={() => {
          onZu()
          gehen('/freunde')
        }}
      />
    </>
  )
}

const stil = StyleSheet.create({
  suche: { paddingHorizontal: RAND, paddingBottom: ABSTAND.s },
  liste: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  // Whose buttons they are must be clear where these stand below the name.
  weit: { gap: ABSTAND.xl },
  links: { alignSelf: 'flex-start' },
})
