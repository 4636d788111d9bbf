import type {
  NummerBestaetigt,
  NummerStand,
  TelefonCodeGesendet,
  TelefonStand,
  WhatsAppAuftrag,
} from '../../../src/auth/typen'
import { serverZeit } from '../../../src/shell/schreibweise/serverZeit'
import { Abweisung } from '../../Abweisung'
import { bremsen } from '../../bremsen'
import { wahr } from '../../lesen'
import type { Mitglied } from '../../mitglied'
import { t } from '../../texte'
import { koerper, modul, type Ruf } from '../../umgebung'
import { hatNummer } from '../codeAnMich'
import { codeEinloesen, codeSenden, codeUnterwegs } from '../codes'
import { langeWeg, mitNummer } from '../nummer/mitNummer'
import { nummerLesen, nummerMaskiert } from '../nummer/nummer'
import { nummerGeben, nummerNehmen, wechselMelden } from '../nummer/nummerGeben'
import { auftragErteilen, auftragFinden } from '../whatsapp/auftraege'
import { anbieten } from './angebot'
import { ausweisen } from './ausweisen'

const SMS_NACH_S = 20

/** The number of an account that is signed in. */
export const meinTelefon = modul()

meinTelefon.get('/me/telefon', (c) => c.json(stand(c)))

meinTelefon.post('/me/telefon', async (c) => {
  const ich = c.get('ich')
  const { nummer, kanal, nachweis } = await koerper<NeueNummer & { kanal: string }>(c)
  const ziel = neueNummer(ich, nummer)
  await wechselBeweisen(c, ziel, nachweis)
  const weg = kanal === 'sms' ? 'sms' : 'whatsapp'
  codeSenden(c, beweis(ich, ziel), ziel, { an: ziel, kanal: weg }, (code) =>
    t('code.nachricht', '{code} ist dein Code für VELUN. Gib ihn niemandem weiter.', { code }),
  )
  ich.nummer_neu = ziel
  return c.json<TelefonCodeGesendet>({
    ...stand(c),
    kanal: weg,
    nummer_maskiert: nummerMaskiert(ziel),
    ...(weg === 'whatsapp' && { sms_nach_s: SMS_NACH_S }),
  })
})

meinTelefon.delete('/me/telefon', async (c) => {
  const ich = c.get('ich')
  const { nachweis } = await koerper<Pick<NeueNummer, 'nachweis'>>(c)
  if (nurMitNummer(ich)) {
    throw new Abweisung(
      409,
      t(
        'abw.letzter_weg',
        'Mit dieser Nummer meldest du dich an. Hinterlege zuerst eine E-Mail-Adresse, sonst kämst du nicht mehr in dein Konto.',
      ),
    )
  }
  if (hatNummer(ich)) await ausweisen(c, 'nummer', nachweis)
  nummerNehmen(ich)
  delete ich.nummer_neu
  return c.json(stand(c))
})

meinTelefon.post('/me/telefon/bestaetigen', async (c) => {
  const ich = c.get('ich')
  const { code } = await koerper<{ code: string }>(c)
  const ziel = ich.nummer_neu ?? ''
  codeEinloesen(c, beweis(ich, ziel), code)
  return c.json(bestaetigt(c, ziel))
})

meinTelefon.post('/me/telefon/whatsapp-auftrag', async (c) => {
  const ich = c.get('ich')
  const { nummer, nachweis } = await koerper<NeueNummer>(c)
  const ziel = neueNummer(ich, nummer)
  await wechselBeweisen(c, ziel, nachweis)
  bremsen(c, 'whatsapp-auftrag', 20)
  ich.nummer_neu = ziel
  return c.json<WhatsAppAuftrag>(auftragErteilen(c.get('zustand'), ziel, ich.id))
})

meinTelefon.post('/me/telefon/whatsapp-auftrag/stand', async (c) => {
  const { auftrag } = await koerper<{ auftrag: string }>(c)
  const { id, nummer, nummer_neu } = c.get('ich')
  const gefunden = auftragFinden(c.get('zustand'), auftrag, id)
  if (!gefunden || ![nummer, nummer_neu].includes(gefunden.nummer))
    return c.json<NummerStand>({ stand: 'abgelaufen' })
  if (!gefunden.angekommen) return c.json<NummerStand>({ stand: 'offen' })
  return c.json<NummerStand>({ stand: 'bestaetigt', ...bestaetigt(c, gefunden.nummer) })
})

meinTelefon.post('/me/telefon-findbar', async (c) => {
  const ich = c.get('ich')
  ich.findbar = wahr((await koerper<{ an: boolean }>(c)).an)
  return c.json({ findbar: ich.findbar })
})

function stand(c: Ruf): TelefonStand {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const bestaetigt = ich.konto.telefon_bestaetigt
  const neu = ich.nummer_neu ?? ''
  const unterwegs = neu && codeUnterwegs(zustand, beweis(ich, neu)) ? nummerMaskiert(neu) : ''
  return {
    verfuegbar: true,
    bestaetigt,
    nummer_maskiert: bestaetigt ? nummerMaskiert(ich.nummer) : unterwegs,
    ...(bestaetigt && ich.nummer_seit && { bestaetigt_am: tagVon(ich.nummer_seit) }),
    wechsel_maskiert: bestaetigt ? unterwegs : '',
    aendern: bestaetigt,
    entfernen: bestaetigt && !nurMitNummer(ich),
    findbar: ich.findbar === true,
    wa_umgekehrt: zustand.anmeldung.whatsapp,
    ...(neu && { vorgemerkt: neu }),
  }
}

/** "01.03.2026" */
const tagVon = (ms: number): string => serverZeit(ms).slice(0, 10).split('-').reverse().join('.')

/** Nothing else leads into the account: the number can't be removed. */
const nurMitNummer = ({ konto }: Mitglied): boolean => !konto.email

/** For this account alone: the code of somebody who signs in proves nothing here. */
export const beweis = ({ id }: Pick<Mitglied, 'id'>, nummer: string) => `telefon:${id}:${nummer}`

interface NeueNummer {
  nummer: string
  nachweis: string
}

/** The first number needs no proof but its own code; nor does one that has been let through and is sent it anew. */
async function wechselBeweisen(c: Ruf, ziel: string, nachweis: unknown): Promise<void> {
  const ich = c.get('ich')
  if (hatNummer(ich) && ich.nummer_neu !== ziel) await ausweisen(c, 'nummer', nachweis)
}

function neueNummer(ich: Mitglied, nummer: unknown): string {
  const ziel = nummerLesen(nummer, ich.konto.country)
  if (ich.konto.telefon_bestaetigt && ich.nummer === ziel) {
    throw new Abweisung(400, t('abw.nummer_schon', 'Diese Nummer hast du schon bestätigt.'))
  }
  return ziel
}

/** The member has proved the number. One that another account holds stays there until they say whose that is. */
function bestaetigt(c: Ruf, nummer: string): NummerBestaetigt {
  const ich = c.get('ich')
  const anderes = mitNummer(c.get('zustand'), nummer)
  if (anderes && anderes.id !== ich.id) {
    return { zusammenfuehren: anbieten(c, anderes, { nummer, code: langeWeg(anderes) }) }
  }
  wechselMelden(c.get('zustand'), ich, nummer)
  nummerGeben(ich, nummer)
  return {}
}
