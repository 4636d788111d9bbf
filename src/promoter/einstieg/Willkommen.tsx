import { useEffect } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import { api } from '@/shell/daten/api'
import { EINFACH_TIPP } from '@/shell/einfach/einfach'
import { Farbverlauf } from '@/shell/kit/bild/Farbverlauf'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Nacheinander } from '@/shell/kit/blatt/Nacheinander'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { EinstiegStand, Nutzung } from '../typen'

interface Props {
  stand: EinstiegStand
  onWahl: (wahl: Nutzung | 'spaeter') => void
  laeuft: boolean
  fehler: string
}

/** Greets a new member, and asks what they want the app for. */
export function Willkommen({ stand: { einlader, wahlen = ['gratis'] }, onWahl, laeuft, fehler }: Props) {
  useEffect(() => {
    api('/me/einstieg/gesehen', 'POST', {}).catch(() => undefined)
  }, [])
  const spaeter = () => onWahl('spaeter')
  return (
    <Nacheinander>
      <Dialog
        frage
        fest
        titel={t('es.willkommen', 'Willkommen bei VELUN!')}
        onZu={spaeter}
        oben={<Image source={require('../../../assets/icon-klein.png')} style={stil.icon} alt="" />}
        fuss={<Textknopf mittig titel={t('es.spaeter', 'Später entscheiden')} onPress={spaeter} />}
      >
        {einlader ? (
          <Schrift>{t('es.verbunden', 'Du bist mit {name} verbunden.', { name: einlader })}</Schrift>
        ) : null}
        <Schrift>{t('es.frage', 'Wie möchtest du VELUN nutzen?')}</Schrift>
        {wahlen.map((wahl) => {
          const { titel, unter } = nutzung(wahl)
          const vorn = wahl === 'beides'
          return (
            <Pressable
              key={wahl}
              role="button"
              aria-label={titel}
              disabled={laeuft}
              onPress={() => onWahl(wahl)}
              style={({ pressed }) => [
                stil.wahl,
                { borderColor: F.linie, backgroundColor: pressed ? F.nacht : F.pflaumeHell },
              ]}
            >
              {vorn ? <Farbverlauf eckig rand={1} /> : null}
              <Schrift staerke={700} farbe={vorn ? '#fff' : undefined}>
                {titel}
              </Schrift>
              <Schrift art="neben" farbe={vorn ? '#fff' : 'nebel'}>
                {unter}
              </Schrift>
            </Pressable>
          )
        })}
        {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      </Dialog>
    </Nacheinander>
  )
}

const nutzung = (wahl: Nutzung) =>
  ({
    gratis: {
      titel: t('es.w_gratis', 'Gratis-Chat'),
      unter: t('es.w_gratis_u', 'Chatten und telefonieren — kostenlos'),
    },
    beides: {
      titel: t('es.w_beides', 'Kunde & Promoter'),
      unter: t('es.w_beides_u', 'Alles von VELUN + mitverdienen mit deinem Link'),
    },
    kunde: {
      titel: t('es.w_kunde', 'Nur Kunde'),
      unter: t('es.w_kunde_u', 'Alles von VELUN — neue Menschen, Räume, Erlebnisse'),
    },
    promoter: {
      titel: t('es.w_promoter', 'Gratis-Chat & Promoter'),
      unter: t('es.w_promoter_u', 'Gratis chatten und VELUN weiterempfehlen — Antrag kostenlos'),
    },
  })[wahl]

const stil = StyleSheet.create({
  icon: { width: 56, height: 56, borderRadius: 14 },
  wahl: {
    minHeight: EINFACH_TIPP,
    justifyContent: 'center',
    gap: 2,
    paddingVertical: ABSTAND.m,
    paddingHorizontal: ABSTAND.l,
    borderWidth: 1,
    borderRadius: R.mittel,
    overflow: 'hidden',
  },
})
