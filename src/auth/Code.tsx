import { router, useLocalSearchParams } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ablageLesen } from '@/platform/ablage'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { TastaturRaum } from '@/shell/kit/seite/TastaturRaum'
import { Titel } from '@/shell/kit/seite/Titel'
import { Unterkopf } from '@/shell/kit/seite/Unterkopf'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { CodeFeld } from './CodeFeld'
import { CODE_ZIFFERN, codeAusText } from './codeAusText'
import { Mitte } from './Mitte'
import { nummerDazu } from './nummerDazu'
import type { Angemeldet, EmailCodeGesendet } from './typen'
import { useVersuch } from './useVersuch'

/** `login`: signs in to an account; without it the code confirms a new account's address. */
type Parameter = { email?: string; login?: string }

/** Asks for the code that went to an e-mail address. */
export function Code() {
  const { email = '', login } = useLocalSearchParams<Parameter>()
  const { top } = useSafeAreaInsets()
  const { anmelden } = useKonto()
  const { tu, laeuft, fehler, setFehler } = useTun()
  const neuer = useTun()
  const versuch = useVersuch()
  const [code, setCode] = useState('')
  const [unterwegs, setUnterwegs] = useState(false)

  const senden = (ganzer: string) =>
    tu(async () => {
      neuer.setFehler('')
      const telefon_token = nummerDazu.get(email)
      const beweis = { email, code: ganzer, telefon_token }
      const { token } = await api<Angemeldet>('/auth/verify', 'POST', beweis, versuch(ganzer))
      nummerDazu.delete(email)
      await anmelden(token)
      router.replace(login ? '/' : '/geburtsdatum')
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

  return (
    <TastaturRaum style={{ paddingTop: top }}>
      <Unterkopf titel="" zurueck={login ? '/(auth)/handy' : '/(auth)/register'} />
      <Mitte>
        <Titel
          text={
            login ? t('app.code_anmelden', 'Anmeldecode') : t('app.email_bestaetigen', 'E-Mail bestätigen')
          }
          unter={t('app.code_geschickt', 'Wir haben einen 6-stelligen Code an {email} geschickt.', { email })}
        />
        <CodeFeld wert={code} tippen={tippen} />
        <Knopf
          leise
          klein
          titel={t('af.einfuegen', 'Code einfügen')}
          icon="clipboard-outline"
          onPress={einfuegen}
        />
        {fehler || neuer.fehler ? <Hinweis art="fehler" text={fehler || neuer.fehler} /> : null}
        {unterwegs ? <Hinweis art="ok" text={t('app.code_unterwegs', 'Neuer Code ist unterwegs.')} /> : null}
        <Knopf titel={t('code.bestaetigen', 'Bestätigen')} onPress={() => senden(code)} laedt={laeuft} />
        <Knopf leise titel={t('app.code_nochmals', 'Code nochmals senden')} onPress={nochmal} />
        <Text style={[stil.klein, { color: F.nebel }]}>
          {t(
            'af.kein_passwort',
            'Kein Passwort nötig — du meldest dich immer mit einem Code an, den wir dir per E-Mail schicken.',
          )}
        </Text>
      </Mitte>
    </TastaturRaum>
  )
}

const stil = StyleSheet.create({
  klein: { fontSize: 13, lineHeight: 18, textAlign: 'center' },
})
