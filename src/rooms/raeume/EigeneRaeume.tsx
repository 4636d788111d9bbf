import { StyleSheet, View } from 'react-native'
import { eigenerRaum } from '@/shell/eigenerRaum'
import { Icon } from '@/shell/kit/Icon'
import { Listenzeile } from '@/shell/kit/Listenzeile'
import { Schrift } from '@/shell/kit/Schrift'
import { TestSchild } from '@/shell/kit/TestSchild'
import { Zwischentitel } from '@/shell/kit/Zwischentitel'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Kundenraeume, Rundenzeile } from '../typen'

/** The rooms that the member or others have opened. */
export function EigeneRaeume({ meine = [], offen = [] }: Pick<Kundenraeume, 'meine' | 'offen'>) {
  const { vorschau } = useFunktionen()
  return (
    <>
      <Zwischentitel text={t('ui.eigene_raeume', 'Eigene Räume')} />
      <TestSchild an={vorschau('kunden_raeume')} />
      {meine.length === 0 && (
        <Schrift art="neben" farbe="nebel" style={stil.leer}>
          {t(
            'ui.eigene_leer',
            'Noch keine. Eröffne eine Runde — z. B. «Motorradtour Napf» — und lade Leute ein.',
          )}
        </Schrift>
      )}
      {meine.map((raum) => (
        <KRaumZeile key={raum.id} raum={raum} />
      ))}
      {offen.length > 0 && <Zwischentitel text={t('ui.offene_runden', 'Offene Runden in deinen Themen')} />}
      {offen.map((raum) => (
        <KRaumZeile key={raum.id} raum={raum} />
      ))}
    </>
  )
}

function KRaumZeile({
  raum: { id, name, thema, art, mitglieder: n, rolle, archiviert },
}: {
  raum: Rundenzeile
}) {
  const gehen = useGehen()
  return (
    <Listenzeile
      bild={(groesse) => (
        <View style={[stil.bild, { width: groesse, height: groesse, backgroundColor: F.pflaumeHell }]}>
          <Icon name={art === 'privat' ? 'key' : 'globe'} size={groesse * 0.42} color={F.korallText} />
        </View>
      )}
      name={name}
      vorschau={[
        t(`raum.${thema}`, thema),
        art === 'privat' ? t('ui.privat', 'privat') : t('ui.offen', 'offen'),
        t('ui.n_mitglieder', '{n} dabei', { n }),
        rolle === 'gastgeber' && t('ui.du_gastgeber', 'du bist Gastgeber'),
      ]
        .filter(Boolean)
        .join(' · ')}
      blass={archiviert}
      onPress={() => gehen({ pathname: '/raum/[id]', params: { id: eigenerRaum(id) } })}
    />
  )
}

const stil = StyleSheet.create({
  bild: { alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  leer: { paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
})
