import { ADManager } from './ad/manager.ts';
import { TjManager } from './analytics.ts';
import { CashManager } from './cash.ts';
import { CoreManager } from './core/manager.ts';
import { HbGroupManager } from './hb-group.ts';
import { InviteManager } from './invite.ts';
import { NetCashManager } from './net-cash.ts';
import { PayManager } from './pay/manager.ts';
import { PvpManager } from './pvp.ts';
import { SocialManager } from './social.ts';
import { ToolManager } from './tool.ts';
import { Utils } from './utils.ts';

/**
 * Every service of the shell or host. The game itself asks four of them, `Ad`, `Tj`, `Core` and `Pay`, all through
 * `GameLogic`; the others are there for what an app wants to add.
 */
export class Define {
  static readonly Ad = ADManager.Instance;
  static readonly Tj = TjManager.Instance;
  static readonly Core = CoreManager.Instance;
  static readonly Tool = ToolManager.Instance;
  static readonly Invite = InviteManager.Instance;
  static readonly Social = SocialManager.Instance;
  static readonly Pay = PayManager.Instance;
  static readonly Utils = Utils;
  static readonly NetCash = NetCashManager.Instance;
  static readonly Cash = CashManager.Instance;
  static readonly HbGroup = HbGroupManager.Instance;
  static readonly Pvp = PvpManager.Instance;
}
