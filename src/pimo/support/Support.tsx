import { useRouter } from 'expo-router'
import { StyleSheet } from 'react-native'
import { webseiteOeffnen } from '@/platform/app/webseite'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { IM_STORE, SUPPORT_EMAIL } from '@/shell/daten/einstellungen'
import { AlleFunktionenKnopf } from '@/shell/einfach/AlleFunktionenKnopf'
import { useEinfach } from '@/shell/einfach/einfach'
import { Hinweis } from '@/shell/kit/Hinweis'
import { KopfKnopf } from '@/shell/kit/KopfKnopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { Weblink } from '@/shell/kit/Weblink'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { Blase } from '../Blase'
import { SUPPORT_MAX } from '../grenzen'
import { Pimokopf } from '../Pimokopf'
import { Schreibfuss } from '../Schreibfuss'
import { Verlauf } from '../Verlauf'
import { Eintrag } from './Eintrag'
import { useSupport } from './useSupport'

const hallo = (): string =>
  IM_STORE
    ? t(
        'app.support_hallo_store',
        'Hallo! Ich bin PIMO. Frag mich zu deinem Konto, zu Freunden, Chats oder Sicherheit — was du willst.',
      )
    : t(
        'app.support_hallo',
        'Hallo! Ich bin PIMO, die KI von VELUN. Ich helfe dir beim Profil, zeige dir, wo du was findest, und beantworte Fragen zu Konto und Sicherheit. Weiss ich etwas nicht, hole ich einen Menschen vom Team.',
      )

/** Answers questions about the service at once, and knows when it takes a person. In simple mode it is a tab. */
export function Support({ imReiter = false }: { imReiter?: boolean }) {
  const router = useRouter()
  const gehen = useGehen()
  const einfach = useEinfach()
  const support = useSupport()
  const { verlauf, frage, unterwegs } = support
  useLaeuft(unterwegs !== '')

  return (
    <Seite
      rolltSelbst
      fehler={support.fehler}
      kopf={
        <Pimokopf
          titel={t('app.pimo_support', 'PIMO Support')}
          unter={einfach ? undefined : t('app.support_unter', 'Fragen zu VELUN · antwortet sofort')}
          onZurueck={imReiter ? undefined : () => zurueckOder(router, '/(tabs)/pimo')}
          rechts={
            <KopfKnopf
              name="mail-outline"
              label={t('app.support_mail', 'E-Mail an den Support')}
              onPress={() => webseiteOeffnen(`mailto:${SUPPORT_EMAIL}`)}
            />
          }
        />
      }
      daten={verlauf}
      umrisse="gespraech"
    >
      {({ verlauf: eintraege, einwilligung_ki }) => (
        <>
          <Verlauf stand={eintraege.length + Number(unterwegs !== '')}>
            {einwilligung_ki ? null : (
              <Hinweis
                text={t(
                  'app.support_ohne',
                  'Ohne KI-Einwilligung kennt PIMO dein Konto nicht — nur die allgemeinen Antworten. Einwilligung unter Konto → Einwilligungen.',
                )}
              />
            )}
            {eintraege.length || unterwegs ? null : <Blase vonMir={false} text={hallo()} />}
            {eintraege.map((eintrag, i) => (
              <Eintrag
                key={i}
                eintrag={eintrag}
                onZeigen={gehen}
                onPlan={() => gehen('/planen')}
                onAktion={support.ausfuehren}
                onNichtGeholfen={() => support.nichtGeholfen(eintrag)}
              />
            ))}
            {unterwegs ? (
              <>
                <Blase vonMir blass text={unterwegs} />
                <Schrift art="neben" farbe="nebel" aria-live="polite" style={stil.schaut}>
                  {t('app.pimo_schaut_nach', 'PIMO schaut nach …')}
                </Schrift>
              </>
            ) : null}
            {imReiter && einfach ? <AlleFunktionenKnopf /> : null}
            <Schrift art="klein" farbe="nebel">
              {t(
                'app.support_fuss',
                'PIMO ist eine KI. Bei Beschwerden, Rückerstattungen und Sperren übernimmt ein Mensch. ',
              )}
              <Weblink weg="/datenschutz" text={t('app.ds', 'Datenschutz')} />
            </Schrift>
          </Verlauf>
          <Schreibfuss
            imReiter={imReiter}
            wert={frage}
            onText={support.setFrage}
            onSenden={support.senden}
            laeuft={support.laeuft}
            platz={t('app.deine_frage', 'Deine Frage …')}
            max={SUPPORT_MAX}
          />
        </>
      )}
    </Seite>
  )
}

const stil = StyleSheet.create({
  schaut: { fontStyle: 'italic' },
})
