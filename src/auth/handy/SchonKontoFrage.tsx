import { router } from 'expo-router'
import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { Emailfeld } from '../felder/Emailfeld'
import { istEmail } from '../felder/istEmail'
import { mitDemCode } from '../mitDemCode'
import type { EmailCodeGesendet } from '../typen'
import { NummerAendern } from './NummerAendern'

interface Props {
  /** The person is new after all. */
  onNeu: () => void
  /** The phone number just confirmed, which joins the account that signs in. */
  telefonToken?: string
  /** To another number, where one was just confirmed. */
  zurueck?: () => void
}

/** Leads people with an account by e-mail back into it, so that they don't make a second one. */
export function SchonKontoFrage({ onNeu, telefonToken, zurueck }: Props) {
  const { tu, laeuft, fehler } = useTun()
  const [offen, setOffen] = useState(false)
  const [eingabe, setEingabe] = useState('')

  const senden = () =>
    tu(async () => {
      const email = eingabe.trim()
      if (!istEmail(email)) throw new Error(t('sk.f_mail', 'Bitte deine E-Mail-Adresse eingeben.'))
      const { hinweis } = await api<EmailCodeGesendet>('/auth/login-code', 'POST', { email })
      if (hinweis) throw new Error(hinweis)
      if (telefonToken) mitDemCode.set(email, { telefon_token: telefonToken })
      router.push({ pathname: '/(auth)/code', params: { email, login: '1' } })
    })

  return (
    <Karte titel={t('sk.titel', 'Hast du schon ein VELUN-Konto mit E-Mail?')} icon="people-outline">
      <Schrift art="neben" farbe="nebel">
        {telefonToken
          ? t(
              'sk.text_nummer',
              'Ein Mensch, ein Konto: Hast du dich früher mit E-Mail angemeldet, melde dich damit an — deine Chats und Freunde bleiben, und die eben bestätigte Handynummer kommt gleich mit.',
            )
          : t(
              'sk.text',
              'Ein Mensch, ein Konto: Hast du dich früher mit E-Mail angemeldet, melde dich damit an — deine Chats und Freunde bleiben. Deine Handynummer bestätigst du danach im Konto.',
            )}
      </Schrift>
      {offen ? (
        <>
          <Emailfeld
            label={t('sk.email', 'Deine E-Mail-Adresse')}
            value={eingabe}
            onChangeText={setEingabe}
            onSubmitEditing={senden}
            returnKeyType="send"
            autoFocus
          />
          <Knopf titel={t('sk.code', 'Anmeldecode senden')} onPress={senden} laedt={laeuft} />
          <Knopf
            leise
            klein
            titel={t('sk.doch_neu', 'Doch neu anmelden')}
            onPress={onNeu}
            disabled={laeuft}
          />
        </>
      ) : (
        <>
          <Knopf titel={t('sk.ja', 'Ja, mit meiner E-Mail anmelden')} onPress={() => setOffen(true)} />
          <Knopf leise titel={t('sk.nein', 'Nein, ich bin neu')} onPress={onNeu} />
        </>
      )}
      {zurueck ? <NummerAendern onPress={zurueck} disabled={laeuft} /> : null}
      <Platz luecke={10}>{fehler ? <Hinweis art="fehler" text={fehler} /> : null}</Platz>
    </Karte>
  )
}
