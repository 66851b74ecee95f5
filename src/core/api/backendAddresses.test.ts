/*
 * Checks which value becomes the address: the first real text, passing over files of this device,
 * and undefined when nothing remains.
 */
import { resolveMediaUrl, siteURL } from './backendAddresses';

test.each([
  [['', null, ' //pictures/a.svg '], `${siteURL}/pictures/a.svg`],
  [['https://pictures.example/a.svg', 'b.svg'], 'https://pictures.example/a.svg'],
  [['uploads\\2026\\a.png'], `${siteURL}/uploads/2026/a.png`],
  [['file:///data/secret.png'], undefined],
  [['FILE:///data/secret.png', 'b.svg'], `${siteURL}/b.svg`],
])('%j is the picture %s', (values, address) => expect(resolveMediaUrl(...values)).toBe(address));
