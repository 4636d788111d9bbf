import { useCallback, useState } from 'react'
import { aktivitaetStoppen } from '@/platform/standort/aktivitaet'
import { useFokus } from '@/platform/useFokus'
import { ApiFehler } from '@/shell/daten/ApiFehler'
import { immerWieder } from '@/shell/daten/immerWieder'
import { useKonto } from '@/shell/konto/KontoProvider'
import { t } from '@/shell/texte'
import { teilt } from '../freigabe/teilt'
import type { Freigabe } from '../typen'
import { standortMelden } from './standortMelden'

export const KARTE_MS = 60_000

/** The open map tells friends where the member is, each minute while they share. Answers with what hinders it. */
export function useMelden(freigabe: Freigabe | undefined, neuLaden: () => Promise<unknown>): string {
  const { token } = useKonto()
  const [fehler, setFehler] = useState('')
  const { modus = 'aus', bewegung = false } = freigabe ?? {}
  const an = teilt({ modus })

  useFokus(
    useCallback(() => {
      if (!an) {
        setFehler('')
        aktivitaetStoppen()
        return
      }
      const melden = async () => {
        const wie = await standortMelden(token, { modus, bewegung }, true).catch((grund: Error) => grund)
        if (wie === 'zu_frueh') return
        // Ended on another device: the record knows.
        if (wie === 'gesendet' || wie === 'aus') neuLaden()
        setFehler(hindernis(wie))
      }
      melden()
      return immerWieder(melden, KARTE_MS)
    }, [an, token, modus, bewegung, neuLaden]),
  )
  return fehler
}

function hindernis(wie: Awaited<ReturnType<typeof standortMelden>> | Error): string {
  if (wie === 'keine_erlaubnis')
    return t(
      'ka.kein_standort',
      'Ohne Standort-Erlaubnis kann die Karte deinen Ort nicht teilen. Du siehst trotzdem, was deine Freunde teilen.',
    )
  if (wie === 'ungenau')
    return t('ka.ungenau', 'Dein Standort ist gerade zu ungenau — die Karte versucht es gleich wieder.')
  if (wie === 'nur_ungefaehr')
    return t(
      'ka.nur_ungefaehr',
      'VELUN erfährt nur ungefähr, wo du bist, und das reicht der Karte nicht. Erlaube in den Einstellungen deines Handys den genauen Standort. Deine Freunde sehen ihn auf etwa 1 km gerundet.',
    )
  if (wie instanceof ApiFehler) return wie.message
  // What the device itself says is English, and for developers.
  if (wie instanceof Error) return t('app.standort_unbekannt', 'Dein Gerät findet gerade keinen Standort.')
  return ''
}
