import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

const PICTURE_PATH = /^(icon|logo|portrait|banner|slide)\/([a-z-]+)\.svg$/;

/** Soft grounds: from light to deep, and the colour of the circles in them. */
const GROUNDS = [
  ['#F3F0FB', '#D9D1F2', '#6252A3'],
  ['#FFF8DB', '#FFE68A', '#F5A800'],
  ['#E8F7EF', '#BFE8D2', '#1F9D63'],
  ['#FDEEF0', '#F9CBD3', '#E0526B'],
  ['#E9F4FD', '#BDDDF7', '#2F86CF'],
] as const;
const BRAND = ['#7A69BD', '#4A3A86', '#FFFFFF'] as const;

/**
 * Draws the picture at a path such as "banner/pizza.svg": a drawing of the folder pictures, set for
 * its use.
 */
export async function drawPicture(path: string): Promise<string | undefined> {
  const [, use, name] = PICTURE_PATH.exec(path) ?? [];
  if (!use || !name) return undefined;
  try {
    const drawing = await readFile(join(__dirname, 'pictures', `${name}.svg`), 'utf8');
    return compose(use, drawing, groundFor(name));
  } catch {
    return undefined;
  }
}

type Ground = readonly [light: string, deep: string, circles: string];

function compose(use: string, drawing: string, ground: Ground): string {
  const place = (x: number, y: number, size: number) =>
    drawing.replace('<svg ', `<svg x="${x}" y="${y}" width="${size}" height="${size}" `);

  switch (use) {
    case 'icon':
      return frame(128, 128, place(8, 8, 112));
    case 'logo':
      return frame(256, 256, scene(256, 256, ground) + shadow(128, 208, 62) + place(58, 52, 140));
    case 'portrait':
      return frame(256, 256, scene(256, 256, ground) + place(28, 44, 200));
    case 'banner':
      return frame(
        800,
        450,
        scene(800, 450, ground) +
          `<g opacity=".3">${place(70, 60, 130)}${place(620, 250, 130)}</g>` +
          shadow(400, 372, 120) +
          place(265, 90, 270),
      );
    default:
      return frame(
        1200,
        500,
        scene(1200, 500, BRAND) +
          '<circle cx="600" cy="250" r="205" fill="#FED304"/>' +
          `<g opacity=".4">${place(150, 60, 170)}${place(880, 270, 170)}</g>` +
          place(455, 105, 290),
      );
  }
}

function scene(width: number, height: number, [light, deep, circles]: Ground): string {
  return (
    `<linearGradient id="ground" x2="1" y2="1"><stop stop-color="${light}"/>` +
    `<stop offset="1" stop-color="${deep}"/></linearGradient>` +
    `<path fill="url(#ground)" d="M0 0h${width}v${height}H0z"/>` +
    `<g fill="${circles}"><circle cx="${width}" cy="0" r="${height * 0.55}" opacity=".14"/>` +
    `<circle cx="${width * 0.06}" cy="${height}" r="${height * 0.42}" opacity=".12"/></g>`
  );
}

function shadow(x: number, y: number, width: number): string {
  return `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.12}" fill="#2B164D" opacity=".14"/>`;
}

function frame(width: number, height: number, content: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
}

/** Any ground will do, but always the same one for a drawing. */
function groundFor(name: string): Ground {
  const sum = [...name].reduce((total, letter) => total + letter.charCodeAt(0), 0);
  return GROUNDS[sum % GROUNDS.length] ?? GROUNDS[0];
}
