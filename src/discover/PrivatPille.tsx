import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import type { Vorschlag } from './typen'

/** Tells two people that they share something private, and what only when asked. */
export function PrivatPille({ privat }: { privat?: Vorschlag['privat'] }) {
  const [offen, setOffen] = useState(false)
  if (!privat) return null
  const arten = (privat.arten ?? []).map((art) => t(`rm.art_${art}`, art)).join(' · ')
  const mehr = ` · ${arten && `${arten} — `}${t('rm.nur_ihr', 'Nur ihr beide seht das.')}`
  return (
    <Tippflaeche role="button" aria-expanded={offen} onPress={() => setOffen(!offen)} style={stil.pille}>
      <Schrift art="klein" staerke={700} farbe="#fff">
        {t('rm.schloss', '🔒 Ihr teilt etwas Privates')}
        {offen && mehr}
      </Schrift>
    </Tippflaeche>
  )
}

const stil = StyleSheet.create({
  pille: {
    alignSelf: 'flex-start',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: R.pille,
    backgroundColor: '#5b2a8c',
  },
})
