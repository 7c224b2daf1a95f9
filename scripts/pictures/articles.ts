import { type Picture, picture } from './picture';

/** Drawn on a field of 100 by 100, dark on light. */
const drawings: Record<string, string> = {
  explosivos: `<circle cx="44" cy="58" r="20"/><path d="M56 36l8 8-6 6-8-8z"/>
<path d="M62 38q4-12 14-8" fill="none" stroke="#34495E" stroke-width="4"/><circle cx="78" cy="30" r="5" fill="#ebb845"/>`,
  gases: `<path d="M36 42q0-12 14-12t14 12v34q0 4-4 4H40q-4 0-4-4z"/><path d="M45 20h10v8H45z"/>
<path d="M36 52h28v8H36z" fill="#ebb845"/>`,
  inflamables: `<path d="M52 18q20 20 20 40a22 22 0 0 1-44 0q0-12 10-22 2 8 7 10 0-16 7-28z"/>
<path d="M51 50q10 9 10 18a10 10 0 0 1-21 0q0-7 5-11 1 4 3 5 0-7 3-12z" fill="#ebb845"/>`,
  baterias: `<rect x="20" y="34" width="54" height="32" rx="5"/><rect x="76" y="43" width="6" height="14" rx="2"/>
<path d="M50 38L36 52h9l-3 11 15-15h-9z" fill="#ebb845"/>`,
  toxicos: `<path d="M26 46a24 24 0 0 1 48 0q0 12-9 18v12H35V64q-9-6-9-18z"/><circle cx="41" cy="48" r="6" fill="#fff"/>
<circle cx="59" cy="48" r="6" fill="#fff"/><path d="M44 68h3v8h-3zM53 68h3v8h-3z" fill="#fff"/>`,
  corrosivos: `<path d="M50 18q14 18 14 27a14 14 0 0 1-28 0q0-9 14-27z" fill="#ebb845"/>
<path d="M20 66h18q3 8 12 8t12-8h18v14H20z"/>`,
  radiactivos: `<circle cx="50" cy="50" r="6"/>${[0, 120, 240]
    .map(
      (turn) =>
        `<path d="M44 39.6L34.5 23.2a31 31 0 0 1 31 0L56 39.6a12 12 0 0 0-12 0z" transform="rotate(${turn} 50 50)"/>`,
    )
    .join('')}`,
  armas: `<path d="M24 70L64 22q12 12 2 28L38 78z" transform="rotate(8 50 50)"/>
<path d="M20 74l8-8 12 12-8 8z" fill="#ebb845" transform="rotate(8 50 50)"/>`,
};

/** What may not travel, as the airline's editors show it. */
export const articles: Record<string, Picture> = Object.fromEntries(
  Object.entries(drawings).map(([name, drawing]) => [
    `articles/${name}`,
    picture(100, 100, `<circle cx="50" cy="50" r="50" fill="#E6F0F8"/><g fill="#34495E">${drawing}</g>`),
  ]),
);
