/*
 * Draws up to two groups of rows from a contact that is already loaded: shared friends, who lead
 * to their own contact page, and shared rooms, which lead to the room's page. A list that is empty
 * or absent takes its heading away with it.
 */
import { eigenerRaum } from '@/shell/eigenerRaum'
import { Einstellung } from '@/shell/kit/einstellung/Einstellung'
import { Einstellungen } from '@/shell/kit/einstellung/Einstellungen'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { freundeText, raumtext } from '../raumtext'
import type { Kontakt } from '../typen'

/** The friends and rooms that the two share; each leads on. */
export function Gemeinsames({ kontakt }: { kontakt: Kontakt }) {
  // The friends' heading is made from gemeinsame_freunde, not from the length of the list, and
  // falls back to a plain title when freundeText gives nothing.
  const {
    gemeinsame_freunde,
    gemeinsame_freunde_liste: freunde = [],
    gemeinsame_raeume: raeume = [],
  } = kontakt
  const gehen = useGehen()
  return (
    <>
      {freunde.length ? (
        <Einstellungen titel={freundeText(gemeinsame_freunde) || t('ko.gem_freunde', 'Gemeinsame Freunde')}>
          {freunde.map(({ user_id: id, name }) => (
            <Einstellung
              key={id}
              icon="person-outline"
              titel={name}
              onPress={() => gehen({ pathname: '/kontakt/[id]', params: { id } })}
            />
          ))}
        </Einstellungen>
      ) : null}
      {raeume.length ? (
        <Einstellungen titel={t('ko.gemeinsam', 'Gemeinsame Gruppen und Räume')}>
          {raeume.map((raum) => {
            // For the art 'kunde' the id goes through eigenerRaum first. The result serves as key
            // and as route parameter, so a row leads to the very id that it is keyed by.
            const id = raum.art === 'kunde' ? eigenerRaum(raum.id) : raum.id
            return (
              <Einstellung
                key={id}
                icon="people-outline"
                titel={raumtext(raum)}
                onPress={() => gehen({ pathname: '/raum/[id]', params: { id } })}
              />
            )
          })}
        </Einstellungen>
      ) : null}
    </>
  )
}
