import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Rund } from '@/shell/kit/bild/Rund'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { Vorschlagskarte } from '../typen'
import { raumZiel } from './karten'

interface Props {
  karte: Vorschlagskarte
  /** The member has answered, and Pimo has taken note. */
  gedankt: boolean
  onNieRaum: (raum: string) => void
  onSpaeter: () => void
  onWeg: () => void
  onHeute: () => void
  onWieder: (wieder: boolean) => void
}

export function PimoKarte({ karte, gedankt, ...taten }: Props) {
  return (
    <View style={[stil.karte, { backgroundColor: F.pflaume }]}>
      <Rund name="PIMO" groesse={28} />
      <View style={stil.inhalt}>
        <Schrift art="neben">{gedankt ? t('ml.danke', 'Danke — PIMO merkt sich das.') : karte.text}</Schrift>
        {gedankt ? null : <Taten karte={karte} {...taten} />}
      </View>
    </View>
  )
}

function Taten({ karte, onNieRaum, onSpaeter, onWeg, onHeute, onWieder }: Omit<Props, 'gedankt'>) {
  const gehen = useGehen()
  const nichtJetzt = <Knopf klein leise titel={t('ml.weg', 'Nicht jetzt')} onPress={onWeg} />
  switch (karte.art) {
    case 'bio':
      return (
        <>
          {karte.raeume?.map((raum) => (
            <View key={raum.raum} style={stil.raum}>
              <Textknopf
                titel={`${raum.text} · ${raum.neu ? (karte.neuer_raum ?? '') : raum.n}`}
                onPress={() => gehen(raumZiel(karte, raum))}
                style={stil.breit}
              />
              <Knopf klein leise titel={karte.nie ?? ''} onPress={() => onNieRaum(raum.raum)} />
            </View>
          ))}
          <Reihe>
            <Knopf klein titel={karte.los ?? ''} onPress={() => gehen(raumZiel(karte, karte.raeume?.[0]))} />
            <Knopf klein leise titel={karte.spaeter ?? ''} onPress={onSpaeter} />
          </Reihe>
        </>
      )
    case 'heute':
      return (
        <Reihe>
          <Knopf klein titel={karte.ja ?? t('heute.pimo_ja', 'Ja, zeig mir das')} onPress={onHeute} />
          {nichtJetzt}
        </Reihe>
      )
    case 'nachher':
      return (
        <Reihe>
          <Knopf klein titel={t('ml.wieder_ja', 'Ja, gern wieder')} onPress={() => onWieder(true)} />
          <Knopf klein leise titel={t('ml.wieder_nein', 'Eher nicht')} onPress={() => onWieder(false)} />
        </Reihe>
      )
    default:
      return (
        <Reihe>
          <Knopf
            klein
            titel={t('ml.ansehen', 'Ansehen')}
            onPress={() => gehen({ pathname: '/erlebnis/[id]', params: { id: karte.ziel_id } })}
          />
          {nichtJetzt}
        </Reihe>
      )
  }
}

const Reihe = ({ children }: { children: ReactNode }) => <View style={stil.reihe}>{children}</View>

const stil = StyleSheet.create({
  karte: { flexDirection: 'row', gap: ABSTAND.s, padding: ABSTAND.s, borderRadius: R.mittel },
  inhalt: { flex: 1, gap: ABSTAND.s },
  raum: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  breit: { flex: 1 },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
})
