import { useState } from 'react'
import { View } from 'react-native'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { BenutzernameStand } from '../../typen'

type Merkmal = 'benutzername' | 'name' | 'email'

interface Props {
  stand: BenutzernameStand
  setzen: (wahl: Partial<Record<Merkmal, boolean>>) => Promise<unknown>
}

/** By what others find the member. A switch turns once the back end has it. */
export function Auffindbar({ stand, setzen }: Props) {
  const [unterwegs, setUnterwegs] = useState<readonly Merkmal[]>([])
  const { findbar_benutzername, findbar_name, findbar_email } = stand

  async function wechseln(merkmal: Merkmal, neu: boolean) {
    setUnterwegs((andere) => [...andere, merkmal])
    await setzen({ [merkmal]: neu })
    setUnterwegs((alle) => alle.filter((eines) => eines !== merkmal))
  }

  const zeile = (merkmal: Merkmal, titel: string, an: boolean) => (
    <Einstellung
      titel={titel}
      an={an}
      laeuft={unterwegs.includes(merkmal)}
      onWechsel={(neu) => wechseln(merkmal, neu)}
    />
  )
  return (
    <View style={{ marginTop: ABSTAND.s }}>
      <Schrift staerke={700}>{t('bn.privat_titel', 'Privatsphäre: Wer mich findet')}</Schrift>
      {zeile('benutzername', t('bn.findbar_handle', 'Auffindbar über @Name'), findbar_benutzername)}
      {zeile('name', t('bn.findbar_name', 'Auffindbar über Namen für Freunde von Freunden'), findbar_name)}
      {'findbar_email' in stand &&
        zeile(
          'email',
          t('bn.findbar_email', 'Auffindbar über meine genaue E-Mail-Adresse'),
          Boolean(findbar_email),
        )}
      <Schrift art="klein" farbe="nebel" style={{ marginTop: ABSTAND.s }}>
        {t(
          'bn.findbar_text',
          'Über deinen Namen finden dich nur Freunde deiner Freunde und Leute aus gemeinsamen Räumen — nie Fremde. Wen du blockierst, der findet dich nie.',
        )}
      </Schrift>
    </View>
  )
}
