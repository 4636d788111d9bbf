import { useRouter } from 'expo-router'
import { useState } from 'react'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useEinmal } from '@/shell/daten/useEinmal'
import { useTun } from '@/shell/daten/useTun'
import { eigenerRaum } from '@/shell/eigenerRaum'
import { RAUMNAME_MAX } from '@/shell/grenzen'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { TestSchild } from '@/shell/kit/TestSchild'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import { useZurueck } from '@/shell/wege/useZurueck'
import { BESCHREIBUNG_MAX } from '../grenzen'
import type { Aehnlichkeit, Raumthemen } from '../typen'
import { Angebotskarte } from './Angebotskarte'
import { type Angebot, aehnlichPfad, type Entwurf, eroeffnen, istFertig } from './eroeffnen'
import { Regeln } from './Regeln'
import { Sichtweite } from './Sichtweite'
import { Themenwahl } from './Themenwahl'
import { vorgewaehlt } from './vorgewaehlt'

const LEER: Entwurf = {
  name: '',
  thema: '',
  unterthema: '',
  art: 'privat',
  beschreibung: '',
  regeln_ok: false,
}

/** Where a member opens a room of their own. */
export function RaumNeu() {
  const router = useRouter()
  const parameter = useParameter<{ thema: string; unterthema: string }>()
  const satz = useDaten<Raumthemen>('/me/raum-themen')
  const [geschrieben, setGeschrieben] = useState<Partial<Entwurf>>({})
  const [angebot, setAngebot] = useState<Angebot>()
  const { tu, laeuft, fehler } = useTun()
  const einmal = useEinmal()
  const { vorschau } = useFunktionen()
  useZurueck(angebot !== undefined, () => setAngebot(undefined))

  const themen = satz.daten?.kategorien?.flatMap((eine) => eine.themen) ?? []
  const entwurf = { ...LEER, ...vorgewaehlt(themen, parameter), ...geschrieben }
  const schreiben = (neu: Partial<Entwurf>) => setGeschrieben((bisher) => ({ ...bisher, ...neu }))
  const thema = themen.find(({ id }) => id === entwurf.thema)
  const { kontingent } =
    useDaten<Aehnlichkeit>(thema ? aehnlichPfad({ thema: thema.id, unterthema: '', name: '' }) : null)
      .daten ?? {}

  const zumRaum = (id: string) => router.replace({ pathname: '/raum/[id]', params: { id: eigenerRaum(id) } })

  const los = (trotzdem: boolean) =>
    tu(async () => {
      const neu = await eroeffnen(entwurf, trotzdem, einmal)
      if (!('id' in neu)) return setAngebot(neu)
      if (neu.freigabe === 'wartet') return zumRaum(neu.id)
      router.replace({ pathname: '/raum-einladen', params: { id: neu.id, name: neu.name, neu: '1' } })
    })

  const beitreten = (id: string) =>
    tu(async () => {
      await api(pfad`/me/kunden-raeume/${id}/beitreten`, 'POST', { token: '' })
      zumRaum(id)
    })

  return (
    <Seite titel={t('ui.neu_raum', 'Raum eröffnen')} zurueck="/(tabs)/raeume" daten={satz} fehler={fehler}>
      {({ kategorien = [] }) =>
        angebot ? (
          <Angebotskarte
            angebot={angebot}
            laeuft={laeuft}
            onBeitreten={beitreten}
            onTrotzdem={() => los(true)}
            onZurueck={() => setAngebot(undefined)}
          />
        ) : (
          <>
            <TestSchild an={vorschau('kunden_raeume')} />
            <Eingabe
              label={t('ui.raum_name', 'Name')}
              placeholder={t('ui.raum_name_platz', 'z. B. Motorradtour Napf, Kartenrunde Luzern')}
              value={entwurf.name}
              maxLength={RAUMNAME_MAX}
              onChangeText={(name) => schreiben({ name })}
            />
            <Themenwahl kategorien={kategorien} thema={thema} entwurf={entwurf} onWahl={schreiben} />
            <Sichtweite
              art={entwurf.art}
              geschuetzt={thema?.geschuetzt === true}
              onWahl={(art) => schreiben({ art })}
            />
            <Eingabe
              multiline
              label={t('ui.raum_beschreibung', 'Worum geht es? (freiwillig)')}
              value={entwurf.beschreibung}
              maxLength={BESCHREIBUNG_MAX}
              onChangeText={(beschreibung) => schreiben({ beschreibung })}
            />
            <Regeln ja={entwurf.regeln_ok} setzen={(regeln_ok) => schreiben({ regeln_ok })} />
            {kontingent && (
              <Schrift art="neben" farbe="nebel">
                {t(
                  'rs.kontingent',
                  'Deine Räume: {o} von {mo} öffentlich · {p} von {mp} privat. Archivierte zählen nicht.',
                  {
                    ...{ o: kontingent.offen, mo: kontingent.max_offen },
                    ...{ p: kontingent.privat, mp: kontingent.max_privat },
                  },
                )}
              </Schrift>
            )}
            <Knopf
              titel={t('ui.raum_eroeffnen', 'Eröffnen und einladen')}
              disabled={!istFertig(entwurf, thema)}
              laedt={laeuft}
              onPress={() => los(false)}
            />
          </>
        )
      }
    </Seite>
  )
}
