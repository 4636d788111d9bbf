import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Sparte } from '@/partner/typen'
import { EINFACH_TIPP, useEinfach } from '@/shell/einfach/einfach'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import { ALLE, type Filter } from './anfrage'
import { NEUTRAL } from './farben'

interface Props {
  sparten: readonly Sparte[]
  filter: Filter
  setzen: (filter: Filter) => void
}

/** Which businesses the map shows: of some sectors, and of one of them a single category. */
export function Partnerfilter({ sparten, filter, setzen }: Props) {
  const einzige = filter.sparten.length === 1 && sparten.find(({ id }) => id === filter.sparten[0])
  const umschalten = (id: string) => {
    const andere = filter.sparten.filter((eine) => eine !== id)
    setzen({ sparten: andere.length < filter.sparten.length ? andere : [...andere, id], kategorie: '' })
  }
  return (
    <View role="group" aria-label={t('pk.filter', 'Nach Sparte filtern')} style={stil.reihen}>
      <Reihe>
        <Spartenchip
          text={t('pk.alle', 'Alle')}
          farbe={NEUTRAL}
          an={!filter.sparten.length}
          onPress={() => setzen(ALLE)}
        />
        {sparten.map(({ id, emoji, farbe }) => (
          <Spartenchip
            key={id}
            text={`${emoji} ${t(`partner.hs.${id}`, id)}`}
            farbe={farbe}
            an={filter.sparten.includes(id)}
            onPress={() => umschalten(id)}
          />
        ))}
      </Reihe>
      {einzige && einzige.kategorien.length > 1 ? (
        <Reihe>
          {['', ...einzige.kategorien].map((kategorie) => (
            <Spartenchip
              key={kategorie}
              text={
                kategorie
                  ? t(`partner.kat.${kategorie}`, kategorie)
                  : t('pk.alle_kat', 'Alle in dieser Sparte')
              }
              farbe={einzige.farbe}
              an={filter.kategorie === kategorie}
              onPress={() => setzen({ ...filter, kategorie })}
            />
          ))}
        </Reihe>
      ) : null}
    </View>
  )
}

const Reihe = ({ children }: { children: ReactNode }) => (
  <Rollreihe contentContainerStyle={stil.reihe}>{children}</Rollreihe>
)

interface ChipProps {
  text: string
  farbe: string
  an: boolean
  onPress: () => void
}

function Spartenchip({ text, farbe, an, onPress }: ChipProps) {
  const einfach = useEinfach()
  const farben = { borderColor: an ? '#ffffff' : farbe, backgroundColor: an ? farbe : 'transparent' }
  return (
    <Wahl an={an} onPress={onPress} style={[stil.chip, einfach && stil.einfach, farben]}>
      <Schrift art="neben" staerke={600} farbe={an ? '#ffffff' : 'milch'}>
        {text}
      </Schrift>
    </Wahl>
  )
}

const stil = StyleSheet.create({
  reihen: { gap: ABSTAND.s, paddingBottom: ABSTAND.s },
  reihe: { gap: ABSTAND.s, paddingHorizontal: RAND },
  chip: { paddingVertical: 7, paddingHorizontal: 12, borderWidth: 2, borderRadius: R.pille },
  einfach: { minHeight: EINFACH_TIPP, justifyContent: 'center' },
})
