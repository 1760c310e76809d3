/** Short messages from those that know no screens. */

type Toast = (message: string) => boolean;

let show: Toast = () => false;

/** False while the game still loads, and nothing can show it. */
export const toast: Toast = message => show(message);

export const toastWith = (screens: Toast): void => {
  show = screens;
};
