import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, type IconName } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Kreativ } from '../kreativ/typen'
import type { Werkzeug } from './entwurf'
import { Streifen } from './Streifen'

interface Props {
  k: Kreativ
  /** The camera blurs nothing, and of a film only the first picture would be. */
  ohneWeich: boolean
  gewaehlt?: Werkzeug
  onWahl: (werkzeug?: Werkzeug) => void
  /** Stays in place behind the tools, which scroll. */
  children?: ReactNode
}

/** The editor's tools; a second tap on one puts it away. */
export const Werkzeuge = ({ k, ohneWeich, gewaehlt, onWahl, children }: Props) => (
  <View style={stil.reihe}>
    <Streifen>
      {werkzeuge(k).map(([werkzeug, icon, name]) => {
        if (ohneWeich && werkzeug === 'weich') return null
        const an = werkzeug === gewaehlt
        const farbe = an ? F.korall : '#ffffff'
        return (
          <Tippflaeche
            key={werkzeug}
            role="button"
            aria-pressed={an}
            onPress={() => onWahl(an ? undefined : werkzeug)}
            style={stil.werkzeug}
          >
            <Icon name={icon} size={22} color={farbe} />
            <Schrift art="leiste" farbe={farbe as '#ffffff'}>
              {name}
            </Schrift>
          </Tippflaeche>
        )
      })}
    </Streifen>
    {children}
  </View>
)

function werkzeuge({ an, wahl }: Kreativ): [Werkzeug, IconName, string][] {
  const immer: [Werkzeug, IconName, string][] = [
    ['filter', 'color-filter-outline', t('ew.w_filter', 'Filter')],
    ['weich', 'water-outline', t('cm.w_weich', 'Weich')],
    ['zeichnen', 'brush-outline', t('ew.w_zeichnen', 'Zeichnen')],
    ['text', 'text-outline', t('ew.w_text', 'Text')],
    ['sticker', 'happy-outline', t('ew.w_sticker', 'Sticker')],
  ]
  if (an && wahl.rahmen.length) immer.push(['rahmen', 'scan-outline', t('sk.w_rahmen', 'Rahmen')])
  if (an && wahl.verlauf.length) immer.push(['verlauf', 'contrast-outline', t('sk.w_verlauf', 'Verlauf')])
  return immer
}

export const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', alignItems: 'center' },
  werkzeug: { alignItems: 'center', gap: 2, minWidth: 58, paddingVertical: 6 },
})
