import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Zeilen } from '@/shell/kit/einstellung/Zeilen'
import { Reiter } from '@/shell/kit/feld/Reiter'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Leer } from '@/shell/kit/seite/Leer'
import { Seite } from '@/shell/kit/seite/Seite'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useVorgaenge } from '../useVorgaenge'
import { Anfragezeile, Buchungszeile } from '../Vorgang'
import { offeneZuerst } from './reihenfolge'

/** All that the member has booked and asked for at partner businesses. */
export function Buchungen() {
  const { satz, fehler, gut, ...taten } = useVorgaenge()
  const [reiter, setReiter] = useState<'buchungen' | 'anfragen'>('buchungen')
  const zahl = (n = 0) => (n ? ` (${n})` : '')

  return (
    <Seite
      titel={t('abu.titel', 'Meine Buchungen & Anfragen')}
      unter={t('abu.unter', 'Bei VELUN-Partnern — bezahlt wird immer beim Betrieb.')}
      zurueck="/(tabs)/profil"
      fehler={fehler}
      daten={satz}
      umrisse="karten"
      style={stil.spalte}
    >
      {({ buchungen, anfragen }) => (
        <>
          <Reiter
            aktiv={reiter}
            onWahl={setReiter}
            werte={[
              ['buchungen', t('abu.buchungen', 'Buchungen') + zahl(buchungen.length)],
              ['anfragen', t('abu.anfragen', 'Anfragen') + zahl(anfragen.length)],
            ]}
          />
          {gut ? <Hinweis art="ok" text={gut} /> : null}
          {reiter === 'buchungen' ? (
            buchungen.length ? (
              <Karte>
                <Zeilen>
                  {offeneZuerst(buchungen).map((b) => (
                    <Buchungszeile key={b.id} b={b} taten={taten} mitBetrieb />
                  ))}
                </Zeilen>
              </Karte>
            ) : (
              <Leer
                icon="calendar-outline"
                titel={t('abu.leer_b', 'Noch keine Buchungen.')}
                text={t('abu.leer_b_text', 'Freie Termine buchst du auf der Seite eines VELUN-Partners.')}
              />
            )
          ) : anfragen.length ? (
            <Karte>
              <Zeilen>
                {offeneZuerst(anfragen).map((a) => (
                  <Anfragezeile key={a.id} a={a} taten={taten} mitBetrieb />
                ))}
              </Zeilen>
            </Karte>
          ) : (
            <Leer
              icon="people-outline"
              titel={t('abu.leer_a', 'Noch keine Anfragen.')}
              text={t(
                'abu.leer_a_text',
                'Anfragen kannst du auf der Seite eines VELUN-Partners — auch für eine ganze Gruppe.',
              )}
            />
          )}
        </>
      )}
    </Seite>
  )
}

const stil = StyleSheet.create({ spalte: { gap: ABSTAND.m } })
