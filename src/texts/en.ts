import type { Uebersetzung } from './de'
import { abu } from './en/abu'
import { af } from './en/af'
import { anon } from './en/anon'
import { app } from './en/app'
import { ar } from './en/ar'
import { arolle } from './en/arolle'
import { bf } from './en/bf'
import { cb } from './en/cb'
import { chat } from './en/chat'
import { cl } from './en/cl'
import { cm } from './en/cm'
import { code } from './en/code'
import { cst } from './en/cst'
import { cw } from './en/cw'
import { ea } from './en/ea'
import { ef } from './en/ef'
import { emoji } from './en/emoji'
import { ent } from './en/ent'
import { ew } from './en/ew'
import { f } from './en/f'
import { fs } from './en/fs'
import { g } from './en/g'
import { gc } from './en/gc'
import { ges } from './en/ges'
import { gruppe } from './en/gruppe'
import { hy } from './en/hy'
import { ii } from './en/ii'
import { intim } from './en/intim'
import { js } from './en/js'
import { k } from './en/k'
import { ka } from './en/ka'
import { kat } from './en/kat'
import { kh } from './en/kh'
import { km } from './en/km'
import { ko } from './en/ko'
import { konto } from './en/konto'
import { land } from './en/land'
import { launch } from './en/launch'
import { lf } from './en/lf'
import { lm } from './en/lm'
import { login } from './en/login'
import { lust } from './en/lust'
import { mf } from './en/mf'
import { na } from './en/na'
import { nav } from './en/nav'
import { oft } from './en/oft'
import { partner } from './en/partner'
import { partnerkarte } from './en/partnerkarte'
import { pe } from './en/pe'
import { pg } from './en/pg'
import { pimo_emoji } from './en/pimo_emoji'
import { planer } from './en/planer'
import { profil } from './en/profil'
import { push } from './en/push'
import { raum } from './en/raum'
import { reg } from './en/reg'
import { rf } from './en/rf'
import { rfo } from './en/rfo'
import { rk } from './en/rk'
import { rm } from './en/rm'
import { rolle } from './en/rolle'
import { rs } from './en/rs'
import { sg } from './en/sg'
import { sk } from './en/sk'
import { snap } from './en/snap'
import { sz } from './en/sz'
import { tf } from './en/tf'
import { tfb } from './en/tfb'
import { tfo } from './en/tfo'
import { ui } from './en/ui'
import { vp } from './en/vp'
import { wa } from './en/wa'
import { zeit } from './en/zeit'

export const en: Uebersetzung = {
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
