import { useRouter } from 'expo-router'
import { EsFilmKopf } from '@/promoter/einstieg/EsFilmKopf'
import { useEinstieg } from '@/promoter/einstieg/useEinstieg'
import { esZielNach, NACH_CODE } from '@/promoter/einstieg/ziele'
import { Knopf } from '@/shell/kit/Knopf'
import { Seite } from '@/shell/kit/seite/Seite'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import { FreundeFinden } from './FreundeFinden'
import { FreundeFindenImEinstieg } from './FreundeFindenImEinstieg'

/** Finding friends, as a screen of its own or as a step of a new member's way in. */
export function FreundeFindenSchritt() {
  const { einstieg } = useParameter<{ einstieg?: string }>()
  const router = useRouter()
  if (einstieg === '1') return <ImEinstieg />
  return (
    <Seite titel={t('kf.kopf', 'Freunde finden')} zurueck={NACH_CODE}>
      <FreundeFinden />
      <Knopf leise titel={t('kf.fertig', 'Fertig')} onPress={() => zurueckOder(router, NACH_CODE)} />
    </Seite>
  )
}

function ImEinstieg() {
  const router = useRouter()
  const { stand, melden, laeuft } = useEinstieg()

  async function weiter(getan: boolean) {
    const neu = await melden('kontakte', getan ? 'erledigt' : 'spaeter')
    if (neu) router.replace(esZielNach(neu))
    else zurueckOder(router, NACH_CODE)
  }

  return (
    <Seite>
      <EsFilmKopf
        st={stand}
        titel={t('es.s_kontakte', 'Wer ist schon da?')}
        unter={t('es.u_kontakte', 'Deine Kontakte bleiben auf deinem Gerät.')}
      />
      <FreundeFindenImEinstieg onWeiter={weiter} laeuft={laeuft} />
    </Seite>
  )
}
