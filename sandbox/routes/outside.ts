/*
 * Answers paths that start with /web with a small page that shows the path and the query it was
 * called with.
 */
import type { Routes } from '../http';

/**
 * Turns signs that HTML would interpret into numeric references. The path is decoded before it
 * comes here, so that encoded signs are caught too.
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A stand-in for each page outside the app, so that every button leads somewhere. */
export const outside: Routes = {
  'GET /web*': ({ path, query }) => ({
    status: 200,
    raw: {
      type: 'text/html; charset=utf-8',
      content: `<!doctype html><html lang="es"><meta name="viewport" content="width=device-width">
<title>Corvana Solvane</title>
<body style="font: 18px/1.5 sans-serif; color: #34495E; margin: 15vh 24px; text-align: center">
<h1 style="color: #1279BF">Corvana Solvane</h1>
<p>Acá se abre la página <b>${escaped(decodeURIComponent(path.replace('/web', '') || '/'))}</b> del sitio.</p>
<p style="color: #808080; overflow-wrap: anywhere">${escaped(query.toString())}</p></body></html>`,
    },
  }),
};
