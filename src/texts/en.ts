import type { Uebersetzung } from './de'
import { anon } from './en/anon'
import { app } from './en/app'
import { arolle } from './en/arolle'
import { bf } from './en/bf'
import { cl } from './en/cl'
import { f } from './en/f'
import { g } from './en/g'
import { ges } from './en/ges'
import { gruppe } from './en/gruppe'
import { ii } from './en/ii'
import { intim } from './en/intim'
import { k } from './en/k'
import { ka } from './en/ka'
import { kat } from './en/kat'
import { konto } from './en/konto'
import { land } from './en/land'
import { launch } from './en/launch'
import { lf } from './en/lf'
import { lust } from './en/lust'
import { nav } from './en/nav'
import { oft } from './en/oft'
import { partner } from './en/partner'
import { partnerkarte } from './en/partnerkarte'
import { pg } from './en/pg'
import { planer } from './en/planer'
import { profil } from './en/profil'
import { push } from './en/push'
import { raum } from './en/raum'
import { rf } from './en/rf'
import { rfo } from './en/rfo'
import { rk } from './en/rk'
import { rm } from './en/rm'
import { rs } from './en/rs'
import { sz } from './en/sz'
import { tf } from './en/tf'
import { tfo } from './en/tfo'
import { vp } from './en/vp'
import { zeit } from './en/zeit'

export const en: Uebersetzung = {
  anon,
  app,
  arolle,
  bf,
  cl,
  f,
  g,
  ges,
  gruppe,
  ii,
  intim,
  k,
  ka,
  kat,
  konto,
  land,
  launch,
  lf,
  lust,
  nav,
  oft,
  partner,
  partnerkarte,
  pg,
  planer,
  profil,
  push,
  raum,
  rf,
  rfo,
  rk,
  rm,
  rs,
  sz,
  tf,
  tfo,
  vp,
  zeit,
}
