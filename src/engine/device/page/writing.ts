/** Lays an input field of the page over the line that the player writes. */
import type { Line, Writing } from '../device.ts';

export function write({ text, maxLength, mode, look, changed, ended }: Line): Writing {
  const input = document.createElement('input');
  input.type = mode === 'password' ? 'password' : 'text';
  input.inputMode = mode === 'number' ? 'numeric' : 'text';
  if (maxLength) input.maxLength = maxLength;
  input.value = text;

  const follow = () => {
    const { box, size, font, color, align } = look();
    Object.assign(input.style, {
      position: 'fixed',
      left: `${box.x}px`,
      top: `${box.y}px`,
      width: `${box.width}px`,
      height: `${box.height}px`,
      boxSizing: 'border-box',
      padding: '0',
      border: 'none',
      outline: 'none',
      background: 'transparent',
      color,
      font: `${size}px ${font}`,
      textAlign: align,
    });
  };
  // Chinese is written by its sound: only what comes of that counts, not the letters on the way.
  input.addEventListener('input', event => (event as InputEvent).isComposing || changed(input.value));
  input.addEventListener('compositionend', () => changed(input.value));
  input.addEventListener('blur', ended);
  input.addEventListener('keydown', ({ key, isComposing }) => key === 'Enter' && !isComposing && ended());
  follow();
  document.body.append(input);
  input.focus();

  return {
    showsText: true,
    correct(allowed) {
      if (input.value !== allowed) input.value = allowed;
    },
    follow,
    end: () => input.remove(),
  };
}
