/** The pages that native shells bring along, as browsers and mini-game hosts show them. */
import { AppEvent, AppModel, EventManager, showWebPage } from '#libs';
import { ownPages } from '#services';

export function provideOwnPages(): void {
  ownPages.openPrivacyPolicy = () => showWebPage('隐私政策', AppModel.instance.privacyUrl);
  ownPages.openUserAgreement = () => showWebPage('用户协议', AppModel.instance.agreementUrl);
  ownPages.openExitGame = () => EventManager.instance.emit(AppEvent.QUIT_GAME);
}
