import type { Uebersetzung } from './de'
import { abu } from './es/abu'
import { af } from './es/af'
import { anon } from './es/anon'
import { app } from './es/app'
import { ar } from './es/ar'
import { arolle } from './es/arolle'
import { bf } from './es/bf'
import { cb } from './es/cb'
import { chat } from './es/chat'
import { cl } from './es/cl'
import { cm } from './es/cm'
import { code } from './es/code'
import { cst } from './es/cst'
import { cw } from './es/cw'
import { ea } from './es/ea'
import { ef } from './es/ef'
import { emoji } from './es/emoji'
import { ent } from './es/ent'
import { ew } from './es/ew'
import { f } from './es/f'
import { fs } from './es/fs'
import { g } from './es/g'
import { gc } from './es/gc'
import { ges } from './es/ges'
import { gruppe } from './es/gruppe'
import { hy } from './es/hy'
import { ii } from './es/ii'
import { intim } from './es/intim'
import { js } from './es/js'
import { k } from './es/k'
import { ka } from './es/ka'
import { kat } from './es/kat'
import { kh } from './es/kh'
import { km } from './es/km'
import { ko } from './es/ko'
import { konto } from './es/konto'
import { land } from './es/land'
import { launch } from './es/launch'
import { lf } from './es/lf'
import { lm } from './es/lm'
import { login } from './es/login'
import { lust } from './es/lust'
import { mf } from './es/mf'
import { na } from './es/na'
import { nav } from './es/nav'
import { oft } from './es/oft'
import { partner } from './es/partner'
import { partnerkarte } from './es/partnerkarte'
import { pe } from './es/pe'
import { pg } from './es/pg'
import { pimo_emoji } from './es/pimo_emoji'
import { planer } from './es/planer'
import { profil } from './es/profil'
import { push } from './es/push'
import { raum } from './es/raum'
import { reg } from './es/reg'
import { rf } from './es/rf'
import { rfo } from './es/rfo'
import { rk } from './es/rk'
import { rm } from './es/rm'
import { rolle } from './es/rolle'
import { rs } from './es/rs'
import { sg } from './es/sg'
import { sk } from './es/sk'
import { snap } from './es/snap'
import { sz } from './es/sz'
import { tf } from './es/tf'
import { tfb } from './es/tfb'
import { tfo } from './es/tfo'
import { ui } from './es/ui'
import { vp } from './es/vp'
import { wa } from './es/wa'
import { zeit } from './es/zeit'

export const es: Uebersetzung = {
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
