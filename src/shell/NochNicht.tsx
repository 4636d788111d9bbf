import { router, usePathname } from 'expo-router'
import { Knopf } from './kit/Knopf'
import { Leer } from './kit/seite/Leer'
import { Seite } from './kit/seite/Seite'
import { zurueckOder } from './kit/seite/zurueckOder'
import { useKonto } from './konto/KontoProvider'
import { t } from './texte'

/** Stands in for every screen that is still to be built. */
export function NochNicht() {
  const { me } = useKonto()
  const weg = usePathname()
  // A promoter's first screen: nothing lies behind it, and no tabs lead on.
  const istStart = me?.nur_promoter && weg === '/promoter'
  return (
    <Seite>
      <Leer
        icon="construct-outline"
        titel={t('app.noch_nicht', 'Kommt noch')}
        text={t('app.noch_nicht_t', 'Diesen Teil von VELUN bauen wir gerade.')}
      >
        {istStart ? (
          <Knopf leise titel={t('konto.titel', 'Mein Konto')} onPress={() => router.push('/konto')} />
        ) : (
          <Knopf leise titel={t('g.zurueck', 'Zurück')} onPress={() => zurueckOder(router, '/')} />
        )}
      </Leer>
    </Seite>
  )
}
