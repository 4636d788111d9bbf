import { abu } from './de/abu'
import { af } from './de/af'
import { anon } from './de/anon'
import { app } from './de/app'
import { ar } from './de/ar'
import { arolle } from './de/arolle'
import { bf } from './de/bf'
import { cb } from './de/cb'
import { chat } from './de/chat'
import { cl } from './de/cl'
import { cm } from './de/cm'
import { code } from './de/code'
import { cst } from './de/cst'
import { cw } from './de/cw'
import { ea } from './de/ea'
import { ef } from './de/ef'
import { emoji } from './de/emoji'
import { ent } from './de/ent'
import { ew } from './de/ew'
import { f } from './de/f'
import { fs } from './de/fs'
import { g } from './de/g'
import { gc } from './de/gc'
import { ges } from './de/ges'
import { gruppe } from './de/gruppe'
import { hy } from './de/hy'
import { ii } from './de/ii'
import { intim } from './de/intim'
import { js } from './de/js'
import { k } from './de/k'
import { ka } from './de/ka'
import { kat } from './de/kat'
import { kh } from './de/kh'
import { km } from './de/km'
import { ko } from './de/ko'
import { konto } from './de/konto'
import { land } from './de/land'
import { launch } from './de/launch'
import { lf } from './de/lf'
import { lm } from './de/lm'
import { login } from './de/login'
import { lust } from './de/lust'
import { mf } from './de/mf'
import { na } from './de/na'
import { nav } from './de/nav'
import { oft } from './de/oft'
import { partner } from './de/partner'
import { partnerkarte } from './de/partnerkarte'
import { pe } from './de/pe'
import { pg } from './de/pg'
import { pimo_emoji } from './de/pimo_emoji'
import { planer } from './de/planer'
import { profil } from './de/profil'
import { push } from './de/push'
import { raum } from './de/raum'
import { reg } from './de/reg'
import { rf } from './de/rf'
import { rfo } from './de/rfo'
import { rk } from './de/rk'
import { rm } from './de/rm'
import { rolle } from './de/rolle'
import { rs } from './de/rs'
import { sg } from './de/sg'
import { sk } from './de/sk'
import { snap } from './de/snap'
import { sz } from './de/sz'
import { tf } from './de/tf'
import { tfb } from './de/tfb'
import { tfo } from './de/tfo'
import { ui } from './de/ui'
import { vp } from './de/vp'
import { wa } from './de/wa'
import { zeit } from './de/zeit'

export const de = {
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

/** The German tree, of which another language may still lack a part. */
export type Uebersetzung<T = typeof de> = {
  readonly [S in keyof T]?: T[S] extends string ? string : Uebersetzung<T[S]>
}
