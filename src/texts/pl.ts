import type { Uebersetzung } from './de'
import { abu } from './pl/abu'
import { af } from './pl/af'
import { anon } from './pl/anon'
import { app } from './pl/app'
import { ar } from './pl/ar'
import { arolle } from './pl/arolle'
import { bf } from './pl/bf'
import { cb } from './pl/cb'
import { chat } from './pl/chat'
import { cl } from './pl/cl'
import { cm } from './pl/cm'
import { code } from './pl/code'
import { cst } from './pl/cst'
import { cw } from './pl/cw'
import { ea } from './pl/ea'
import { ef } from './pl/ef'
import { emoji } from './pl/emoji'
import { ent } from './pl/ent'
import { ew } from './pl/ew'
import { f } from './pl/f'
import { fs } from './pl/fs'
import { g } from './pl/g'
import { gc } from './pl/gc'
import { ges } from './pl/ges'
import { gruppe } from './pl/gruppe'
import { hy } from './pl/hy'
import { ii } from './pl/ii'
import { intim } from './pl/intim'
import { js } from './pl/js'
import { k } from './pl/k'
import { ka } from './pl/ka'
import { kat } from './pl/kat'
import { kh } from './pl/kh'
import { km } from './pl/km'
import { ko } from './pl/ko'
import { konto } from './pl/konto'
import { land } from './pl/land'
import { launch } from './pl/launch'
import { lf } from './pl/lf'
import { lm } from './pl/lm'
import { login } from './pl/login'
import { lust } from './pl/lust'
import { mf } from './pl/mf'
import { na } from './pl/na'
import { nav } from './pl/nav'
import { oft } from './pl/oft'
import { partner } from './pl/partner'
import { partnerkarte } from './pl/partnerkarte'
import { pe } from './pl/pe'
import { pg } from './pl/pg'
import { pimo_emoji } from './pl/pimo_emoji'
import { planer } from './pl/planer'
import { profil } from './pl/profil'
import { push } from './pl/push'
import { raum } from './pl/raum'
import { reg } from './pl/reg'
import { rf } from './pl/rf'
import { rfo } from './pl/rfo'
import { rk } from './pl/rk'
import { rm } from './pl/rm'
import { rolle } from './pl/rolle'
import { rs } from './pl/rs'
import { sg } from './pl/sg'
import { sk } from './pl/sk'
import { snap } from './pl/snap'
import { sz } from './pl/sz'
import { tf } from './pl/tf'
import { tfb } from './pl/tfb'
import { tfo } from './pl/tfo'
import { ui } from './pl/ui'
import { vp } from './pl/vp'
import { wa } from './pl/wa'
import { zeit } from './pl/zeit'

export const pl: Uebersetzung = {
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
