import type { Uebersetzung } from './de'
import { abu } from './nl/abu'
import { af } from './nl/af'
import { anon } from './nl/anon'
import { app } from './nl/app'
import { ar } from './nl/ar'
import { arolle } from './nl/arolle'
import { bf } from './nl/bf'
import { cb } from './nl/cb'
import { chat } from './nl/chat'
import { cl } from './nl/cl'
import { cm } from './nl/cm'
import { code } from './nl/code'
import { cst } from './nl/cst'
import { cw } from './nl/cw'
import { ea } from './nl/ea'
import { ef } from './nl/ef'
import { emoji } from './nl/emoji'
import { ent } from './nl/ent'
import { ew } from './nl/ew'
import { f } from './nl/f'
import { fs } from './nl/fs'
import { g } from './nl/g'
import { gc } from './nl/gc'
import { ges } from './nl/ges'
import { gruppe } from './nl/gruppe'
import { hy } from './nl/hy'
import { ii } from './nl/ii'
import { intim } from './nl/intim'
import { js } from './nl/js'
import { k } from './nl/k'
import { ka } from './nl/ka'
import { kat } from './nl/kat'
import { kh } from './nl/kh'
import { km } from './nl/km'
import { ko } from './nl/ko'
import { konto } from './nl/konto'
import { land } from './nl/land'
import { launch } from './nl/launch'
import { lf } from './nl/lf'
import { lm } from './nl/lm'
import { login } from './nl/login'
import { lust } from './nl/lust'
import { mf } from './nl/mf'
import { na } from './nl/na'
import { nav } from './nl/nav'
import { oft } from './nl/oft'
import { partner } from './nl/partner'
import { partnerkarte } from './nl/partnerkarte'
import { pe } from './nl/pe'
import { pg } from './nl/pg'
import { pimo_emoji } from './nl/pimo_emoji'
import { planer } from './nl/planer'
import { profil } from './nl/profil'
import { push } from './nl/push'
import { raum } from './nl/raum'
import { reg } from './nl/reg'
import { rf } from './nl/rf'
import { rfo } from './nl/rfo'
import { rk } from './nl/rk'
import { rm } from './nl/rm'
import { rolle } from './nl/rolle'
import { rs } from './nl/rs'
import { sg } from './nl/sg'
import { sk } from './nl/sk'
import { snap } from './nl/snap'
import { sz } from './nl/sz'
import { tf } from './nl/tf'
import { tfb } from './nl/tfb'
import { tfo } from './nl/tfo'
import { ui } from './nl/ui'
import { vp } from './nl/vp'
import { wa } from './nl/wa'
import { zeit } from './nl/zeit'

export const nl: Uebersetzung = {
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
