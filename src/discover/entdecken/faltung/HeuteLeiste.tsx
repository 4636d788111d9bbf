import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { Chip } from '@/shell/kit/feld/Chip'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { umgeschaltet } from '@/shell/umgeschaltet'
import type { HeuteWahl } from '../../typen'
import { heuteLesen, useHeute } from '../useHeute'
import { Reihe } from './Reihe'

interface Props {
  /** So many of today's picks the choice hides. */
  ausgeblendet: number
  onGeaendert: () => void
}

/** What the member feels like until midnight. */
export function HeuteLeiste({ ausgeblendet, onGeaendert }: Props) {
  const { stand, aendern, fehler } = useAendern(useHeute())
  if (!stand?.optionen.length) return null

  const waehlen = async (neu: (wahl: string[]) => string[]) => {
    const speichern = (wahl: string[]) => api<HeuteWahl>('/me/heute', 'PUT', { wahl }).then(heuteLesen)
    if (await aendern(({ wahl }) => speichern(neu(wahl)))) onGeaendert()
  }
  const umschalten = (id: string) => waehlen((wahl) => umgeschaltet(wahl, id))

  return (
    <View style={stil.leiste}>
      <Reihe>
        <Schrift art="neben" staerke={700}>
          {t('heute.titel', 'Heute will ich …')}
        </Schrift>
        <Chip text={t('heute.alles', 'Alles')} an={!stand.wahl.length} onPress={() => waehlen(() => [])} />
        {stand.optionen.map(({ id, emoji }) => {
          const an = stand.wahl.includes(id)
          const stern = !an && id === stand.vorschlag ? ' ✦' : ''
          return (
            <Chip
              key={id}
              text={`${emoji} ${t(`heute.k_${id}`, id)}${stern}`}
              an={an}
              onPress={() => umschalten(id)}
            />
          )
        })}
      </Reihe>
      {stand.wahl.length > 0 && (
        <Schrift art="klein" farbe="nebel" style={stil.rand}>
          {t('heute.bis', 'Gilt bis Mitternacht.')}
          {ausgeblendet === 1 &&
            ` ${t('heute.ausgeblendet_1', 'Ein heutiger Vorschlag passt nicht dazu — mehr unter «Alle, die passen».')}`}
          {ausgeblendet > 1 &&
            ` ${t('heute.ausgeblendet', '{n} heutige Vorschläge passen nicht dazu — mehr unter «Alle, die passen».', { n: ausgeblendet })}`}
        </Schrift>
      )}
      {fehler ? (
        <View style={stil.rand}>
          <Hinweis art="fehler" text={fehler} />
        </View>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({ leiste: { gap: ABSTAND.xs }, rand: { marginHorizontal: RAND } })
