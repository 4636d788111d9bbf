import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { useEinfach } from '@/shell/einfach/einfach'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { BEWERTUNG_MAX } from '../grenzen'
import type { PartnerCheckin } from '../typen'

interface Props {
  c: PartnerCheckin
  onFehler: (fehler: string) => void
}

/** Stars for the business, with a word if the member likes. */
export function Bewerten({ c, onFehler }: Props) {
  const size = useEinfach() ? 44 : 34
  const [sterne, setSterne] = useState(0)
  const [text, setText] = useState('')
  const [bewertet, setBewertet] = useState(false)
  const { tu, laeuft } = useTun(onFehler)

  const senden = () =>
    tu(async () => {
      await api(pfad`/me/partner-checkins/${c.id}/bewertung`, 'POST', { sterne, text })
      setBewertet(true)
    })

  if (bewertet) return <Hinweis art="ok" text={t('partnerportal.ci_danke', 'Danke für deine Bewertung!')} />
  if (c.bewertet) return null
  const titel = t('partnerportal.ci_bewerten', "Wie war's? Bewerten")
  return (
    <Karte titel={titel}>
      <View role="radiogroup" aria-label={titel} style={stil.sterne}>
        {[1, 2, 3, 4, 5].map((k) => (
          <Wahl key={k} rolle="radio" an={k === sterne} aria-label={`${k} ★`} onPress={() => setSterne(k)}>
            <Icon name={k <= sterne ? 'star' : 'star-outline'} size={size} color={F.goldText} />
          </Wahl>
        ))}
      </View>
      <Eingabe
        multiline
        maxLength={BEWERTUNG_MAX}
        placeholder={t('partnerportal.ci_text', 'Dein Kommentar (freiwillig)')}
        value={text}
        onChangeText={setText}
      />
      <Knopf leise titel={titel} disabled={!sterne} laedt={laeuft} onPress={senden} />
    </Karte>
  )
}

const stil = StyleSheet.create({ sterne: { flexDirection: 'row', gap: ABSTAND.m } })
