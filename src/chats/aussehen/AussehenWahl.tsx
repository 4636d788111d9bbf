/*
 * Lets the member pick the colour and background of one chat, with a preview that stays above the
 * scrolling part. `useChatAussehen` loads the settings and `useAendern` gives the state to show;
 * the preview and both pickers read that same `stand`, so they agree. Every change runs through
 * `aendern`, the photo's included.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { hintergrundHoch } from '@/shell/aussehen/hintergrundfoto'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useAendern } from '@/shell/daten/useAendern'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { FarbWahl } from './FarbWahl'
import { wirksamVon } from './farben'
import { HintergrundWahl } from './HintergrundWahl'
import type { ChatAussehen } from './typen'
import { aussehenSetzen, useChatAussehen } from './useChatAussehen'
import { Vorschau } from './Vorschau'

/** What the sheet offers, below a look at what comes of it. */
export function AussehenWahl({ chat }: { chat: string }) {
  const { satz } = useChatAussehen(chat)
  // Holds one message at a time, from a failed change or from the background picker. It is shown
  // in preference to an error from loading.
  const [fehler, melden] = useState('')
  const { stand, aendern } = useAendern(satz, melden)

  // Both functions lay the new field over the state so far: with colour a and background b,
  // `setzen({ farbe: 'c' })` hands over c together with b. The first one saves, the second works
  // out locally what to show.
  const setzen = (neu: Partial<Pick<ChatAussehen, 'farbe' | 'hintergrund'>>) =>
    void aendern(
      (bisher) => aussehenSetzen(chat, { ...bisher, ...neu }),
      (bisher) => ({ ...bisher, ...neu }),
    )
  // Upload and removal share this path, so both concern the photo of the same chat.
  const foto = pfad`/me/darstellung/bild?chat=${chat}`

  // Without `stand` there is nothing to pick from: the roll then shows the loading words, or stays
  // empty once loading has ended, with an error, if there is one, above the preview.
  return (
    <>
      <Platz>
        {fehler || satz.fehler ? (
          <View style={stil.fehler}>
            <Hinweis art="fehler" text={fehler || satz.fehler} />
          </View>
        ) : null}
      </Platz>
      {/* In sight whatever is being tapped. */}
      <View style={stil.vorschau}>
        <Vorschau wirksam={wirksamVon(stand)} />
      </View>
      <Blattrolle contentContainerStyle={stil.inhalt}>
        {stand ? (
          <>
            <FarbWahl
              name={t('cd.farbe', 'Farbe meiner Nachrichten')}
              optionen={stand.farben ?? []}
              wert={stand.farbe ?? ''}
              onWahl={(farbe) => setzen({ farbe })}
            />
            <HintergrundWahl
              optionen={stand.hintergruende ?? []}
              wert={stand.hintergrund ?? ''}
              onWahl={(hintergrund) => setzen({ hintergrund })}
              foto={stand}
              onFoto={(bild) => aendern(() => hintergrundHoch<ChatAussehen>(foto, bild))}
              onFotoWeg={() => void aendern(() => api<ChatAussehen>(foto, 'DELETE'))}
              melden={melden}
            />
          </>
        ) : satz.laedt ? (
          <Schrift farbe="nebel">{t('app.laedt', 'Lädt …')}</Schrift>
        ) : null}
      </Blattrolle>
    </>
  )
}

const stil = StyleSheet.create({
  fehler: { paddingHorizontal: RAND, paddingBottom: ABSTAND.m },
  vorschau: { paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
  inhalt: { gap: ABSTAND.xl, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
})
