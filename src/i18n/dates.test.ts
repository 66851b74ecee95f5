import { formatDayAndTime } from './dates';
import { loadDictionary } from './i18n';

test.each([
  ['en', 'Wednesday 03 Jun, 09:05'],
  ['ar', 'الأربعاء، ٠٣ حزيران، ٠٩:٠٥ ص'],
  ['ku', 'چوارشەممە 03 حوزەیران، 09:05'],
])('writes a day with its time in %s', async (language, written) => {
  await loadDictionary(language);
  expect(formatDayAndTime(new Date(2026, 5, 3, 9, 5), language)).toBe(written);
});
