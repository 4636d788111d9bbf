import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useKatalog } from '@/profile/profil/useKatalog'
import type { ProfilDaten } from '@/profile/typen'
import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { Zeile } from '@/shell/kit/einstellung/Zeile'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { name } from '@/shell/optionsname'
import { t } from '@/shell/texte'
import { GeschuetzterBereich } from './GeschuetzterBereich'
import { KRITERIEN } from './kriterien'
import { Wunschblatt } from './Wunschblatt'
import { alterText, alterVon, type Praeferenzen, type Wunsch, wertText, wunschwert } from './wunsch'

/** What matters to the member in a partner, and what they tell in the protected area. */
export function Partner() {
  const katalog = useKatalog()
  const profil = useDaten<ProfilDaten>('/me/profil')
  const { stand, aendern, fehler } = useAendern(profil)
  // A closing sheet still shows what it was opened with.
  const [blatt, setBlatt] = useState({ kriterium: 'alter', offen: false })
  const oeffnen = (kriterium: string) => setBlatt({ kriterium, offen: true })

  const wuenschen = (neu: (praeferenzen: Praeferenzen) => Wunsch) =>
    aendern(
      async (bisher) => ({
        ...bisher,
        praeferenzen: await api('/me/praeferenzen', 'PUT', [neu(bisher.praeferenzen ?? {})]),
      }),
      (bisher) => {
        const { key, ...wunsch } = neu(bisher.praeferenzen ?? {})
        return { ...bisher, praeferenzen: { ...bisher.praeferenzen, [key]: wunsch } }
      },
    )

  const auswahl = katalog.daten
  const { praeferenzen = {} } = stand ?? {}
  const alter = alterVon(praeferenzen)
  const zeilen = (auswahl?.praeferenzen ?? []).flatMap(
    (key) => KRITERIEN.find((eines) => eines.key === key) ?? [],
  )
  return (
    <Seite
      titel={t('app.was_wichtig', 'Was dir wichtig ist')}
      zurueck="/(tabs)/profil"
      fehler={fehler}
      daten={{
        daten: stand && auswahl,
        fehler: profil.fehler || katalog.fehler,
        neuLaden: () => Promise.all([profil.neuLaden(), katalog.neuLaden()]),
      }}
      umrisse="karten"
    >
      {(liste) => (
        <>
          <Schrift art="neben" farbe="nebel">
            {t('app.was_wichtig_t', 'Muss schliesst aus · Bevorzugt erhöht den Score · Egal zählt nicht')}
          </Schrift>
          <Karte style={stil.karte}>
            <Zeile
              label={t('k.alter', 'Alter')}
              hinweis={name(alter.weight)}
              wert={alterText(alter.value)}
              onPress={() => oeffnen('alter')}
            />
            {zeilen.map((kriterium, i) => (
              <Zeile
                key={kriterium.key}
                label={name(kriterium.key)}
                hinweis={praeferenzen[kriterium.key] && name(praeferenzen[kriterium.key]?.weight ?? '')}
                wert={wertText(kriterium, wunschwert(kriterium.key, praeferenzen), liste)}
                onPress={() => oeffnen(kriterium.key)}
                letzte={i === zeilen.length - 1}
              />
            ))}
          </Karte>
          <GeschuetzterBereich katalog={liste} />
          <View>
            <Wunschblatt
              {...blatt}
              katalog={liste}
              praeferenzen={praeferenzen}
              onWunsch={wuenschen}
              onZu={() => setBlatt(({ kriterium }) => ({ kriterium, offen: false }))}
            />
          </View>
        </>
      )}
    </Seite>
  )
}

const stil = StyleSheet.create({ karte: { gap: 0, paddingVertical: 4 } })
