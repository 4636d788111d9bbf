import { Redirect, router } from 'expo-router'
import { useState } from 'react'
import { geschafftMerken } from '@/pimo/einrichtung/gemerkt'
import { ablageLesen } from '@/platform/speicher/ablage'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { useVersuch } from '@/shell/daten/useVersuch'
import { fragen } from '@/shell/fragen/frage'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { Titel } from '@/shell/kit/seite/Titel'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import { WiboZiel } from '@/shell/wibo/WiboZiel'
import { CodeFeld } from './CodeFeld'
import { CODE_ZIFFERN, codeAusText } from './codeAusText'
import { GERAET } from './geraet/geraet'
import { mitDemCode } from './mitDemCode'
import type { Angemeldet, EmailCodeGesendet } from './typen'
import { useAnmelden } from './useAnmelden'

/** `login`: signs in to an account; without it the code confirms a new account's address. */
type Parameter = { email?: string; login?: string }

/** Asks for the code that went to an e-mail address. */
export function Code() {
  const { email = '', login } = useParameter<Parameter>()
  const anmelden = useAnmelden()
  const { tu, laeuft, fehler, setFehler } = useTun()
  const neuer = useTun()
  const versuch = useVersuch()
  const [code, setCode] = useState('')
  const [unterwegs, setUnterwegs] = useState(false)

  const senden = (ganzer: string) =>
    tu(async () => {
      neuer.setFehler('')
      const dazu = mitDemCode.get(email)
      const beweis = { email, code: ganzer, ...GERAET, ...dazu }
      const { token, bekannt } = await api<Angemeldet>('/auth/verify', 'POST', beweis, {
        name: versuch(ganzer),
      })
      mitDemCode.delete(email)
      // Before the birth date's screen, which comes by itself and says so.
      if (!login && !bekannt) geschafftMerken(token, 'email')
      await anmelden(token, !login && !bekannt)
      router.replace(login || bekannt ? '/' : '/geburtsdatum')
      // They filled in the form for a new one.
      if (bekannt && dazu?.beitritt) await schonDabei()
    })

  const nochmal = () =>
    neuer.tu(async () => {
      setFehler('')
      const weg = login ? '/auth/login-code' : '/auth/resend'
      const antwort = await api<EmailCodeGesendet | null>(weg, 'POST', { email })
      if (login && antwort?.hinweis) throw new Error(antwort.hinweis)
      setUnterwegs(true)
    })

  function tippen(eingabe: string) {
    const neu = codeAusText(eingabe)
    setCode(neu)
    if (neu !== code && neu.length === CODE_ZIFFERN) senden(neu)
  }

  const einfuegen = () =>
    ablageLesen()
      .then(tippen)
      .catch((grund: Error) => setFehler(grund.message))

  if (!email) return <Redirect href="/(auth)/login" />
  return (
    <Seite mittig titel="" wibo={{}} zurueck={login ? '/(auth)/login' : '/(auth)/register'}>
      <Titel
        text={login ? t('app.code_anmelden', 'Anmeldecode') : t('app.email_bestaetigen', 'E-Mail bestätigen')}
        unter={t('app.code_geschickt', 'Wir haben einen 6-stelligen Code an {email} geschickt.', { email })}
      />
      <WiboZiel id="code-feld">
        <CodeFeld wert={code} tippen={tippen} />
      </WiboZiel>
      <Knopf
        leise
        klein
        titel={t('af.einfuegen', 'Code einfügen')}
        icon="clipboard-outline"
        onPress={einfuegen}
      />
      <Platz luecke={ABSTAND.l}>
        {fehler || neuer.fehler ? <Hinweis art="fehler" text={fehler || neuer.fehler} /> : null}
      </Platz>
      <Platz luecke={ABSTAND.l}>
        {unterwegs ? <Hinweis art="ok" text={t('app.code_unterwegs', 'Neuer Code ist unterwegs.')} /> : null}
      </Platz>
      <Knopf
        titel={t('code.bestaetigen', 'Bestätigen')}
        onPress={() => senden(code)}
        laedt={laeuft}
        disabled={code.length !== CODE_ZIFFERN}
      />
      <Knopf leise titel={t('app.code_nochmals', 'Code nochmals senden')} onPress={nochmal} />
      <Schrift art="neben" farbe="nebel" style={{ textAlign: 'center' }}>
        {t(
          'af.kein_passwort',
          'Kein Passwort nötig — du meldest dich immer mit einem Code an, den wir dir per E-Mail schicken.',
        )}
      </Schrift>
    </Seite>
  )
}

const schonDabei = () =>
  fragen({
    titel: t('code.schon_dabei', 'Willkommen zurück!'),
    text: t(
      'code.schon_dabei_text',
      'Mit dieser E-Mail-Adresse hattest du schon ein Konto. Du bist jetzt darin angemeldet, mit allen Chats und Freunden.',
    ),
    knoepfe: [{ wahl: 'ok', titel: t('kz.ok', 'OK') }],
  })
