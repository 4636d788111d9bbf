import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Communityliste } from '@/rooms/typen'
import { api } from '@/shell/daten/api'
import { useEinmal } from '@/shell/daten/useEinmal'
import { RAUMNAME_MAX } from '@/shell/grenzen'
import { Chip } from '@/shell/kit/feld/Chip'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Person } from '@/shell/typen'
import { umgeschaltet } from '@/shell/umgeschaltet'

interface Props {
  /** Who may be in it. */
  leute: readonly Person[]
  /** Who is in from the start. */
  mit?: string
  offen: boolean
  setOffen: (offen: boolean) => void
  laeuft: boolean
  /** Runs what it gets, and says so when it is done. */
  onGruenden: (tat: () => Promise<unknown>) => void
}

/** Founds a group of friends. */
export function GruppeKarte({ leute, mit, offen, setOffen, laeuft, onGruenden }: Props) {
  const einmal = useEinmal()
  const [name, setName] = useState('')
  const [gewaehlt, setDabei] = useState<readonly string[]>(mit ? [mit] : [])
  // Whoever has left the friends meanwhile has no chip to be taken out by.
  const dabei = gewaehlt.filter((wer) => leute.some(({ user_id }) => user_id === wer))
  const neu = t('gc.gruppe_neu', 'Neue Gruppe')

  const umschalten = (wer: string) => setDabei(umgeschaltet(dabei, wer))

  const gruenden = () =>
    onGruenden(async () => {
      const neue = { name: name.trim(), mitglieder: dabei }
      await einmal<object>(
        JSON.stringify(neue),
        (nummer) => api('/me/gratis-chat/gruppen', 'POST', neue, { name: nummer }),
        async () => {
          const { gruppen = [] } = await api<Partial<Communityliste>>('/me/communitys')
          return gruppen.find((eine) => eine.name === neue.name && eine.mitglieder === dabei.length + 1)
        },
      )
      setOffen(false)
      setName('')
      setDabei([])
    })

  return (
    <Karte titel={neu} icon="people">
      {offen ? (
        <>
          <Eingabe
            placeholder={t('gc.gruppe_name', 'Name der Gruppe')}
            value={name}
            onChangeText={setName}
            maxLength={RAUMNAME_MAX}
          />
          <View style={stil.reihe}>
            {leute.map((wer) => (
              <Chip
                key={wer.user_id}
                text={wer.name}
                an={dabei.includes(wer.user_id)}
                onPress={() => umschalten(wer.user_id)}
              />
            ))}
          </View>
          <View style={stil.reihe}>
            <Knopf
              titel={t('gc.gruppe_los', 'Gründen')}
              disabled={name.trim().length < 2 || !dabei.length}
              laedt={laeuft}
              onPress={gruenden}
            />
            <Knopf leise titel={t('g.abbrechen', 'Abbrechen')} onPress={() => setOffen(false)} />
          </View>
        </>
      ) : (
        <Knopf klein leise titel={neu} onPress={() => setOffen(true)} style={stil.links} />
      )}
    </Karte>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  links: { alignSelf: 'flex-start' },
})
