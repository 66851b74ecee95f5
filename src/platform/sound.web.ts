let audio: HTMLAudioElement | undefined;

/**
 * Plays a packaged sound once. It ends the one before. A browser refuses that until the user has
 * touched the page, so the first tap brings what was missed.
 */
export function playSound(source: number) {
  stopSound();
  const started = new Audio(String(source));
  audio = started;
  started.play().catch((error: Error) => {
    if (error.name !== 'NotAllowedError') return;
    const retry = () => {
      if (audio === started) void started.play().catch(() => undefined);
    };
    window.addEventListener('click', retry, { capture: true, once: true });
  });
}

export function stopSound() {
  audio?.pause();
  audio = undefined;
}
