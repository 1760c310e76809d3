/** A card that the page shows above the game. It is made of nothing but text, so it can tell that no file comes. */
export interface Notice {
  text: string;
  /** What the player can do about it, if anything. */
  button?: string;
  act?(): void;
}

const card =
  'position:fixed;z-index:9;left:50%;top:50%;transform:translate(-50%,-50%);box-sizing:border-box;width:300px;' +
  'max-width:88%;padding:24px 20px 20px;border-radius:22px;background:#fff;color:#3b4a63;text-align:center;' +
  'box-shadow:0 8px 30px rgba(20,50,90,.35);font:18px/1.5 "ZCOOL KuaiLe",sans-serif';
const pill =
  'display:block;margin:18px auto 0;padding:10px 30px;border:0;border-radius:24px;background:#ffb52e;color:#fff;' +
  'font:inherit;font-size:20px';

let shown: HTMLElement | null = null;

export function hideNotice(): void {
  shown?.remove();
  shown = null;
}

function makeButton(text: string, act: () => void): HTMLElement {
  const button = document.createElement('button');
  button.style.cssText = pill;
  button.textContent = text;
  button.onclick = act;
  return button;
}

/** In place of the one before. */
export function showNotice({ text, button, act = () => {} }: Notice): void {
  hideNotice();
  shown = document.createElement('div');
  shown.id = 'notice';
  shown.setAttribute('role', 'alert');
  shown.style.cssText = card;
  shown.textContent = text;
  if (button) shown.appendChild(makeButton(button, act));
  document.body.appendChild(shown);
}
