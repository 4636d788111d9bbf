/*
 * Gathers the Turkish text sections into one object with the shape set by the German module. The
 * German import is type-only, so it is erased and loads no German texts at run time. The sections
 * are static imports, so loading this module loads the whole Turkish set. A text is reached by
 * section and key: tr.ew.vor_min yields "{n} dk önce", whose placeholder the caller still has to
 * fill.
 */
import type { Uebersetzung } from './de'
import { abu } from './tr/abu'
import { af } from './tr/af'
import { anon } from './tr/anon'
import { app } from './tr/app'
import { ar } from './tr/ar'
import { arolle } from './tr/arolle'
import { bf } from './tr/bf'
import { cb } from './tr/cb'
import { chat } from './tr/chat'
import { cl } from './tr/cl'
import { cm } from './tr/cm'
import { code } from './tr/code'
import { cst } from './tr/cst'
import { cw } from './tr/cw'
import { ea } from './tr/ea'
import { ef } from './tr/ef'
import { emoji } from './tr/emoji'
import { ent } from './tr/ent'
import { ew } from './tr/ew'
import { f } from './tr/f'
import { fs } from './tr/fs'
import { g } from './tr/g'
import { gc } from './tr/gc'
import { ges } from './tr/ges'
import { gruppe } from './tr/gruppe'
import { hy } from './tr/hy'
import { ii } from './tr/ii'
import { intim } from './tr/intim'
import { js } from './tr/js'
import { k } from './tr/k'
import { ka } from './tr/ka'
import { kat } from './tr/kat'
import { kh } from './tr/kh'
import { km } from './tr/km'
import { ko } from './tr/ko'
import { konto } from './tr/konto'
import { land } from './tr/land'
import { launch } from './tr/launch'
import { lf } from './tr/lf'
import { lm } from './tr/lm'
import { login } from './tr/login'
import { lust } from './tr/lust'
import { mf } from './tr/mf'
import { na } from './tr/na'
import { nav } from './tr/nav'
import { oft } from './tr/oft'
import { partner } from './tr/partner'
import { partnerkarte } from './tr/partnerkarte'
import { pe } from './tr/pe'
import { pg } from './tr/pg'
import { pimo_emoji } from './tr/pimo_emoji'
import { planer } from './tr/planer'
import { profil } from './tr/profil'
import { push } from './tr/push'
import { raum } from './tr/raum'
import { reg } from './tr/reg'
import { rf } from './tr/rf'
import { rfo } from './tr/rfo'
import { rk } from './tr/rk'
import { rm } from './tr/rm'
import { rolle } from './tr/rolle'
import { rs } from './tr/rs'
import { sg } from './tr/sg'
import { sk } from './tr/sk'
import { snap } from './tr/snap'
import { sz } from './tr/sz'
import { tf } from './tr/tf'
import { tfb } from './tr/tfb'
import { tfo } from './tr/tfo'
import { ui } from './tr/ui'
import { vp } from './tr/vp'
import { wa } from './tr/wa'
import { zeit } from './tr/zeit'

/**
 * Shorthand properties make the imported name double as the section key, so renaming an import
 * breaks the match with the type. A new section needs its key in the type, its own module, an
 * import and an entry here; the annotation turns a forgotten required entry into a compile error
 * instead of an undefined section at run time.
 */
export const tr: Uebersetzung = {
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
