/*
 * Gathers the Hindi text groups into one object that has the same shape as the German source type.
 * Each group is a plain constant in its own module under ./hi, and this module only joins them,
 * without changing or checking any text at run time. The type import is erased on compilation, so
 * it does not load the German texts.
 */
import type { Uebersetzung } from './de'
import { abu } from './hi/abu'
import { af } from './hi/af'
import { anon } from './hi/anon'
import { app } from './hi/app'
import { ar } from './hi/ar'
import { arolle } from './hi/arolle'
import { bf } from './hi/bf'
import { cb } from './hi/cb'
import { chat } from './hi/chat'
import { cl } from './hi/cl'
import { cm } from './hi/cm'
import { code } from './hi/code'
import { cst } from './hi/cst'
import { cw } from './hi/cw'
import { ea } from './hi/ea'
import { ef } from './hi/ef'
import { emoji } from './hi/emoji'
import { ent } from './hi/ent'
import { ew } from './hi/ew'
import { f } from './hi/f'
import { fs } from './hi/fs'
import { g } from './hi/g'
import { gc } from './hi/gc'
import { ges } from './hi/ges'
import { gruppe } from './hi/gruppe'
import { hy } from './hi/hy'
import { ii } from './hi/ii'
import { intim } from './hi/intim'
import { js } from './hi/js'
import { k } from './hi/k'
import { ka } from './hi/ka'
import { kat } from './hi/kat'
import { kh } from './hi/kh'
import { km } from './hi/km'
import { ko } from './hi/ko'
import { konto } from './hi/konto'
import { land } from './hi/land'
import { launch } from './hi/launch'
import { lf } from './hi/lf'
import { lm } from './hi/lm'
import { login } from './hi/login'
import { lust } from './hi/lust'
import { mf } from './hi/mf'
import { na } from './hi/na'
import { nav } from './hi/nav'
import { oft } from './hi/oft'
import { partner } from './hi/partner'
import { partnerkarte } from './hi/partnerkarte'
import { pe } from './hi/pe'
import { pg } from './hi/pg'
import { pimo_emoji } from './hi/pimo_emoji'
import { planer } from './hi/planer'
import { profil } from './hi/profil'
import { push } from './hi/push'
import { raum } from './hi/raum'
import { reg } from './hi/reg'
import { rf } from './hi/rf'
import { rfo } from './hi/rfo'
import { rk } from './hi/rk'
import { rm } from './hi/rm'
import { rolle } from './hi/rolle'
import { rs } from './hi/rs'
import { sg } from './hi/sg'
import { sk } from './hi/sk'
import { snap } from './hi/snap'
import { sz } from './hi/sz'
import { tf } from './hi/tf'
import { tfb } from './hi/tfb'
import { tfo } from './hi/tfo'
import { ui } from './hi/ui'
import { vp } from './hi/vp'
import { wa } from './hi/wa'
import { zeit } from './hi/zeit'

/**
 * Every entry is shorthand, so the imported name is also the key under which the group is found:
 * chat here becomes hi.chat. Renaming an import therefore renames the key and breaks the match
 * with Uebersetzung. A new group takes two edits, an import above and an entry here; with the
 * import alone its texts never reach this object. The order of entries is alphabetical for reading
 * and does not affect lookup by key.
 */
export const hi: Uebersetzung = {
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
