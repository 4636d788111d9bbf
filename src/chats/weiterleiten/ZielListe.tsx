import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Liste } from '@/platform/liste/Liste'
import { EINFACH_TIPP, useEinfach } from '@/shell/einfach/einfach'
import { Auswahlkreis } from '@/shell/kit/feld/Auswahlkreis'
import { Suchfeld } from '@/shell/kit/feld/Suchfeld'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Weiterleitungsziel } from './typen'
import { gefundene, zielName } from './ziele'
import { zielSchluessel } from './zielSchluessel'

interface Props {
  ziele: readonly Weiterleitungsziel[]
  /** The keys of those chosen. */
  wahl: readonly string[]
  max: number
  onUmschalten: (ziel: Weiterleitungsziel) => void
  /** There is nothing to choose from. */
  leer: boolean
  hoehe?: number
}

/** Chats and groups to choose some of. */
export function ZielListe({ ziele, wahl, max, onUmschalten, leer, hoehe = 360 }: Props) {
  const [suche, setSuche] = useState('')
  const gefunden = gefundene(ziele, suche)
  const height = useEinfach() ? EINFACH_TIPP : 52
  return (
    <View style={stil.liste}>
      <Suchfeld
        wert={suche}
        onChange={setSuche}
        hinweis={t('gc.weiter_suchen', 'Chat oder Gruppe suchen …')}
        // It stands on a sheet or on the page.
        style={{ backgroundColor: F.pflaumeHell }}
      />
      {leer ? <Schrift farbe="nebel">{t('pe.leer_filter', 'Hier ist noch nichts.')}</Schrift> : null}
      {ziele.length && !gefunden.length ? (
        <Schrift farbe="nebel" aria-live="polite">
          {t('gc.nichts_gefunden', 'Nichts gefunden.')}
        </Schrift>
      ) : null}
      {/* The list needs a height of its own; it keeps the one of all while a search shortens it. */}
      <View style={[stil.zeilen, { height: Math.min(hoehe, ziele.length * height) }]}>
        <Liste
          data={gefunden}
          wahl={suche}
          extraData={wahl}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          keyExtractor={zielSchluessel}
          renderItem={({ item }) => {
            const an = wahl.includes(zielSchluessel(item))
            return (
              <Zeile
                ziel={item}
                height={height}
                an={an}
                voll={!an && wahl.length >= max}
                onPress={() => onUmschalten(item)}
              />
            )
          }}
        />
      </View>
    </View>
  )
}

interface ZeileProps {
  ziel: Weiterleitungsziel
  height: number
  an: boolean
  /** No more can be chosen; a tap says why. */
  voll: boolean
  onPress: () => void
}

function Zeile({ ziel, height, an, voll, onPress }: ZeileProps) {
  const gruppe = ziel.art === 'gruppe'
  const [anfang = '?'] = ziel.name ?? ''
  // In large type the name needs the room.
  const einfach = useEinfach()
  return (
    <Wahl an={an} aria-disabled={voll} onPress={onPress} style={[stil.zeile, { height }, voll && stil.voll]}>
      <Auswahlkreis an={an} />
      <View aria-hidden style={[stil.schild, { backgroundColor: F.pflaumeHell }]}>
        <Schrift staerke={700}>{gruppe ? '👥' : anfang.toUpperCase()}</Schrift>
      </View>
      <Schrift numberOfLines={1} style={stil.name}>
        {zielName(ziel)}
      </Schrift>
      {gruppe && ziel.name && !einfach ? (
        <Schrift art="klein" farbe="nebel">
          {t('gc.weiter_gruppe', 'Gruppe')}
        </Schrift>
      ) : null}
    </Wahl>
  )
}

const stil = StyleSheet.create({
  liste: { flexShrink: 1, gap: ABSTAND.s },
  zeilen: { flexShrink: 1 },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  voll: { opacity: 0.5 },
  schild: { width: 36, height: 36, borderRadius: R.pille, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1 },
})
