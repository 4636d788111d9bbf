import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Karte } from '@/shell/kit/Karte'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { EinladerFrage } from './einladerfrage/EinladerFrage'
import type { Einlader, EinladerStand, EinladerTreffer } from './typen'

/** Lets a member name their inviter later, as long as nobody is noted. */
export function EinladerNachtrag() {
  const { daten } = useDaten<EinladerStand>('/me/einlader')
  const { tu, fehler } = useTun()
  const [name, setName] = useState('')
  const [niemand, setNiemand] = useState(false)

  const eintragen = ({ art, code, vorname }: EinladerTreffer) =>
    tu(async () => {
      const einlader = await api<Einlader>('/me/einlader', 'POST', { art, code })
      setName(einlader.vorname || vorname)
    })

  if (name) {
    return (
      <Karte>
        <Text aria-live="polite" style={[stil.text, { color: F.milch }]}>
          {t('ef.nachtrag_ok', 'Danke — {name} ist jetzt als deine Einladung eingetragen.', { name })}
        </Text>
      </Karte>
    )
  }
  if (!daten?.offen || niemand) return null
  return (
    <Karte titel={t('ef.frage', 'Wer hat dich eingeladen?')}>
      <Text style={[stil.text, { color: F.nebel }]}>
        {t(
          'ef.nachtrag_t',
          'Hat dich jemand zu VELUN eingeladen? Gib die Person hier an — dann gehörst du zu ihrem Team.',
        )}
      </Text>
      <EinladerFrage
        angemeldet
        onFertig={(_gewaehlt, einlader) => (einlader ? eintragen(einlader) : setNiemand(true))}
      />
      {fehler ? (
        <Text role="alert" style={[stil.text, { color: F.korall }]}>
          {fehler}
        </Text>
      ) : null}
    </Karte>
  )
}

const stil = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 20 },
})
