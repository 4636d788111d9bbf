import { useTun } from '@/shell/daten/useTun'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { t } from '@/shell/texte'
import { mediumMelden } from '../medium/mediumMelden'
import { mediumSpeichern } from '../medium/mediumSpeichern'
import type { Medium } from '../typen'

interface Props {
  md: Medium
  /** Shows a text: what went wrong, or that it is done. */
  onMeldung: (text: string) => void
}

/** What a member can do with a picture that they see large. */
export function MediumKnoepfe({ md, onMeldung }: Props) {
  const { tu } = useTun()
  const melden = () =>
    mediumMelden(md).then(
      (dank) => dank && onMeldung(dank),
      (fehler: Error) => onMeldung(fehler.message),
    )
  return (
    <>
      {md.speichern ? (
        <Rundknopf
          aufBild
          icon="download-outline"
          label={t('cm.speichern', 'Speichern')}
          groesse={44}
          onPress={() => tu(() => mediumSpeichern(md, onMeldung, onMeldung))}
        />
      ) : null}
      {md.von_mir ? null : (
        <Rundknopf
          aufBild
          icon="flag-outline"
          label={t('ent.melden', 'Melden')}
          groesse={44}
          onPress={() => tu(melden)}
        />
      )}
    </>
  )
}
