/** What the level list shows of each level. The drawings lie with the levels. */
import type { Picture } from '#art';
import { card as level_bargain2_mgyt } from '../level_bargain2_mgyt/art/logo.tsx';
import { card as level_bargain2_ychkj } from '../level_bargain2_ychkj/art/logo.tsx';
import { card as level_bargain2_zxyf } from '../level_bargain2_zxyf/art/logo.tsx';
import { card as level_brain_bbdw } from '../level_brain_bbdw/art/logo.tsx';
import { card as level_brain_cjnxl } from '../level_brain_cjnxl/art/logo.tsx';
import { card as level_brain_ycdl } from '../level_brain_ycdl/art/logo.tsx';
import { card as level_fault_bgsdc } from '../level_fault_bgsdc/art/logo.tsx';
import { card as level_fault_dqq } from '../level_fault_dqq/art/logo.tsx';
import { card as level_fault_fdly } from '../level_fault_fdly/art/logo.tsx';
import { card as level_fault_gdsdbb } from '../level_fault_gdsdbb/art/logo.tsx';
import { card as level_fault_gyhf } from '../level_fault_gyhf/art/logo.tsx';
import { card as level_fault_hnbc } from '../level_fault_hnbc/art/logo.tsx';
import { card as level_fault_hsyx } from '../level_fault_hsyx/art/logo.tsx';
import { card as level_fault_jcr } from '../level_fault_jcr/art/logo.tsx';
import { card as level_fault_jkyy } from '../level_fault_jkyy/art/logo.tsx';
import { card as level_fault_pkdmv } from '../level_fault_pkdmv/art/logo.tsx';
import { card as level_fault_qgdds } from '../level_fault_qgdds/art/logo.tsx';
import { card as level_fault_qgdgm } from '../level_fault_qgdgm/art/logo.tsx';
import { card as level_fault_sbtjh } from '../level_fault_sbtjh/art/logo.tsx';
import { card as level_fault_shcp } from '../level_fault_shcp/art/logo.tsx';
import { card as level_fault_tmmdh } from '../level_fault_tmmdh/art/logo.tsx';
import { card as level_fault_txjh } from '../level_fault_txjh/art/logo.tsx';
import { card as level_fault_wyfj } from '../level_fault_wyfj/art/logo.tsx';
import { card as level_fault_yjlb } from '../level_fault_yjlb/art/logo.tsx';
import { card as level_fault_ysma } from '../level_fault_ysma/art/logo.tsx';
import { card as level_help_bmnxxx } from '../level_help_bmnxxx/art/logo.tsx';
import { card as level_sgl } from '../level_sgl/art/logo.tsx';
import { card as level_tcbwg } from '../level_tcbwg/art/logo.tsx';
import { card as level_wlrg } from '../level_wlrg/art/logo.tsx';
import { card as level_wlrg1 } from '../level_wlrg1/art/logo.tsx';
import { card as level_wlrg2 } from '../level_wlrg2/art/logo.tsx';

/** Each is loaded when its page comes into sight. */
export const alone = ['levelLogo'];

export default {
  'levelLogo/level_bargain2_mgyt': level_bargain2_mgyt,
  'levelLogo/level_bargain2_ychkj': level_bargain2_ychkj,
  'levelLogo/level_bargain2_zxyf': level_bargain2_zxyf,
  'levelLogo/level_brain_bbdw': level_brain_bbdw,
  'levelLogo/level_brain_cjnxl': level_brain_cjnxl,
  'levelLogo/level_brain_ycdl': level_brain_ycdl,
  'levelLogo/level_fault_bgsdc': level_fault_bgsdc,
  'levelLogo/level_fault_fdly': level_fault_fdly,
  'levelLogo/level_fault_jcr': level_fault_jcr,
  'levelLogo/level_fault_dqq': level_fault_dqq,
  'levelLogo/level_fault_gdsdbb': level_fault_gdsdbb,
  'levelLogo/level_fault_gyhf': level_fault_gyhf,
  'levelLogo/level_fault_hnbc': level_fault_hnbc,
  'levelLogo/level_fault_hsyx': level_fault_hsyx,
  'levelLogo/level_fault_jkyy': level_fault_jkyy,
  'levelLogo/level_fault_pkdmv': level_fault_pkdmv,
  'levelLogo/level_fault_qgdds': level_fault_qgdds,
  'levelLogo/level_fault_qgdgm': level_fault_qgdgm,
  'levelLogo/level_fault_sbtjh': level_fault_sbtjh,
  'levelLogo/level_tcbwg': level_tcbwg,
  'levelLogo/level_fault_ysma': level_fault_ysma,
  'levelLogo/level_fault_yjlb': level_fault_yjlb,
  'levelLogo/level_fault_tmmdh': level_fault_tmmdh,
  'levelLogo/level_fault_txjh': level_fault_txjh,
  'levelLogo/level_fault_wyfj': level_fault_wyfj,
  'levelLogo/level_wlrg': level_wlrg,
  'levelLogo/level_wlrg1': level_wlrg1,
  'levelLogo/level_wlrg2': level_wlrg2,
  'levelLogo/level_help_bmnxxx': level_help_bmnxxx,
  'levelLogo/level_sgl': level_sgl,
  'levelLogo/level_fault_shcp': level_fault_shcp,
} satisfies Record<string, Picture>;
