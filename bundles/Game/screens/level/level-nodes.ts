/** The nodes of the level screen that its code works with. Those of a layout are there in that layout only. */
import { type LevelSetting, UIView } from '#core';
import { Animation, type Label, type Node, ScrollView, type Sprite } from '#engine';

export abstract class LevelNodes extends UIView<Pick<LevelSetting, 'levelId'>> {
  // The stage
  node_level!: Node;
  node_fault_level!: Node;
  node_full_level!: Node;
  node_progress_level!: Node;
  node_help_level!: Node;
  node_difference_level!: Node;
  node_watersort_level!: Node;
  btn_scale!: Node;

  // Above every level
  node_above!: Node;
  node_band!: Node;
  lab_level_num!: Label;
  node_tip!: Node;
  lab_tip!: Label;
  node_time!: Node;
  lab_time!: Label;
  img_time_a_1!: Sprite;
  node_time_red!: Node;
  lab_time_red!: Label;
  img_time_b_1!: Sprite;
  btn_ts!: Node;
  node_ts_small!: Node;
  lab_ts_num!: Label;
  node_tip_ico_video!: Node;
  node_shou!: Node;
  btn_info!: Node;

  // Found faults
  scroll_view!: ScrollView;
  node_group!: Node;
  node_cell!: Node;
  img_icon!: Sprite;
  node_ani!: Node;
  lab_found!: Label;
  ani_twice!: Animation;
  lab_twice!: Label;

  // Puzzles
  node_progress!: Node;
  node_item!: Node;
  node_starParticle!: Node;
  btn_back!: Node;
  lab_back_num!: Label;
  btn_back_video_icon!: Node;
  btn_pipe!: Node;
  lab_pipe_num!: Label;
  btn_pipe_video_icon!: Node;
  node_stuck!: Node;

  // Templates
  node_err_time!: Node;
  node_hit!: Node;
  node_miss!: Node;
  node_pen!: Node;
  node_tip_effect!: Node;

  override setNodeHeadName(): string[] {
    return ['scroll', 'ani'];
  }

  override setNatureType(head: string, node: Node): unknown {
    if (head === 'scroll') return node.getComponent(ScrollView);
    return head === 'ani' ? node.getComponent(Animation) : null;
  }
}
