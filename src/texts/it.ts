/*
 * Builds the complete Italian text object out of separate groups, each a constant from its own
 * module under ./it. Nothing is computed or translated here: a text changed in a group's module
 * shows up in this object without any edit to this one. The compiler compares the result with the
 * type taken from the German texts, so all languages built this way can be read through the same
 * keys.
 */
import type { Uebersetzung } from './de'
import { abu } from './it/abu'
import { af } from './it/af'
import { anon } from './it/anon'
import { app } from './it/app'
import { ar } from './it/ar'
import { arolle } from './it/arolle'
import { bf } from './it/bf'
import { cb } from './it/cb'
import { chat } from './it/chat'
import { cl } from './it/cl'
import { cm } from './it/cm'
import { code } from './it/code'
import { cst } from './it/cst'
import { cw } from './it/cw'
import { ea } from './it/ea'
import { ef } from './it/ef'
import { emoji } from './it/emoji'
import { ent } from './it/ent'
import { ew } from './it/ew'
import { f } from './it/f'
import { fs } from './it/fs'
import { g } from './it/g'
import { gc } from './it/gc'
import { ges } from './it/ges'
import { gruppe } from './it/gruppe'
import { hy } from './it/hy'
import { ii } from './it/ii'
import { intim } from './it/intim'
import { js } from './it/js'
import { k } from './it/k'
import { ka } from './it/ka'
import { kat } from './it/kat'
import { kh } from './it/kh'
import { km } from './it/km'
import { ko } from './it/ko'
import { konto } from './it/konto'
import { land } from './it/land'
import { launch } from './it/launch'
import { lf } from './it/lf'
import { lm } from './it/lm'
import { login } from './it/login'
import { lust } from './it/lust'
import { mf } from './it/mf'
import { na } from './it/na'
import { nav } from './it/nav'
import { oft } from './it/oft'
import { partner } from './it/partner'
import { partnerkarte } from './it/partnerkarte'
import { pe } from './it/pe'
import { pg } from './it/pg'
import { pimo_emoji } from './it/pimo_emoji'
import { planer } from './it/planer'
import { profil } from './it/profil'
import { push } from './it/push'
import { raum } from './it/raum'
import { reg } from './it/reg'
import { rf } from './it/rf'
import { rfo } from './it/rfo'
import { rk } from './it/rk'
import { rm } from './it/rm'
import { rolle } from './it/rolle'
import { rs } from './it/rs'
import { sg } from './it/sg'
import { sk } from './it/sk'
import { snap } from './it/snap'
import { sz } from './it/sz'
import { tf } from './it/tf'
import { tfb } from './it/tfb'
import { tfo } from './it/tfo'
import { ui } from './it/ui'
import { vp } from './it/vp'
import { wa } from './it/wa'
import { zeit } from './it/zeit'

/**
 * The annotation covers the whole object, so a group that the type requires but that is missing
 * from this list is a compile error here, at the list, and not at the place that reads the text.
 * Since the entries are shorthand, import name, key and group must agree: it.konto is the konto
 * imported above. The groups are placed here by reference and not copied, so code that changed one
 * at run time would change it for every reader.
 */
export const it: Uebersetzung = {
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
