import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { Auswahl } from '../felder/Auswahl'
import { ABSICHTEN, type Absicht } from './typen'

interface Props {
  wert: Absicht | undefined
  setzen: (wert: Absicht) => void
}

/** What for? The chosen answer says what it means. */
export function Absichtswahl({ wert, setzen }: Props) {
  const titel = Object.fromEntries(ABSICHTEN.map((eine) => [eine, texte()[eine].titel]))
  return (
    <>
      <Auswahl
        titel={t('reg.absicht', 'Weshalb bist du hier?')}
        texte={titel as Partial<Record<Absicht, string>>}
        wert={wert}
        setzen={setzen}
      />
      {wert ? (
        <Schrift art="neben" farbe="nebel">
          {texte()[wert].text}
        </Schrift>
      ) : null}
    </>
  )
}

const texte = (): Record<Absicht, { titel: string; text: string }> => ({
  kunde: {
    titel: t('reg.a_kunde', 'Ich will Menschen treffen'),
    text: t(
      'reg.a_kunde_t',
      'Freundschaft, Reisen, Konzerte, Sport, Liebe — du wählst nachher, wofür du offen bist.',
    ),
  },
  beides: {
    titel: t('reg.a_beides', 'Beides — und mitverdienen'),
    text: t(
      'reg.a_beides_t',
      'Du bist dabei wie alle und wirbst nebenbei. 15 % vom Netto jeder Zahlung, solange sie bleiben.',
    ),
  },
  promoter: {
    titel: t('reg.a_promoter', 'Nur Promoter'),
    text: `${t('reg.a_promoter_t', 'Du empfiehlst VELUN, suchst aber selbst niemanden. Nur Foto und Selfie zur Verifizierung — kein Profil, kein Wischen')}.`,
  },
})
