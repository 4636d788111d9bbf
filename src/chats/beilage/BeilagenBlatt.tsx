import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { DATEIEN_WAEHLBAR, dateiWaehlen, type GewaehlteDatei } from '@/platform/datei/dateiWaehlen'
import { WEBSITE } from '@/shell/daten/einstellungen'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Schrift } from '@/shell/kit/Schrift'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { DOKUMENTE } from '../grenzen'
import { timerText, timerWaehlen } from '../timerWaehlen'
import type { Nachricht } from '../typen'
import { Beilagenseite } from './Beilagenseite'
import { ErlebnisSeite } from './seiten/ErlebnisSeite'
import { KontaktSeite } from './seiten/KontaktSeite'
import { LiveSeite } from './seiten/LiveSeite'
import { OrtSeite } from './seiten/OrtSeite'
import { UmfrageSeite } from './seiten/UmfrageSeite'
import { type Beilagenwahl, type Seite, seitentitel, wahlen } from './wahl'

interface Props {
  /** Where it opens; undefined while it is closed. */
  offen?: 'menue' | 'ort'
  onZu: () => void
  /** The chat's path. */
  chat: string
  nachrichten?: readonly Nachricht[]
  /** All that this chat takes; without it everything. */
  nur?: readonly Beilagenwahl[]
  /** Seconds after which new messages vanish. */
  timer?: number
  /** Takes the chat's reply. */
  onGesendet: (antwort?: unknown) => void
  onDokument: (datei: GewaehlteDatei) => void
  onFehler: (text: string) => void
}

const SEITEN = {
  ort: OrtSeite,
  live: LiveSeite,
  erlebnis: ErlebnisSeite,
  umfrage: UmfrageSeite,
  kontakt: KontaktSeite,
}

/** What else a chat can take: a place, a poll, somebody's contact. */
export function BeilagenBlatt(props: Props) {
  const { offen, onZu, chat, nachrichten, nur, timer = 0, onGesendet, onDokument, onFehler } = props
  const [gewaehlt, setGewaehlt] = useState<Seite>()
  const { an } = useFunktionen()
  const seite = gewaehlt ?? offen ?? 'menue'
  const Inhalt = seite === 'menue' ? undefined : SEITEN[seite]

  function zu() {
    setGewaehlt(undefined)
    onZu()
  }
  function waehlen(art: Beilagenwahl) {
    if (art !== 'timer' && art !== 'dokument') return setGewaehlt(art)
    zu()
    if (art === 'dokument') return dateiWaehlen(DOKUMENTE).then((datei) => datei && onDokument(datei))
    timerWaehlen(chat, timer).then(
      (neu) => neu && onGesendet(),
      (fehler: Error) => onFehler(fehler.message),
    )
  }

  return (
    <Blatt hoch offen={offen !== undefined} titel={seitentitel(seite)} onClose={zu}>
      <Blattrolle contentContainerStyle={stil.inhalt}>
        {Inhalt ? (
          <Beilagenseite
            seite={Inhalt}
            chat={chat}
            nachrichten={nachrichten}
            onGesendet={onGesendet}
            onZu={zu}
          />
        ) : (
          <>
            {wahlen(an, nur).map(({ art, symbol, text }) => (
              <Pressable
                key={art}
                role="button"
                onPress={() => waehlen(art)}
                style={({ pressed }) => [stil.zeile, pressed && { backgroundColor: F.pflaumeHell }]}
              >
                <Schrift aria-hidden groesse={26} numberOfLines={1}>
                  {symbol}
                </Schrift>
                <Schrift staerke={700}>
                  {art === 'timer' && timer ? `${text()} · ${timerText(timer)}` : text()}
                </Schrift>
              </Pressable>
            ))}
            {nur || DATEIEN_WAEHLBAR ? null : (
              <Schrift art="klein" farbe="nebel" style={stil.hinweis}>
                📄{' '}
                {t(
                  'cb.dok_app',
                  'Dokumente sendest du vorerst auf {website} im Browser. Öffnen kannst du sie hier.',
                  { website: new URL(WEBSITE).host },
                )}
              </Schrift>
            )}
          </>
        )}
      </Blattrolle>
    </Blatt>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    minHeight: TIPP + ABSTAND.s,
    paddingHorizontal: ABSTAND.s,
    borderRadius: R.klein,
  },
  hinweis: { paddingHorizontal: ABSTAND.s },
})
