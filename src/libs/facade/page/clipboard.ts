/** Copies through a text area, since pages that aren't served over https have no clipboard of their own. */
export function copyText(text: string): boolean {
  // Not every host has pages.
  if (!globalThis.document?.execCommand) return false;
  const area = document.createElement('textarea');
  area.value = text;
  area.readOnly = true;
  area.style.cssText = 'position:fixed;opacity:0';
  document.body.append(area);
  area.select();
  // iPhones select nothing by the call above.
  area.setSelectionRange(0, text.length);
  const copied = document.execCommand('copy');
  area.remove();
  return copied;
}
