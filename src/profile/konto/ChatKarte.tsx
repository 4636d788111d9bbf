import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Zeilen } from '@/shell/kit/einstellung/Zeilen'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { useProfil } from '../profil/useProfil'
import { type Chatschalter, schalterAn } from './chatschalter'
import { useKontoseite } from './kontoseite'

/** What others see of the member in a chat, and the member of them. */
export function ChatKarte() {
  const { an } = useFunktionen()
  const { profil, speichern } = useProfil(useKontoseite().melden)

  const schalter = (feld: Chatschalter, titel: string) => (
    <Einstellung
      titel={titel}
      an={schalterAn(profil, feld)}
      gesperrt={!profil}
      onWechsel={(neu) => speichern(() => ({ [feld]: neu }))}
    />
  )
  return (
    <Faltkarte name="chat" titel={t('ui.chat_einst', 'Chat')} icon="chatbubble-outline">
      <Zeilen>
        {schalter(
          'link_vorschau',
          t(
            'cb.link_vorschau_einst',
            'Link-Vorschau im Chat zeigen (Titel und Bild holt VELUN, nicht dein Gerät)',
          ),
        )}
        {schalter(
          'read_receipts',
          t('profil.lesebestaetigung', 'Lesebestätigung im Chat — sichtbar nur, wenn beide sie an haben'),
        )}
        {profil && an('gratis_chat') && (
          <>
            {schalter(
              'tippt_zeigen',
              t('gc.tippt_zeigen', '«tippt …» im Chat zeigen — sichtbar nur, wenn beide es an haben'),
            )}
            {schalter(
              'online_zeigen',
              t(
                'gc.online_zeigen',
                '«online» und «zuletzt online» zeigen — wer es ausschaltet, sieht es bei anderen auch nicht',
              ),
            )}
            {schalter(
              'gemeinsame_freunde_zeigen',
              t('gc.gem_zeigen', 'Anderen zeigen, wie viele ihrer Freunde mich kennen (nur die Zahl)'),
            )}
            {an('freundesprofil_mehr') && (
              <>
                {schalter(
                  'geburtstag_freunden',
                  t(
                    'profil.geburtstag_freunden',
                    'Meinen Geburtstag (Tag und Monat, nie das Jahr) im Profil für Freunde zeigen',
                  ),
                )}
                {schalter(
                  'zodiac_visible',
                  t(
                    'profil.sternzeichen_zeigen',
                    'Mein Sternzeichen auf der Karte zeigen (aus dem Geburtsdatum)',
                  ),
                )}
              </>
            )}
          </>
        )}
      </Zeilen>
    </Faltkarte>
  )
}
