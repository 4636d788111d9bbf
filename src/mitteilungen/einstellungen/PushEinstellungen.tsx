import { useState } from 'react'
import { systemEinstellungen } from '@/platform/push/push'
import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Einstellungen } from '@/shell/kit/einstellung/Einstellungen'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { pushFragen } from '../push/geraet'
import { kanaeleAbgleichen } from '../push/kanaele'
import { usePushErlaubnis } from '../push/usePushErlaubnis'
import type { PushStand } from '../typen'
import { AusKarte } from './AusKarte'
import { amGeraet, gruppen, kategorieName } from './gruppen'
import { StummeChats } from './StummeChats'
import { Unerreicht } from './Unerreicht'

const WEG = '/me/push/einstellungen'

/** Of what the member hears, and how loud. */
export function PushEinstellungen() {
  const { me } = useKonto()
  const stand = useDaten<PushStand>(WEG, {
    laden: async () => {
      const neu = await api<PushStand>(WEG)
      kanaeleAbgleichen(neu.kategorien).catch(() => undefined)
      return neu
    },
  })
  const [fehler, melden] = useState('')
  const { stand: jetzt, aendern } = useAendern(stand, melden)
  const [erlaubnis, nachsehen] = usePushErlaubnis()

  async function schalten(eine: string, an: boolean) {
    const gespeichert = await aendern(
      async (bisher) => {
        const neu = await api<Pick<PushStand, 'kategorien'>>(WEG, 'PUT', { kategorien: { [eine]: an } })
        if (amGeraet(eine)) kanaeleAbgleichen(neu.kategorien).catch(() => undefined)
        return { ...bisher, ...neu }
      },
      (bisher) => ({ ...bisher, kategorien: { ...bisher.kategorien, [eine]: an } }),
    )
    if (!gespeichert) await stand.neuLaden()
  }

  async function einschalten() {
    await pushFragen(true)
    await nachsehen()
    await stand.neuLaden()
  }

  return (
    <Seite
      titel={t('push.titel', 'Benachrichtigungen')}
      zurueck="/konto"
      fehler={fehler}
      daten={{ ...stand, daten: jetzt }}
      umrisse="karten"
    >
      {(jetzt) => (
        <>
          {erlaubnis === 'aus' || erlaubnis === 'fragen' ? (
            <AusKarte fragbar={erlaubnis === 'fragen'} einschalten={einschalten} />
          ) : null}
          {erlaubnis === 'unerreicht' ? <Unerreicht nochmals={einschalten} /> : null}
          {gruppen(jetzt, me?.promoter_aktiv === true).map(({ titel, icon, kategorien, hinweis }) => (
            <Einstellungen key={titel} titel={titel} icon={icon}>
              {kategorien.map((eine) => (
                <Einstellung
                  key={eine}
                  titel={kategorieName(eine)}
                  an={jetzt.kategorien[eine] === true}
                  onWechsel={(an) => schalten(eine, an)}
                />
              ))}
              {hinweis ? (
                <Schrift art="klein" farbe="nebel" style={{ paddingVertical: 8 }}>
                  {hinweis}
                </Schrift>
              ) : null}
            </Einstellungen>
          ))}
          <StummeChats melden={melden} />
          <Schrift art="neben" farbe="nebel">
            {t(
              'push.ruhe_text',
              'Zwischen {ruhe} Uhr ist Ruhe — was nachts kommt, meldet VELUN um 7 Uhr. Anrufe klingeln immer.',
              { ruhe: ruhe(jetzt.ruhezeit) },
            )}
          </Schrift>
          {erlaubnis === 'geraet' ? null : (
            <Knopf
              klein
              leise
              icon="settings-outline"
              titel={t('push.system', 'Systemeinstellungen öffnen')}
              onPress={systemEinstellungen}
            />
          )}
        </>
      )}
    </Seite>
  )
}

/** "22:00–7:00" as it stands after "between". */
function ruhe(zeit: string): string {
  const [von = '', bis] = zeit.replaceAll(':00', '').split('–')
  if (!bis) return von
  return t('push.ruhe_spanne', '{von} und {bis}', { von, bis })
}
