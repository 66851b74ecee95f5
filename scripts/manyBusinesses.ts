import type { Backend } from '../local-backend/server';

const PATH = '/main/categories-with-businesses';
/** How far from its model's place a business stands at most, in degrees. */
const FARTHEST = 0.05;

interface Category {
  businesses: Sample[];
}

interface Sample {
  name_translations: Record<string, string>;
  lat: number;
  lon: number;
}

/** Lets the directory have so many businesses, each with names and a place of its own. */
export async function serveManyBusinesses(backend: Backend, count: number) {
  const reply = await fetch(`${backend.url}/api${PATH}?language=en`);
  const { data } = (await reply.json()) as { data: Category[] };
  const share = Math.ceil(count / data.length);
  const body = { data: data.map((row, i) => ({ ...row, businesses: multiply(row, i, share) })) };
  backend.faults.add({ path: PATH, kind: 'reply', body });
}

const multiply = ({ businesses }: Category, category: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    const business = businesses[i % businesses.length]!;
    const names = Object.entries(business.name_translations);
    const distance = FARTHEST * Math.sqrt(i / count);
    return {
      ...business,
      id: 10_000 * (category + 1) + i,
      name_translations: Object.fromEntries(names.map(([key, name]) => [key, `${name} ${i}`])),
      lat: business.lat + distance * Math.sin(i),
      lon: business.lon + distance * Math.cos(i),
    };
  });
