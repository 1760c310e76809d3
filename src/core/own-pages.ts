/** The pages that native shells bring along, as browsers and mini-game hosts show them. */
import { AppEvent, AppModel, closeWebPage, EventManager, PopupManager, showWebPage } from '#libs';
import { ownPages } from '#services';
import { viewName } from './port.ts';
import { screens } from './view/screens.ts';

export function provideOwnPages(): void {
  ownPages.openPrivacyPolicy = () => showWebPage('隐私政策', AppModel.instance.privacyUrl);
  ownPages.openUserAgreement = () => showWebPage('用户协议', AppModel.instance.agreementUrl);
  ownPages.openExitGame = askToQuit;
  ownPages.openMoreGame = () => void screens.showView(viewName.moreGame);
}

/** The framework's popups lie over the game's own: a page goes back first, and what must be answered stays. */
function askToQuit(): void {
  if (closeWebPage() || PopupManager.instance.getCurrentName()) return;
  EventManager.instance.emit(AppEvent.QUIT_GAME);
}
