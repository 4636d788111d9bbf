import { useState } from 'react'
import { useTun } from '@/shell/daten/useTun'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { ORTSNAME_MAX } from '../../grenzen'
import { meineStelle, type SeiteProps } from './seite'

/** The place where the member is, once. */
export function OrtSeite({ senden, onZu }: SeiteProps) {
  const [name, setName] = useState('')
  const { tu, laeuft, fehler } = useTun()

  const ortSenden = () =>
    tu(async () => {
      const { lat, lng } = await meineStelle()
      await senden({ art: 'ort', lat, lng, name: name.trim() })
      onZu()
    })

  return (
    <>
      <Schrift farbe="nebel">
        {t(
          'cb.ort_text',
          'Dein aktueller Standort wird genau einmal gesendet — nicht live, und nur, wenn du jetzt tippst.',
        )}
      </Schrift>
      <Eingabe
        placeholder={t('cb.ort_name', 'Name des Orts (freiwillig)')}
        value={name}
        onChangeText={setName}
        maxLength={ORTSNAME_MAX}
      />
      <Knopf
        titel={`📍 ${t('cb.ort_senden', 'Aktuellen Standort senden')}`}
        laedt={laeuft}
        onPress={ortSenden}
      />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </>
  )
}
