import { StyleSheet, View } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Statusperson, StatusUebersicht } from '../typen'
import { zuStory } from '../zuStory'
import { StatusKarte } from './StatusKarte'

interface Props {
  ich: StatusUebersicht['ich']
  /** Whose cards follow the member's own. */
  personen: readonly Statusperson[]
}

/** A row of cards: the member's own status, and that of others. */
export function StatusKarten({ ich, personen }: Props) {
  const { me } = useKonto()
  const gehen = useGehen()
  const hinzu = t('wa.status_neu', 'Status hinzufügen')
  return (
    <Rollreihe contentContainerStyle={stil.reihe}>
      <StatusKarte
        name={me?.display_name ?? ''}
        titel={t('wa.mein_status', 'Mein Status')}
        uid={me?.id}
        foto={ich.foto}
        vorschau={ich.vorschau}
        neu={ich.anzahl > 0}
        label={ich.anzahl ? t('wa.mein_status_ansehen', 'Meinen Status ansehen') : hinzu}
        onPress={() => gehen(ich.anzahl ? { pathname: '/story/[user]', params: { user: 'ich' } } : '/kamera')}
      >
        <Tippflaeche
          role="button"
          aria-label={hinzu}
          onPress={() => gehen('/kamera')}
          style={[stil.plus, { backgroundColor: F.minze }]}
        >
          <Icon name="add" size={18} color="#0b2a1b" />
        </Tippflaeche>
        {ich.wird_geprueft ? (
          <View
            role="img"
            aria-label={t('ui.st_wird_geprueft', 'Wird geprüft — bitte etwas Geduld.')}
            style={stil.pruefung}
          >
            <Icon name="hourglass" size={14} color="#fff" />
          </View>
        ) : null}
      </StatusKarte>
      {personen.map((person) => {
        const { user_id, name, foto, vorschau, ungesehen, stumm } = person
        const neu = ungesehen > 0 && !stumm
        const stand = neu ? t('wa.ak_neu', 'Neu') : t('wa.ak_angesehen', 'Angesehen')
        return (
          <StatusKarte
            key={user_id}
            {...{ name, foto, vorschau, neu }}
            uid={user_id}
            label={`${t('ew.story_von', 'Story von {name}', { name })}, ${stand}`}
            gedimmt={stumm}
            onPress={() => gehen(zuStory(person, personen))}
          />
        )
      })}
      {personen.length ? null : (
        <Schrift art="klein" farbe="nebel" style={stil.leer}>
          {t('wa.status_leer', 'Hier erscheinen die Status-Stories deiner Freunde — 24 Stunden lang.')}
        </Schrift>
      )}
    </Rollreihe>
  )
}

const stil = StyleSheet.create({
  reihe: { alignItems: 'center', gap: ABSTAND.s, paddingHorizontal: RAND, paddingVertical: 2 },
  // At the ring's lower right.
  plus: {
    position: 'absolute',
    left: 36,
    top: 36,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pruefung: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,.55)',
  },
  leer: { maxWidth: 200, paddingHorizontal: ABSTAND.s },
})
