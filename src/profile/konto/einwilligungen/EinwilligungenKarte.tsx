import { StyleSheet, View } from 'react-native'
import { austrittsfolgen } from '@/rooms/austritt'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Faltkarte } from '@/shell/kit/einstellung/Faltkarte'
import { Chip } from '@/shell/kit/feld/Chip'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Einwilligung } from '@/texts/kennungen/einwilligungen'
import type { Einwilligungen, Widerrufsfolgen } from '../../typen'
import { useKontoTun } from '../kontoseite'
import { gezeigteZwecke } from './zwecke'

/** Where a member gives and takes back what they agree to. */
export function EinwilligungenKarte({ stand }: { stand?: Einwilligungen }) {
  const zwecke = stand && gezeigteZwecke(stand)
  return (
    <Faltkarte
      name="einwilligungen"
      titel={t('konto.einwilligungen', 'Einwilligungen')}
      icon="checkbox-outline"
      stand={zwecke
        ?.filter(([zweck]) => stand?.[zweck])
        .map(([, name]) => name)
        .join(' · ')}
    >
      {zwecke?.map(([zweck, name]) => (
        <Zeile key={zweck} zweck={zweck} name={name} an={Boolean(stand?.[zweck])} />
      ))}
    </Faltkarte>
  )
}

/** Changes once the back end has answered; the others can be tapped meanwhile. */
function Zeile({ zweck, name, an }: { zweck: Einwilligung; name: string; an: boolean }) {
  const { tu, laeuft } = useKontoTun()

  const erteilen = () => tu(() => api(pfad`/me/consents/${zweck}`, 'PUT', { version: 'v1' }))

  const widerrufen = () =>
    tu(async () => {
      const folgen = await api<Widerrufsfolgen>('/me/consents/folgen')
      const themen = folgen[zweck] ?? []
      const raeume = themen.map((raum) => t(`raum.${raum}`, raum)).join(', ')
      const ja =
        !raeume ||
        (await bestaetigen(
          name,
          t('konto.widerrufen', 'widerrufen'),
          [
            await austrittsfolgen(themen),
            t(
              'konto.widerruf_folgen',
              'Damit verlässt du {raeume}, und deine Angaben dort werden gelöscht. Trotzdem widerrufen?',
              { raeume },
            ),
          ]
            .filter(Boolean)
            .join(' '),
        ))
      return ja && api(pfad`/me/consents/${zweck}`, 'DELETE')
    })

  return (
    <View aria-busy={laeuft} style={[stil.zeile, laeuft && stil.wartet]}>
      <Schrift groesse={15} style={stil.name}>
        {name}
      </Schrift>
      <Chip
        label={name}
        text={an ? t('app.erteilt_widerrufen', 'erteilt · widerrufen') : t('konto.erteilen', 'erteilen')}
        an={an}
        onPress={an ? widerrufen : erteilen}
      />
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: ABSTAND.m,
    rowGap: ABSTAND.xs,
    minHeight: TIPP,
  },
  wartet: { opacity: 0.5 },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 104 },
})
