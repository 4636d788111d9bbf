import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { alsLink, tippgeberMerken, tippgeberVergessen } from '../tippgeber'
import type { EinladerTreffer, Tippgeber } from '../typen'
import { ueberstimmen } from '../ueberstimmt'
import { EinladerSuche } from './EinladerSuche'
import { useLinkEinlader } from './useLinkEinlader'

interface Props {
  /** An inviter was chosen, or the person said that nobody invited them. */
  onFertig: (gewaehlt: boolean, einlader?: EinladerTreffer) => void
  /** Whether the question still waits for an answer. */
  onOffen?: (offen: boolean) => void
  /** Looks for people of this country. */
  land?: string
  /** A signed-in member names the inviter later: what this device remembers stays as it is. */
  angemeldet?: boolean
}

/** Who invited the person? A link's inviter only needs a nod, anybody else is searched for. */
export function EinladerFrage({ onFertig, onOffen, land, angemeldet = false }: Props) {
  const link = useLinkEinlader(!angemeldet)
  const [abgelehnt, setAbgelehnt] = useState(false)
  const [gewaehlt, setGewaehlt] = useState<EinladerTreffer>()
  const [niemand, setNiemand] = useState(false)

  const bereit = link !== undefined && !niemand
  const perLink = link && !abgelehnt
  const offen = bereit && !perLink && !gewaehlt

  useEffect(() => ueberstimmen(null), [])

  const melden = useEffectEvent((wert: boolean) => onOffen?.(wert))
  useEffect(() => {
    melden(offen)
  }, [offen])

  function waehlen(treffer: EinladerTreffer) {
    if (!angemeldet) tippgeberMerken(alsLink({ ...treffer, k: 'suche' }))
    if (link) ueberstimmen(link.code)
    setGewaehlt(treffer)
    onFertig(true, treffer)
  }

  function aendern() {
    if (link) linkGilt(link)
    else if (!angemeldet) tippgeberVergessen()
    setGewaehlt(undefined)
  }

  function doch(einlader: Tippgeber) {
    linkGilt(einlader)
    setAbgelehnt(false)
  }

  function keiner() {
    if (!angemeldet) tippgeberVergessen()
    if (link) ueberstimmen(link.code)
    setNiemand(true)
    onFertig(false)
  }

  if (!bereit) return null
  if (perLink) {
    return (
      <View style={[stil.karte, stil.link, { backgroundColor: F.pflaume, borderColor: F.linie }]}>
        <View style={stil.zeile}>
          <Schrift style={stil.text}>
            {t('ef.link_stimmt', 'Eingeladen von {name} — stimmt das?', { name: link.name })}
          </Schrift>
          <View style={[stil.marke, { backgroundColor: F.korall }]}>
            <Icon name="checkmark" size={14} color="#fff" />
            <Schrift art="neben" staerke={700} farbe="#fff">
              {t('g.ja', 'Ja')}
            </Schrift>
          </View>
        </View>
        <Textknopf titel={t('ef.nein_anderer', 'Nein, jemand anderes')} onPress={() => setAbgelehnt(true)} />
      </View>
    )
  }
  if (gewaehlt) {
    return (
      <View style={[stil.karte, stil.zeile, { backgroundColor: F.pflaume, borderColor: F.linie }]}>
        <Icon name="checkmark-circle" size={20} color={F.minzeText} />
        <Schrift style={stil.text}>
          {t('ef.gewaehlt', 'Eingeladen von {name}', { name: gewaehlt.vorname })}
        </Schrift>
        <Textknopf titel={t('ef.aendern', 'ändern')} onPress={aendern} />
      </View>
    )
  }
  return (
    <EinladerSuche land={land} gefragt={angemeldet} waehlen={waehlen}>
      {link ? (
        <Textknopf titel={t('ef.doch', 'Doch {name}', { name: link.name })} onPress={() => doch(link)} />
      ) : null}
      <Textknopf titel={t('ef.niemand', 'Niemand / weiss nicht')} onPress={keiner} />
    </EinladerSuche>
  )
}

/** What the link said holds again, as it was. */
function linkGilt(einlader: Tippgeber) {
  tippgeberMerken(alsLink(einlader))
  ueberstimmen(null)
}

const stil = StyleSheet.create({
  karte: { paddingVertical: 4, paddingHorizontal: 14, borderRadius: R.mittel, borderWidth: 1 },
  link: { paddingTop: 14 },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1 },
  marke: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: R.pille,
  },
})
