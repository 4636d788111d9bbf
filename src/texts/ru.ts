/*
 * Collects the Russian section modules into a single object with the same type as the Portuguese
 * one. The modules under ./ru hold the texts; this one decides which of them belong to the
 * language and under which key. Reading ru.bf.v_krank, for example, passes through the bf entry
 * and yields 'Болею'. Nothing is computed or loaded later: the imports are static, so the sections
 * exist before ru is built.
 */
import type { Uebersetzung } from './de'
import { abu } from './ru/abu'
import { af } from './ru/af'
import { anon } from './ru/anon'
import { app } from './ru/app'
import { ar } from './ru/ar'
import { arolle } from './ru/arolle'
import { bf } from './ru/bf'
import { cb } from './ru/cb'
import { chat } from './ru/chat'
import { cl } from './ru/cl'
import { cm } from './ru/cm'
import { code } from './ru/code'
import { cst } from './ru/cst'
import { cw } from './ru/cw'
import { ea } from './ru/ea'
import { ef } from './ru/ef'
import { emoji } from './ru/emoji'
import { ent } from './ru/ent'
import { ew } from './ru/ew'
import { f } from './ru/f'
import { fs } from './ru/fs'
import { g } from './ru/g'
import { gc } from './ru/gc'
import { ges } from './ru/ges'
import { gruppe } from './ru/gruppe'
import { hy } from './ru/hy'
import { ii } from './ru/ii'
import { intim } from './ru/intim'
import { js } from './ru/js'
import { k } from './ru/k'
import { ka } from './ru/ka'
import { kat } from './ru/kat'
import { kh } from './ru/kh'
import { km } from './ru/km'
import { ko } from './ru/ko'
import { konto } from './ru/konto'
import { land } from './ru/land'
import { launch } from './ru/launch'
import { lf } from './ru/lf'
import { lm } from './ru/lm'
import { login } from './ru/login'
import { lust } from './ru/lust'
import { mf } from './ru/mf'
import { na } from './ru/na'
import { nav } from './ru/nav'
import { oft } from './ru/oft'
import { partner } from './ru/partner'
import { partnerkarte } from './ru/partnerkarte'
import { pe } from './ru/pe'
import { pg } from './ru/pg'
import { pimo_emoji } from './ru/pimo_emoji'
import { planer } from './ru/planer'
import { profil } from './ru/profil'
import { push } from './ru/push'
import { raum } from './ru/raum'
import { reg } from './ru/reg'
import { rf } from './ru/rf'
import { rfo } from './ru/rfo'
import { rk } from './ru/rk'
import { rm } from './ru/rm'
import { rolle } from './ru/rolle'
import { rs } from './ru/rs'
import { sg } from './ru/sg'
import { sk } from './ru/sk'
import { snap } from './ru/snap'
import { sz } from './ru/sz'
import { tf } from './ru/tf'
import { tfb } from './ru/tfb'
import { tfo } from './ru/tfo'
import { ui } from './ru/ui'
import { vp } from './ru/vp'
import { wa } from './ru/wa'
import { zeit } from './ru/zeit'

/**
 * The annotation has the compiler compare this object with the shared type, so a misspelled
 * section key is reported here instead of showing up as a missing text at run time. The sections
 * match those in pt entry for entry; when one is added to the type, both languages need it.
 * Wording changes belong in the section modules, not here.
 */
export const ru: Uebersetzung = {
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
