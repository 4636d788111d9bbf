import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { betriebOeffnen } from './betriebOeffnen'
import type { PartnerVerbindung } from './typen'

const WEG = '/me/partner-verbindung'

const lesen = (stand: PartnerVerbindung) => mitLeerem(stand, { email: '', betriebe: [] })

/** Links the account with the access of the member's business: then one tap leads there. */
export function BetriebVerbinden() {
  const { daten: stand, ersetzen } = useDaten(WEG, { lesen })
  const { tu, laeuft, fehler } = useTun()
  const [offen, setOffen] = useState(false)
  const [email, setEmail] = useState('')
  const [passwort, setPasswort] = useState('')
  const [ok, setOk] = useState('')
  if (!stand) return null

  function verbinden() {
    const adresse = email.trim()
    if (!adresse || !passwort) return
    tu(async () => {
      const angaben = { email: adresse, passwort, behalten: false }
      const neu = await api<PartnerVerbindung>(WEG, 'POST', angaben)
      await ersetzen(() => lesen(neu))
      setPasswort('')
      setOk(t('bv.verbunden', 'Verbunden — ab jetzt wechselst du ohne neue Anmeldung.'))
    })
  }

  async function trennen() {
    const ja = await bestaetigen(
      t('bv.trennen', 'Verbindung trennen'),
      t('bv.trennen_ja', 'Ja, trennen'),
      t(
        'bv.trennen_t',
        'Verbindung wirklich trennen? Dein privates Konto und dein Betrieb bleiben, wie sie sind — nur der schnelle Wechsel fällt weg.',
      ),
    )
    if (!ja) return
    await tu(async () => {
      const neu = await api<PartnerVerbindung>(WEG, 'DELETE')
      await ersetzen(() => lesen(neu))
      setOk(t('bv.getrennt', 'Getrennt.'))
    })
  }

  return (
    <Faltkarte
      name="betrieb"
      titel={t('bv.titel', 'Mein Betrieb')}
      icon="storefront-outline"
      stand={stand.betriebe.map(({ name }) => name).join(' · ') || stand.email || undefined}
    >
      {stand.verbunden ? (
        <>
          <Schrift art="neben" farbe="nebel">
            {t('bv.mit', 'Verbunden mit deinem Partner-Zugang {email}. Du wechselst ohne neue Anmeldung.', {
              email: stand.email,
            })}
          </Schrift>
          {stand.betriebe.map(({ id, name, ort }) => (
            <Schrift key={id} staerke={700}>
              {name}
              {ort ? <Schrift staerke={400}> · {ort}</Schrift> : null}
            </Schrift>
          ))}
          <Knopf
            klein
            titel={`🏪 ${t('bv.wechseln', 'Zu meinem Betrieb wechseln')}`}
            onPress={() => tu(betriebOeffnen)}
          />
          <Knopf klein leise titel={t('bv.trennen', 'Verbindung trennen')} onPress={trennen} />
        </>
      ) : (
        <>
          <Schrift art="neben" farbe="nebel">
            {t(
              'bv.text',
              'Melde dich mit dem Partner-Zugang deines Betriebs an. Danach wechselst du mit einem Tipp zwischen deinem privaten Konto und dem Betrieb.',
            )}
          </Schrift>
          {offen ? (
            <>
              <Eingabe
                placeholder={t('bv.email', 'E-Mail deines Partner-Zugangs')}
                keyboardType="email-address"
                autoCapitalize="none"
                autoComplete="email"
                value={email}
                onChangeText={setEmail}
              />
              <Eingabe
                placeholder={t('bv.passwort', 'Passwort deines Partner-Zugangs')}
                secureTextEntry
                autoCapitalize="none"
                autoComplete="current-password"
                value={passwort}
                onChangeText={setPasswort}
                onSubmitEditing={verbinden}
              />
              <Schrift art="klein" farbe="nebel">
                {t(
                  'bv.getrennt_bleibt',
                  'Getrennt bleibt, was getrennt sein muss: Rechte, Zahlungen und Provision. Dein Betrieb zählt nie als Kunde.',
                )}
              </Schrift>
              <Knopf
                klein
                titel={t('bv.verbinden', 'Betrieb verbinden')}
                laedt={laeuft}
                onPress={verbinden}
              />
            </>
          ) : (
            <Knopf
              klein
              leise
              titel={t('bv.oeffnen', 'Hast du einen Betrieb bei VELUN? Hier verbinden')}
              onPress={() => setOffen(true)}
            />
          )}
        </>
      )}
      {ok ? <Hinweis art="ok" text={ok} /> : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </Faltkarte>
  )
}
