import { StyleSheet, View } from 'react-native'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { t } from '@/shell/texte'
import type { Kreativ, Saison } from '../../kreativ/typen'
import type { Entwurf } from '../entwurf'
import { Farbwahl } from '../Farbwahl'
import { Streifen } from '../Streifen'
import { Wahlchip } from '../Wahlchip'

interface Props {
  k: Kreativ
  saison: Saison
  worte: Entwurf['worte']
  onWorte: (neu: Partial<Entwurf['worte']>) => void
  /** Puts them onto the picture, or the given ones. */
  onDazu: (text?: string) => void
  /** Given where writing begins at once, and ends with the keyboard's key. */
  onFertig?: () => void
}

/** Writes on the picture. Style and colour hold for the texts that follow. */
export function TextFeld({ k, saison, worte, onWorte, onDazu, onFertig }: Props) {
  const { an, wahl } = k
  return (
    <View style={stil.feld}>
      <View style={stil.zeile}>
        <View style={stil.eingabe}>
          <Eingabe
            placeholder={t('ew.text_platz', 'Schreib etwas …')}
            value={worte.text}
            onChangeText={(text) => onWorte({ text })}
            maxLength={200}
            autoFocus={onFertig !== undefined}
            onSubmitEditing={() => {
              onDazu()
              onFertig?.()
            }}
          />
        </View>
        <Wahlchip text={t('ew.dazu', 'Hinzufügen')} onPress={() => onDazu()} />
      </View>
      {an && wahl.schrift.length ? (
        <Streifen>
          {wahl.schrift.map(({ id, name }) => {
            const diese = id === 'klassisch' ? '' : id
            return (
              <Wahlchip
                key={id}
                text={name}
                an={diese === worte.stil}
                onPress={() => onWorte({ stil: diese })}
              />
            )
          })}
          {saison.an && saison.gruss ? (
            <Wahlchip
              text={`✨ ${t('sk.vorlage_gruss', 'Saison-Gruss')}`}
              onPress={() => onDazu(saison.gruss)}
            />
          ) : null}
        </Streifen>
      ) : null}
      <Farbwahl farbe={worte.farbe} onWahl={(farbe) => onWorte({ farbe })} />
    </View>
  )
}

const stil = StyleSheet.create({
  feld: { gap: 6 },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  eingabe: { flex: 1 },
})
