/*
 * Joins the Portuguese section modules into one object shaped by the type that the German module
 * exports. Data flows one way: a section module exports a constant, this module imports it and
 * lists it under the same name. A text is then reached by section and key, as in pt.cw.loeschen,
 * which yields 'Eliminar'. There is no logic here, and the sections are plain constants built when
 * the modules load.
 */
import type { Uebersetzung } from './de'
import { abu } from './pt/abu'
import { af } from './pt/af'
import { anon } from './pt/anon'
import { app } from './pt/app'
import { ar } from './pt/ar'
import { arolle } from './pt/arolle'
import { bf } from './pt/bf'
import { cb } from './pt/cb'
import { chat } from './pt/chat'
import { cl } from './pt/cl'
import { cm } from './pt/cm'
import { code } from './pt/code'
import { cst } from './pt/cst'
import { cw } from './pt/cw'
import { ea } from './pt/ea'
import { ef } from './pt/ef'
import { emoji } from './pt/emoji'
import { ent } from './pt/ent'
import { ew } from './pt/ew'
import { f } from './pt/f'
import { fs } from './pt/fs'
import { g } from './pt/g'
import { gc } from './pt/gc'
import { ges } from './pt/ges'
import { gruppe } from './pt/gruppe'
import { hy } from './pt/hy'
import { ii } from './pt/ii'
import { intim } from './pt/intim'
import { js } from './pt/js'
import { k } from './pt/k'
import { ka } from './pt/ka'
import { kat } from './pt/kat'
import { kh } from './pt/kh'
import { km } from './pt/km'
import { ko } from './pt/ko'
import { konto } from './pt/konto'
import { land } from './pt/land'
import { launch } from './pt/launch'
import { lf } from './pt/lf'
import { lm } from './pt/lm'
import { login } from './pt/login'
import { lust } from './pt/lust'
import { mf } from './pt/mf'
import { na } from './pt/na'
import { nav } from './pt/nav'
import { oft } from './pt/oft'
import { partner } from './pt/partner'
import { partnerkarte } from './pt/partnerkarte'
import { pe } from './pt/pe'
import { pg } from './pt/pg'
import { pimo_emoji } from './pt/pimo_emoji'
import { planer } from './pt/planer'
import { profil } from './pt/profil'
import { push } from './pt/push'
import { raum } from './pt/raum'
import { reg } from './pt/reg'
import { rf } from './pt/rf'
import { rfo } from './pt/rfo'
import { rk } from './pt/rk'
import { rm } from './pt/rm'
import { rolle } from './pt/rolle'
import { rs } from './pt/rs'
import { sg } from './pt/sg'
import { sk } from './pt/sk'
import { snap } from './pt/snap'
import { sz } from './pt/sz'
import { tf } from './pt/tf'
import { tfb } from './pt/tfb'
import { tfo } from './pt/tfo'
import { ui } from './pt/ui'
import { vp } from './pt/vp'
import { wa } from './pt/wa'
import { zeit } from './pt/zeit'

/**
 * Shorthand properties make the import name the section key, so renaming a constant also changes
 * the key. A new section needs both an import above and an entry here; with the import alone its
 * texts stay out of pt. Country names have no entry of their own because land spreads them into
 * its section. The order of entries does not affect lookup.
 */
export const pt: Uebersetzung = {
  abu,
  af,
  anon,
  app,
  ar,
  arolle,
  bf,
  cb,
  chat,
  cl,
  cm,
  code,
  cst,
  cw,
  ea,
  ef,
  emoji,
  ent,
  ew,
  f,
  fs,
  g,
  gc,
  ges,
  gruppe,
  hy,
  ii,
  intim,
  js,
  k,
  ka,
  kat,
  kh,
  km,
  ko,
  konto,
  land,
  launch,
  lf,
  lm,
  login,
  lust,
  mf,
  na,
  nav,
  oft,
  partner,
  partnerkarte,
  pe,
  pg,
  pimo_emoji,
  planer,
  profil,
  push,
  raum,
  reg,
  rf,
  rfo,
  rk,
  rm,
  rolle,
  rs,
  sg,
  sk,
  snap,
  sz,
  tf,
  tfb,
  tfo,
  ui,
  vp,
  wa,
  zeit,
}
