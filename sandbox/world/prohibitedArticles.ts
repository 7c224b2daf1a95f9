/*
 * Builds the content page about prohibited articles: a list of pictured items that may not travel,
 * followed by an HTML table of those that may travel on conditions. Both are turned into their
 * final form once, when the module loads, so each reader gets the same array.
 */
import type { ProhibitedArticles } from '../../app/api/types/checkin';

/** With a picture of the same name. */
const articles: Record<string, string> = {
  explosivos: 'Explosivos',
  gases: 'Gases',
  inflamables: 'Líquidos inflamables',
  baterias: 'Baterías sueltas',
  toxicos: 'Sustancias tóxicas',
  corrosivos: 'Corrosivos',
  radiactivos: 'Material radiactivo',
  armas: 'Armas',
};

/**
 * The first row holds the headings. Every row needs its cells in that order: article, hand
 * baggage, checked baggage.
 */
const table: string[][] = [
  ['Artículo', 'Equipaje de mano', 'Equipaje despachado'],
  ['Aerosoles de tocador', 'Hasta 100 ml', 'Hasta 500 ml'],
  ['Baterías de repuesto', 'Sí, protegidas', 'No'],
  ['Cigarrillos electrónicos', 'Sí, apagados', 'No'],
  ['Encendedor', 'Uno, con vos', 'No'],
  ['Hielo seco', 'Hasta 2,5 kg', 'Hasta 2,5 kg'],
  ['Tijeras de más de 6 cm', 'No', 'Sí'],
];

/**
 * Headings get plain td cells too, since each row passes through here alike. Joining with an empty
 * string keeps the commas of an array out of the markup.
 */
const rowOf = (cells: string[]) => `<tr>${cells.map((cell) => `<td>${cell}</td>`).join('')}</tr>`;

/** The content service's page, as the airline's editors would write it. */
export const prohibitedArticles: ProhibitedArticles[] = [
  {
    prohibitedHeaderTitle: 'Artículos prohibidos',
    prohibitedHeaderDesc:
      'Por tu seguridad y la de todos, estos artículos no pueden viajar con vos ni en tu equipaje despachado.',
    prohibitedItemReference: Object.entries(articles).map(([article, name]) => ({
      prohibited_item_image: `/pictures/articles/${article}.png`,
      prohibited_item_alt_text: name,
    })),
    prohibitedBodyTitle: 'Artículos con restricciones',
    prohibitedBodyDesc: 'Algunos artículos pueden viajar si cumplen estas condiciones.',
    prohibitedTableArticles: `<table>${table.map(rowOf).join('')}</table>
<p>Si tenés dudas, consultá en el mostrador antes de despachar tu equipaje.</p>`,
  },
];
