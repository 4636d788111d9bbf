import { StyleSheet, View } from 'react-native'
import { Liste } from '@/platform/liste/Liste'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { raumnummer } from '@/shell/eigenerRaum'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { fragen } from '@/shell/fragen/frage'
import { Rund } from '@/shell/kit/bild/Rund'
import { Knopf } from '@/shell/kit/Knopf'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { absagetext } from '../../austritt'
import type { Kundenraum, Raummitglied } from '../../typen'
import { Personenzeile } from './Personenzeile'

interface Props {
  raum: string
  eigener: Kundenraum
  laden: () => Promise<unknown>
  melden: (fehler: string) => void
  /** Brings others in, where the member may. */
  onDazu?: () => void
}

/** Who belongs to a room or a group of friends, and what its hosts do about it. */
export function EigeneLeute({ raum, eigener, laden, melden, onDazu }: Props) {
  const { leute = [], gruppe, rolle = 'mitglied', darf_entfernen } = eigener
  const { tu } = useTun(melden)

  async function verwalten({ user_id, name, rolle: seine }: Raummitglied) {
    const neue = seine === 'cogastgeber' ? 'mitglied' : 'cogastgeber'
    const antwort = await fragen({
      titel: name,
      knoepfe: [
        ...(rolle === 'gastgeber'
          ? [
              {
                wahl: 'rolle',
                titel:
                  neue === 'mitglied'
                    ? t('ui.zu_mitglied', 'Zu Mitglied machen')
                    : t('ui.zu_cogastgeber', 'Zum Co-Gastgeber machen'),
                art: 'leise',
              } as const,
            ]
          : []),
        {
          wahl: 'entfernen',
          titel: gruppe
            ? t('gg.aus_gruppe', 'Aus der Gruppe entfernen')
            : t('ui.entfernen', 'Aus dem Raum entfernen'),
          art: 'gefahr',
        },
        { wahl: 'zu', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
      ],
    })
    if (antwort?.wahl !== 'rolle' && antwort?.wahl !== 'entfernen') return
    const felder = antwort.wahl === 'rolle' ? { user_id, rolle: neue } : { user_id }
    await tu(async () => {
      const folgen = antwort.wahl === 'entfernen' && (await absagetext([raum], { user_id, name }))
      if (folgen && !(await bestaetigen(name, t('ui.entfernen', 'Aus dem Raum entfernen'), folgen))) return
      await api(pfad`/me/kunden-raeume/${raumnummer(raum) ?? ''}/${antwort.wahl}`, 'POST', felder)
      await laden()
    })
  }

  return (
    <Liste
      data={leute}
      extraData={rolle}
      keyExtractor={({ user_id }) => user_id}
      contentContainerStyle={stil.liste}
      ListHeaderComponent={
        <View style={stil.kopf}>
          {onDazu && (
            <Knopf
              klein
              titel={gruppe ? t('gg.freunde_dazu', 'Freunde hinzufügen') : t('ui.einladen', 'Leute einladen')}
              onPress={onDazu}
              style={stil.links}
            />
          )}
          {gruppe && (
            <Schrift art="neben" farbe="nebel">
              {t('gg.leute_hinweis', 'Nur der Gastgeber holt Freunde dazu — keine Links, keine Fremden.')}
            </Schrift>
          )}
        </View>
      }
      renderItem={({ item }) => {
        const { user_id, name, foto, ich, freund } = item
        if (ich) {
          const bild = (groesse: number) => <Rund name={name} uid={user_id} foto={foto} groesse={groesse} />
          return (
            <View style={stil.person}>
              <Listenzeile bild={bild} name={`${name} (${t('ui.du', 'du')})`} vorschau={rollentext(item)} />
            </View>
          )
        }
        const verwaltbar = item.rolle !== 'gastgeber' && (rolle !== 'mitglied' || darf_entfernen)
        return (
          <Personenzeile
            key={user_id}
            {...{ raum, name, foto, freund }}
            userId={user_id}
            unter={rollentext(item)}
            rechts={
              verwaltbar && (
                <Rundknopf
                  icon="ellipsis-vertical"
                  label={`${t('ea.mehr', 'Mehr')}: ${name}`}
                  onPress={() => void verwalten(item)}
                />
              )
            }
          />
        )
      }}
    />
  )
}

const rollentext = ({ rolle }: Raummitglied): string =>
  ({
    gastgeber: t('ui.gastgeber', 'Gastgeber'),
    cogastgeber: t('ui.cogastgeber', 'Co-Gastgeber'),
    mitglied: '',
  })[rolle]

const stil = StyleSheet.create({
  liste: { paddingBottom: ABSTAND.xxl },
  kopf: {
    gap: ABSTAND.m,
    width: '100%',
    maxWidth: BREITE.liste,
    alignSelf: 'center',
    paddingHorizontal: RAND,
    paddingVertical: ABSTAND.m,
  },
  links: { alignSelf: 'flex-start' },
  person: { width: '100%', maxWidth: BREITE.liste, alignSelf: 'center' },
})
