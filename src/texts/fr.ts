/*
 * Assembles the French translation by importing one object per section and joining them into a
 * single value. Each section keeps its texts in its own module under fr, so wording is changed
 * there and not here. The import from de is type-only: it disappears at compile time, so this
 * module does not load the German texts through it. The sections are put in by reference, so
 * fr.emoji is the very object that the emoji module exports.
 */
import type { Uebersetzung } from './de'
import { abu } from './fr/abu'
import { af } from './fr/af'
import { anon } from './fr/anon'
import { app } from './fr/app'
import { ar } from './fr/ar'
import { arolle } from './fr/arolle'
import { bf } from './fr/bf'
import { cb } from './fr/cb'
import { chat } from './fr/chat'
import { cl } from './fr/cl'
import { cm } from './fr/cm'
import { code } from './fr/code'
import { cst } from './fr/cst'
import { cw } from './fr/cw'
import { ea } from './fr/ea'
import { ef } from './fr/ef'
import { emoji } from './fr/emoji'
import { ent } from './fr/ent'
import { ew } from './fr/ew'
import { f } from './fr/f'
import { fs } from './fr/fs'
import { g } from './fr/g'
import { gc } from './fr/gc'
import { ges } from './fr/ges'
import { gruppe } from './fr/gruppe'
import { hy } from './fr/hy'
import { ii } from './fr/ii'
import { intim } from './fr/intim'
import { js } from './fr/js'
import { k } from './fr/k'
import { ka } from './fr/ka'
import { kat } from './fr/kat'
import { kh } from './fr/kh'
import { km } from './fr/km'
import { ko } from './fr/ko'
import { konto } from './fr/konto'
import { land } from './fr/land'
import { launch } from './fr/launch'
import { lf } from './fr/lf'
import { lm } from './fr/lm'
import { login } from './fr/login'
import { lust } from './fr/lust'
import { mf } from './fr/mf'
import { na } from './fr/na'
import { nav } from './fr/nav'
import { oft } from './fr/oft'
import { partner } from './fr/partner'
import { partnerkarte } from './fr/partnerkarte'
import { pe } from './fr/pe'
import { pg } from './fr/pg'
import { pimo_emoji } from './fr/pimo_emoji'
import { planer } from './fr/planer'
import { profil } from './fr/profil'
import { push } from './fr/push'
import { raum } from './fr/raum'
import { reg } from './fr/reg'
import { rf } from './fr/rf'
import { rfo } from './fr/rfo'
import { rk } from './fr/rk'
import { rm } from './fr/rm'
import { rolle } from './fr/rolle'
import { rs } from './fr/rs'
import { sg } from './fr/sg'
import { sk } from './fr/sk'
import { snap } from './fr/snap'
import { sz } from './fr/sz'
import { tf } from './fr/tf'
import { tfb } from './fr/tfb'
import { tfo } from './fr/tfo'
import { ui } from './fr/ui'
import { vp } from './fr/vp'
import { wa } from './fr/wa'
import { zeit } from './fr/zeit'

/**
 * The shorthand entries use the import name as the key, so renaming an import here would rename
 * the section as well. A new section needs both its import and an entry in this object; the import
 * alone adds nothing. The annotation checks the assembled object against the shared type, and the
 * order of entries does not affect lookup by name.
 */
export const fr: Uebersetzung = {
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
