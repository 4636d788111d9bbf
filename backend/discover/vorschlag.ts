import type { Vorschlag } from '../../src/discover/typen'
import { TAG } from '../bremsen'
import { finden } from '../finden'
import { gemeinsameZahl } from '../friends/gemeinsames'
import type { Lager } from '../lager/lager'
import { distanz } from '../map/ort'
import { alterVon } from '../mitglieder/alter'
import { heuteGeantwortet } from '../pimo/taeglich/tagesfrage'
import { freigegebeneFotos } from '../profile/hauptfoto'
import { meinProfil } from '../profile/meinProfil'
import { wohnort } from '../profile/ort/wohnort'
import { sternzeichen } from '../profile/sternzeichen'
import { beigetreten } from '../profile/zustimmen'
import { lustVon } from '../rooms/absicht/lust'
import { gezeigteRaeume } from '../rooms/wahl'
import { jetzt } from '../uhr'
import type { Zustand } from '../zustand'
import { imProfil } from './geschuetzt/anvertraut'
import type { Kandidat } from './kandidaten'
import { beideDaten, mensch } from './passung/mensch'
import { komponenten, passung } from './passung/passung'
import { privatGeteilt } from './raum/privates'
import { raumantworten } from './raum/raumantworten'

/** So long somebody counts as new. */
const NEU_MS = 14 * TAG

/** A person as the deck shows them to the member, or that of a room. */
export function vorschlag(lager: Lager, ich: string, { id, km, score }: Kandidat, raum?: string): Vorschlag {
  const { zustand } = lager
  const { konto, geburtsdatum, zuletzt } = finden(zustand.mitglieder, id)
  const profil = meinProfil(zustand, id)
  const { angaben } = profil
  const arten = privatGeteilt(lager, ich, id)
  const lust = lustVon(zustand, id)
  const [ichSelbst, wer] = [mensch(zustand, ich), mensch(zustand, id)]
  const daten = beideDaten(ichSelbst, wer)
  return {
    user_id: id,
    name: konto.display_name,
    alter: alterVon(geburtsdatum),
    fotos: freigegebeneFotos(zustand, id),
    score,
    komponenten: komponenten(ichSelbst, wer, km),
    verifiziert: konto.selfie_verifiziert,
    handy_bestaetigt: konto.telefon_bestaetigt,
    region: wohnort(zustand, id) ?? '',
    distanz_km: km,
    reise: wer.wo?.reise,
    ziel: (daten && angaben.goal) || undefined,
    kontext: daten ? 'dating' : 'freunde',
    // Who looks for love is known to those alone who do so too.
    lust: daten || lust?.art !== 'fest' ? lust : undefined,
    neu: jetzt() - (beigetreten(profil) ?? 0) < NEU_MS,
    des_tages: false,
    gemeinsame_freunde: gemeinsameZahl(zustand, ich, id),
    privat: arten.length ? { arten } : undefined,
    groesse_cm: angaben.height_cm ?? undefined,
    sprachen: angaben.languages ?? [],
    sternzeichen: angaben.zodiac_visible ? sternzeichen(geburtsdatum) : undefined,
    aktiv: (angaben.online_zeigen ?? true) ? aktiv(jetzt() - zuletzt) : '',
    raum_antworten: raumantworten(lager, ich, id, raum),
    tiefer: Object.entries(angaben.tiefer ?? {}).flatMap(([frage, { w, t, s }]) =>
      s === 'profil' ? [{ id: frage, w, t }] : [],
    ),
    prompts: angaben.prompts ?? [],
    anvertraut: imProfil(lager, ich, id),
    bio: angaben.bio ?? undefined,
    interessen: [...new Set([...(angaben.interests ?? []), ...gezeigteRaeume(zustand, id)])],
    tagesfrage: heuteGeantwortet(zustand, id),
  }
}

/** Somebody who is there without being picked: by a like, or a friend's word. */
export function alsKandidat(zustand: Zustand, ich: string, id: string): Kandidat {
  const [ichSelbst, wer] = [mensch(zustand, ich), mensch(zustand, id)]
  const km = distanz(ichSelbst.wo, wer.wo)
  return { id, km, score: passung(ichSelbst, wer, km) }
}

const aktiv = (seit: number): string => (seit < TAG ? 'heute' : seit < 7 * TAG ? 'woche' : '')
