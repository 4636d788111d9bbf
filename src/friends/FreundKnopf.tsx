import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { anfragen, annehmen, loesen } from './freundschaft'
import type { Freundschaftsstand, Freundschaftsstatus } from './typen'

interface Props {
  userId: string
  name: string
  /** Where it is known already, the button is there at once. */
  stand?: Freundschaftsstatus
  klein?: boolean
  onNeu?: (stand?: Freundschaftsstand) => void
}

/** The one next step between the member and a person, from stranger to friend and back. */
export function FreundKnopf({ userId, name, stand, klein, onNeu }: Props) {
  const weg = userId ? pfad`/me/freundschaften/${userId}/stand` : null
  const { daten = stand && { status: stand }, neuLaden, jetzt, ersetzen } = useDaten<Freundschaftsstand>(weg)
  const { tu, laeuft, fehler } = useTun()
  const [fragt, setFragt] = useState(false)
  if (!daten) return null

  const aendern = (tat: typeof anfragen) => () =>
    tu(async () => {
      const neu = await tat(userId)
      setFragt(false)
      // Holds even if the next load fails.
      await ersetzen((bisher) => ({ ...bisher, ...neu }))
      await neuLaden()
      onNeu?.(jetzt())
    })

  const { status } = daten
  const befreundet = status === 'freunde'
  return (
    <View style={stil.knopf}>
      {fragt ? (
        <>
          <Schrift art="neben">{frage(daten, name)}</Schrift>
          <View style={stil.reihe}>
            <Knopf
              klein
              titel={befreundet ? t('fk.entfernen_ja', 'Entfernen') : t('fs.zurueckziehen', 'Zurückziehen')}
              laedt={laeuft}
              onPress={aendern(loesen)}
            />
            <Knopf klein leise titel={t('g.abbrechen', 'Abbrechen')} onPress={() => setFragt(false)} />
          </View>
        </>
      ) : befreundet || status === 'angefragt' ? (
        <Knopf
          leise
          klein={klein}
          titel={
            befreundet
              ? `✓ ${t('fk.entfernen', 'Aus Freunden entfernen')}`
              : `⏳ ${t('fk.gesendet', 'Anfrage gesendet')}`
          }
          onPress={() => setFragt(true)}
        />
      ) : (
        <Knopf
          klein={klein}
          titel={
            status === 'an_mich'
              ? t('fk.annehmen', 'Freundschaftsanfrage annehmen')
              : `+ ${t('fk.hinzufuegen', 'Zu Freunden hinzufügen')}`
          }
          laedt={laeuft}
          onPress={aendern(status === 'an_mich' ? annehmen : anfragen)}
        />
      )}
      {fehler ? (
        <Schrift role="alert" art="klein" farbe="rot">
          {fehler}
        </Schrift>
      ) : null}
    </View>
  )
}

function frage({ status, chat_endet }: Freundschaftsstand, name: string): string {
  if (status !== 'freunde') return t('fk.zurueck_frage', 'Anfrage an {name} zurückziehen?', { name })
  const entfernen = t(
    'fk.entfernen_frage',
    '{name} aus deinen Freunden entfernen? Euer Chatverlauf bleibt.',
    { name },
  )
  if (!chat_endet) return entfernen
  return `${entfernen} ${t(
    'fk.entfernen_chat',
    'Im Freundes-Chat könnt ihr danach erst wieder schreiben, wenn ihr wieder befreundet seid.',
  )}`
}

const stil = StyleSheet.create({
  knopf: { gap: ABSTAND.s },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
