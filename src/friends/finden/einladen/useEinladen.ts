import { useState } from 'react'
import { Linking } from 'react-native'
import { useDaten } from '@/shell/daten/useDaten'
import { einladewege, verschicken } from '../../einladen'
import type { Einladewege } from '../../typen'
import type { Handykontakt } from '../kontakteLesen'
import { mitNummer, smsAn } from './mitNummer'
import type { Kanal } from './useReihe'

/** The ways to invite who is no member yet. We write to nobody: the member sends it all. */
export function useEinladen() {
  const wege = useDaten<Einladewege>('/me/kontakte/einladen?plattform=android')
  const [fehler, setFehler] = useState('')
  const [dank, setDank] = useState('')

  /** Answers whether it went out, as far as the device tells. */
  async function ausfuehren(tat: () => Promise<unknown>): Promise<boolean> {
    setFehler('')
    setDank('')
    try {
      return (await tat()) !== false
    } catch (grund) {
      setFehler((grund as Error).message)
      return false
    }
  }

  async function weitergeben(text?: string): Promise<boolean> {
    const meine = wege.daten ?? (await einladewege())
    const gesagt = await verschicken(text ? { ...meine, text } : meine)
    setDank(gesagt ?? '')
    return gesagt !== undefined
  }

  const teilen = (text?: string) => ausfuehren(() => weitergeben(text))
  const oeffnen = (link: string) =>
    ausfuehren(() =>
      Linking.openURL(link).then(
        () => true,
        () => weitergeben(),
      ),
    )

  return {
    wege,
    fehler,
    dank,
    teilen,
    oeffnen,
    einladen: ({ nummer }: Handykontakt, kanal: Kanal) =>
      wege.daten && void oeffnen(mitNummer(wege.daten[kanal], nummer)),
    smsAnAlle: (leute: readonly Handykontakt[]) =>
      wege.daten &&
      void oeffnen(
        smsAn(
          leute.map(({ nummer }) => nummer),
          wege.daten,
        ),
      ),
  }
}

export type Einladen = ReturnType<typeof useEinladen>
