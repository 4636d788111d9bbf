import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useEinfach } from '@/shell/einfach/einfach'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Zwischentitel } from '@/shell/kit/Zwischentitel'
import { ABSTAND, RAND } from '@/shell/masse'
import { planZeit } from '@/shell/schreibweise/startzeit'
import { t } from '@/shell/texte'
import { Partnerbild } from '../planen/Partnerbild'
import type { GeplanterAnruf } from '../typen'
import { rufen } from './rufen'

interface Props {
  geplant: readonly GeplanterAnruf[]
  /** Runs what a tap asks for, and shows why it failed. */
  tu: (tat: () => Promise<unknown>) => unknown
  neuLaden: () => Promise<unknown>
}

/** The calls that are still to come. */
export function Geplante({ geplant, tu, neuLaden }: Props) {
  async function absagen({ id }: GeplanterAnruf) {
    const ja = await bestaetigen(
      t('ap.absagen_frage', 'Geplanten Anruf absagen?'),
      t('ap.absagen', 'Absagen'),
      t('ap.absagen_text', 'Alle, die eingeplant sind, bekommen eine Nachricht.'),
    )
    if (!ja) return
    await api(pfad`/me/anrufe-geplant/${id}`, 'DELETE')
    await neuLaden()
  }

  return (
    <>
      <Zwischentitel text={`📅 ${t('ap.geplant', 'Geplant')}`} />
      {geplant.map((plan) => (
        <Geplanter
          key={plan.id}
          plan={plan}
          onAnrufen={() => tu(() => rufen(plan, plan.video))}
          onAbsagen={() => tu(() => absagen(plan))}
        />
      ))}
    </>
  )
}

interface ZeileProps {
  plan: GeplanterAnruf
  onAnrufen: () => void
  onAbsagen: () => void
}

function Geplanter({ plan, onAnrufen, onAbsagen }: ZeileProps) {
  const { art, name, start, video, von_mir, von_name = '', notiz, jetzt } = plan
  const einfach = useEinfach()
  const wie = [
    `📅 ${planZeit(start)}`,
    video ? t('gc.videoanruf', 'Videoanruf') : t('wa.sprachanruf', 'Sprachanruf'),
    !von_mir && t('ap.von', 'von {name}', { name: von_name }),
  ]
  return (
    <View role="group" aria-label={`${name}, ${planZeit(start)}`} style={stil.zeile}>
      <Partnerbild {...plan} groesse={einfach ? 64 : 56} />
      <View style={stil.worte}>
        <Schrift numberOfLines={1}>{name}</Schrift>
        <Schrift art="neben" farbe={einfach ? 'milch' : 'nebel'}>
          {wie.filter(Boolean).join(' · ')}
        </Schrift>
        {notiz ? (
          <Schrift art="neben" numberOfLines={2} style={stil.notiz}>
            {notiz}
          </Schrift>
        ) : null}
        {jetzt ? (
          <Knopf
            klein
            icon={video ? 'videocam' : 'call'}
            titel={art === 'gruppe' ? t('ga.beitreten', 'Beitreten') : t('ap.jetzt', 'Jetzt anrufen')}
            onPress={onAnrufen}
            style={stil.knopf}
          />
        ) : null}
      </View>
      {von_mir ? (
        <Rundknopf icon="close" label={`${t('ap.absagen', 'Absagen')}: ${name}`} onPress={onAbsagen} />
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    // The face stays by the name, however much follows.
    alignItems: 'flex-start',
    gap: ABSTAND.m,
    paddingVertical: 10,
    paddingHorizontal: RAND,
  },
  worte: { flex: 1, gap: 2 },
  notiz: { fontStyle: 'italic' },
  knopf: { alignSelf: 'flex-start', marginTop: ABSTAND.s },
})
