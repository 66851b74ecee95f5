import type { DialogButton, OpenDialog } from './dialogTypes';

/** A browser has no alert with buttons of its own, so the page's dialog element stands in. */
export const openDialog: OpenDialog = ({ title, text, buttons }, onAnswer) => {
  const dialog = document.createElement('dialog');
  dialog.style.cssText = `
    border: 0; border-radius: 20px; padding: 24px; width: min(320px, calc(100vw - 48px));
    box-sizing: border-box; color: #1B1235; box-shadow: 0 16px 48px #1B123540;
    font: 15px/1.5 Poppins_400Regular, YekanBakh-Regular, sans-serif;`;
  dialog.dir = isMirrored([title, text, ...buttons.map((button) => button.text)]) ? 'rtl' : 'ltr';
  dialog.setAttribute('aria-label', title || (text ?? ''));

  const heading = document.createElement('strong');
  heading.textContent = title;
  heading.style.cssText =
    'display: block; font: 17px/1.4 Poppins_600SemiBold, YekanBakh-SemiBold, sans-serif;';
  const body = document.createElement('p');
  body.textContent = text ?? '';
  body.style.cssText = `margin: ${title ? 8 : 0}px 0 20px; white-space: pre-line;`;
  const row = document.createElement('div');
  // Three don't fit side by side.
  row.style.cssText =
    buttons.length > 2
      ? 'display: flex; gap: 8px; flex-direction: column-reverse;'
      : 'display: flex; gap: 8px; flex-wrap: wrap-reverse;';

  let pressed: DialogButton | undefined;
  for (const button of buttons) {
    row.append(
      drawButton(button, () => {
        pressed = button;
        dialog.close();
      }),
    );
  }
  dialog.append(heading, body, row);
  // Escape closes the dialog too, and then answers like the cancel button. An open sheet would close
  // as soon as the key is released.
  dialog.addEventListener('cancel', () =>
    window.addEventListener('keyup', (event) => event.stopPropagation(), {
      capture: true,
      once: true,
    }),
  );
  dialog.addEventListener('close', () => {
    dialog.remove();
    onAnswer(pressed);
  });
  document.body.append(dialog);
  dialog.showModal();
  return () => dialog.remove();
};

/** Some buttons say "OK" in every language, and some screens are English; a title can be any name. */
const isMirrored = (words: (string | undefined)[]) =>
  ['ar', 'ckb'].includes(document.documentElement.lang) &&
  /\p{Script=Arabic}/u.test(words.join(''));

function drawButton({ text, style }: DialogButton, onClick: () => void) {
  const [color, background] =
    style === 'destructive'
      ? ['#FFFFFF', '#CF2323']
      : style === 'cancel'
        ? ['#6252A3', '#E9E2F7']
        : ['#FFFFFF', '#6252A3'];
  const element = document.createElement('button');
  element.textContent = text;
  element.style.cssText = `
    flex: 1 0 auto; border: 0; border-radius: 16px; min-height: 48px; padding: 0 20px; cursor: pointer;
    font: 15px Poppins_600SemiBold, YekanBakh-SemiBold, sans-serif;
    color: ${color}; background: ${background};`;
  // The second of two quick taps was meant for what the dialog covers.
  element.addEventListener('click', ({ detail }) => detail < 2 && onClick());
  return element;
}
