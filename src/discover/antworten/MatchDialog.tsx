import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import { Anfaenge } from './Anfaenge'
import { useAnfaenge } from './useAnfaenge'
import { useErklaerung } from './useErklaerung'
import type { Match } from './useWischen'
import { Zusammen } from './Zusammen'

/** Two like each other: the way into their chat, with a first sentence for whoever wants one. */
export function MatchDialog({ match: { person, id }, onZu }: { match: Match; onZu: () => void }) {
  const gehen = useGehen()
  const [anfang, setAnfang] = useState('')
  const { gruende = [] } = useErklaerung(person.user_id).daten ?? {}
  const { vorschlaege = [] } = useAnfaenge(person.user_id, true).daten ?? {}

  function schreiben() {
    onZu()
    if (!id) return gehen('/(tabs)/matches')
    gehen({ pathname: '/chat/[id]', params: { id, entwurf: anfang } })
  }

  const titel = t('ent.match', 'Ihr seid verbunden!')
  return (
    <Dialog
      titel={titel}
      kopf={<Zusammen person={person} titel={titel} />}
      fuss={
        <>
          <Knopf
            titel={
              anfang
                ? t('ent.mit_satz_schreiben', 'Mit diesem Satz schreiben')
                : t('ent.nachricht_schreiben', 'Nachricht schreiben')
            }
            onPress={schreiben}
          />
          <Textknopf mittig titel={t('ent.weiter_entdecken', 'Weiter entdecken')} onPress={onZu} />
        </>
      }
      rahmen={F.korall}
      onZu={onZu}
    >
      <Schrift staerke={600} style={stil.mitte}>
        {t('ent.match_text', 'Du und {name} — ihr habt euch beide gefallen.', { name: person.name })}
      </Schrift>
      {gruende.length > 0 && (
        <Schrift art="neben" farbe="nebel" style={stil.mitte}>
          {gruende.slice(0, 2).join(' ')}
        </Schrift>
      )}
      {vorschlaege.length > 0 && (
        <>
          <Schrift art="neben" staerke={700}>
            {vorschlaege.length === 1
              ? t('ent.eisbrecher_einer', 'Sag als Erste(r) hallo — ein Anfang von PIMO:')
              : t('ent.eisbrecher_titel', 'Sag als Erste(r) hallo — PIMO hat drei Anfänge:')}
          </Schrift>
          <Anfaenge texte={vorschlaege} gewaehlt={anfang} onWahl={setAnfang} />
        </>
      )}
    </Dialog>
  )
}

const stil = StyleSheet.create({ mitte: { textAlign: 'center' } })
