import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { api } from '@/shell/daten/api'
import { mitLeerem } from '@/shell/daten/mitLeerem'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Umrisse } from '@/shell/kit/seite/Umrisse'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { umgeschaltet } from '@/shell/umgeschaltet'
import type { Einladbare } from '../typen'
import { grenze } from './grenze'

interface Props {
  id: string
  onZu: () => void
  /** Gets the words on how it went. */
  onFertig: (worte: string) => void
}

interface Antwort {
  eingeladen?: string[]
  uebersprungen?: string[]
}

/** The member's friends, of whom as many can be asked as there are seats. */
export function FreundeBlatt({ id, onZu, onFertig }: Props) {
  const { daten, fehler: ladefehler } = useDaten(pfad`/me/erlebnisse/${id}/einladbar`, {
    lesen: (antwort: Einladbare) => mitLeerem(antwort, { freunde: [] }),
  })
  const [gewaehlt, setGewaehlt] = useState<readonly string[]>([])
  const { tu, laeuft, fehler } = useTun()
  const hoechstens = grenze(daten)

  const einladen = () =>
    void tu(async () => {
      const antwort = await api<Antwort>(pfad`/me/erlebnisse/${id}/einladen`, 'POST', { user_ids: gewaehlt })
      onFertig(ergebnis(antwort))
    })

  const k = gewaehlt.length
  return (
    <Blatt
      offen
      hoch
      titel={t('ew.freunde_einladen', 'Freunde einladen')}
      unter={
        daten &&
        `${t('ew.plaetze_frei', '{n} Plätze frei', { n: daten.frei_plaetze })} · ${t('ew.auf_einmal', 'bis zu {n} auf einmal', { n: hoechstens })}`
      }
      onClose={onZu}
      fuss={
        daten?.freunde.length ? (
          <Knopf
            titel={`${t('ew.einladen', 'Einladen')}${k ? ` (${k})` : ''}`}
            disabled={!k}
            laedt={laeuft}
            onPress={einladen}
          />
        ) : null
      }
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        {fehler || ladefehler ? <Hinweis art="fehler" text={fehler || ladefehler} /> : null}
        {daten || ladefehler ? null : <Umrisse />}
        {daten?.freunde.length === 0 ? (
          <Schrift farbe="nebel">
            {t('ew.keine_freunde', 'Noch keine Freunde — füge zuerst Freunde hinzu.')}
          </Schrift>
        ) : null}
        {daten?.freunde.map(({ user_id, name, status }) => (
          <Freund
            key={user_id}
            name={name}
            status={status}
            an={gewaehlt.includes(user_id)}
            onPress={() => setGewaehlt(umgeschaltet(gewaehlt, user_id, hoechstens))}
          />
        ))}
      </Blattrolle>
    </Blatt>
  )
}

function ergebnis({ eingeladen = [], uebersprungen = [] }: Antwort): string {
  const ja = t('ew.n_eingeladen', '{n} eingeladen', { n: eingeladen.length })
  if (!uebersprungen.length) return ja
  const nein = t(
    'ew.n_uebersprungen',
    '{n} nicht eingeladen (schon dabei, nicht im Raum oder kein Freund mehr)',
    { n: uebersprungen.length },
  )
  return `${ja} · ${nein}`
}

const statusText = (status: string): string =>
  ({
    eingeladen: t('ew.st_eingeladen', 'eingeladen'),
    dabei: t('ew.st_dabei', 'dabei'),
    angefragt: t('ui.angefragt', 'angefragt'),
    nicht_moeglich: t('ew.st_nicht', 'nicht in diesem Raum'),
  })[status] ?? status

interface FreundProps {
  name: string
  status: string
  an: boolean
  onPress: () => void
}

function Freund({ name, status, an, onPress }: FreundProps) {
  const frei = status === 'frei'
  const icon: IconName = an ? 'checkbox' : frei ? 'square-outline' : 'ban'
  return (
    <Wahl
      an={an}
      disabled={!frei}
      onPress={frei ? onPress : undefined}
      style={[stil.freund, !frei && stil.blass]}
    >
      <Icon name={icon} size={24} color={an ? F.korallText : F.nebel} />
      <Schrift style={stil.name}>{name}</Schrift>
      {frei ? null : (
        <Schrift art="neben" farbe="nebel">
          {statusText(status)}
        </Schrift>
      )}
    </Wahl>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.xs, paddingHorizontal: RAND },
  freund: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, minHeight: 52 },
  blass: { opacity: 0.7 },
  name: { flex: 1 },
})
