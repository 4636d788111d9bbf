import { useState } from 'react'
import { Ortfeld } from '@/profile/ort/Ortfeld'
import { Textknopf } from '@/shell/kit/Textknopf'
import { t } from '@/shell/texte'
import type { Platz } from '../typen'

const MIN_ZEICHEN = 3

interface Props {
  label: string
  platz: string
  onWahl: (platz: Platz) => void
}

/** A place, found by its name or taken as it was typed: no list knows every jetty. */
export function OrtSuche({ label, platz, onWahl }: Props) {
  const [text, setText] = useState('')
  const q = text.trim()

  function waehlen(gewaehlt: Platz) {
    setText('')
    onWahl(gewaehlt)
  }

  return (
    <>
      <Ortfeld
        label={label}
        platzhalter={platz}
        text={text}
        gewaehlt={false}
        onText={setText}
        onOrt={({ name, lat, lon }) => waehlen({ name, lat, lon })}
      />
      {q.length >= MIN_ZEICHEN ? (
        <Textknopf
          icon="add"
          titel={t('ui.ort_so_nehmen', '«{q}» so übernehmen', { q })}
          onPress={() => waehlen({ name: q, lat: null, lon: null })}
        />
      ) : null}
    </>
  )
}
