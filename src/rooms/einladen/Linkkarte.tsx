import { useState } from 'react'
import { teilen } from '@/platform/teilen/teilen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { nachTippen } from '@/shell/fragen/nachTippen'
import { Strichcode } from '@/shell/kit/bild/Strichcode'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Einladungslink } from '../typen'

interface Props {
  id: string
  name: string
  melden: (fehler: string) => void
}

/** A room's link, by which whoever has it comes in. */
export function Linkkarte({ id, name, melden }: Props) {
  const { daten, fehler, ersetzen } = useDaten<Einladungslink>(pfad`/me/kunden-raeume/${id}/einladung`)
  const { tu, laeuft } = useTun(melden)
  const [dank, setDank] = useState('')
  if (fehler && !daten) return <Hinweis art="fehler" text={fehler} />
  if (!daten) return null
  const { link, qr } = daten

  const weitergeben = () =>
    tu(async () => {
      const text = t('ui.einladung_text', 'Komm in meinen Raum «{name}» auf VELUN: {link}', { name, link })
      const wie = await nachTippen(() => teilen(text))
      setDank(
        wie === 'kopiert' ? t('fs.einladung_kopiert', 'Einladung kopiert — füg sie ein, wo du magst.') : '',
      )
    })
  const erneuern = () =>
    tu(async () => {
      const neuer = await api<Einladungslink>(pfad`/me/kunden-raeume/${id}/einladung/neu`, 'POST')
      await ersetzen(() => neuer)
      setDank(t('ui.link_neu_ok', 'Neuer Link erstellt.'))
    })

  return (
    <Karte titel={t('ui.link_qr', 'Link und QR-Code')} style={{ gap: ABSTAND.l }}>
      <Strichcode bild={qr} />
      <Schrift selectable art="neben">
        {link}
      </Schrift>
      {dank ? <Hinweis art="ok" text={dank} /> : null}
      <Knopf titel={t('ui.link_teilen', 'Link teilen')} onPress={weitergeben} />
      <Knopf
        klein
        leise
        titel={t('ui.link_neu', 'Neuer Link (alter gilt nicht mehr)')}
        disabled={laeuft}
        onPress={erneuern}
      />
    </Karte>
  )
}
