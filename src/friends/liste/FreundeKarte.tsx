import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTipp } from '@/shell/einfach/einfach'
import { fragen } from '@/shell/fragen/frage'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { mitNamen } from '@/shell/schreibweise/mitNamen'
import { t } from '@/shell/texte'
import { useKamera } from '@/shell/wege/useKamera'
import { loesen } from '../freundschaft'
import { gemeinsamText } from '../raumtext'
import type { Freund } from '../typen'
import { blockieren, engSetzen } from './freundTaten'
import { Personenkarte } from './Personenkarte'
import { PersonZeile } from './PersonZeile'
import { Stern } from './Stern'
import type { Tun } from './useFreunde'

interface Props {
  freunde: readonly Freund[]
  laeuft: boolean
  /** The friend whom the member came here for. */
  gemerkt?: string
  gesucht: boolean
  tun: Tun
  /** None while the free chat is switched off. */
  onChat?: (freund: Freund) => void
}

export function FreundeKarte({ freunde, laeuft, gemerkt, gesucht, tun, onChat }: Props) {
  const [suche, setSuche] = useState('')
  const tipp = useTipp()
  const kamera = useKamera()
  const gefundene = mitNamen(freunde, suche)

  async function verwalten({ user_id, name }: Freund) {
    const antwort = await fragen({
      titel: name,
      text: t(
        'fs.verwalten_t',
        'Entfernen: ihr seid keine Freunde mehr. Blockieren: die Person sieht dich nirgends mehr auf VELUN.',
      ),
      knoepfe: [
        { wahl: 'entfernen', titel: t('fs.entfernen', 'Als Freund entfernen'), art: 'leise' },
        { wahl: 'blockieren', titel: t('fs.blockieren', 'Blockieren'), art: 'gefahr' },
        { wahl: '', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
      ],
    })
    if (antwort?.wahl === 'entfernen') tun(() => loesen(user_id))
    if (antwort?.wahl === 'blockieren') tun(() => blockieren(user_id))
  }

  return (
    <Personenkarte titel={t('fs.liste', 'Freunde')} gesucht={gesucht}>
      {freunde.length ? (
        <Suchfeld wert={suche} onChange={setSuche} hinweis={t('fs.freunde_suchen', 'Freunde suchen')} />
      ) : (
        <Schrift art="neben" farbe="nebel">
          {t(
            'fs.leer',
            'Noch keine Freunde. Unten unter «Vielleicht kennst du» findest du Leute aus deinen Räumen und Freunde von Freunden.',
          )}
        </Schrift>
      )}
      {freunde.length && !gefundene.length ? (
        <Schrift art="neben" farbe="nebel" aria-live="polite">
          {t('bn.keine', 'Niemand gefunden')}
        </Schrift>
      ) : null}
      {gefundene.map((freund) => (
        <PersonZeile
          key={freund.user_id}
          person={freund}
          unter={gemeinsamText(freund.gemeinsame_raeume)}
          gemerkt={freund.user_id === gemerkt}
        >
          {onChat ? (
            <Knopf
              klein
              leise
              titel={t('kh.chat_starten', 'Chat starten')}
              disabled={laeuft}
              onPress={() => onChat(freund)}
            />
          ) : null}
          {kamera && freund.darf_snap !== false ? (
            <Knopf klein leise titel={t('snap.knopf', 'Snap')} onPress={() => kamera(freund.user_id)} />
          ) : null}
          {/* On a small phone neither is left alone on a line. */}
          <View style={stil.paar}>
            <Stern
              an={freund.eng}
              gesperrt={laeuft}
              onPress={() => tun(() => engSetzen(freund.user_id, !freund.eng))}
            />
            <Rundknopf
              icon="ellipsis-horizontal"
              groesse={tipp}
              label={`${t('ew.verwalten', 'Verwalten')}: ${freund.name}`}
              onPress={() => verwalten(freund)}
            />
          </View>
        </PersonZeile>
      ))}
    </Personenkarte>
  )
}

const stil = StyleSheet.create({ paar: { flexDirection: 'row', gap: ABSTAND.s } })
