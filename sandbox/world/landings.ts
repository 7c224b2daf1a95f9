// Pages of the airline's editors that the app shows as its own.

import type { Landing } from '../../app/api/types/content';

/**
 * The sections come in several shapes: a title with a header image, plain rich text, collapsible
 * parts and a grid of images. The rich texts are HTML strings. The address keeps its query in
 * HTML-escaped form, with `&amp;` between the parameters, and `landingsOf` leaves that query out
 * when it compares.
 */
const pets: Landing = {
  nid: '410',
  landingPageUrl: '/adicionales/mascota-a-bordo?canal=app&amp;idioma=es',
  landingSectionReference: [
    { id: '1', title: 'Mascota a bordo', header_image: '/pictures/destinations/bariloche.png' },
    {
      id: '2',
      rich_text: `
<h1>Tu mascota viaja con vos</h1>
<p>Los perros y los gatos de hasta 9 kg, con su bolso, viajan en la cabina, debajo del asiento de adelante.</p>
<ul>
<li>Una mascota por pasajero, y hasta tres por vuelo: reservá su lugar al menos 48 horas antes.</li>
<li>El bolso es blando, cierra bien y mide hasta 36 x 33 x 19 cm.</li>
</ul>`,
    },
    {
      id: '3',
      title: 'Documentos',
      collapsible_reference: {
        components_reference: [
          {
            rich_text: `
<ol>
<li>Certificado de vacunación antirrábica, de más de 21 días y menos de un año.</li>
<li>Certificado de salud de un veterinario, de hasta diez días.</li>
<li>Para salir del país, el certificado sanitario de exportación.</li>
</ol>`,
          },
        ],
      },
    },
    {
      id: '4',
      title: 'Perros de asistencia',
      collapsible_reference: {
        components_reference: [
          { rich_text: '<p>Viajan sin cargo a los pies de su dueño, con su credencial y su arnés.</p>' },
        ],
      },
    },
    {
      id: '5',
      title: 'Antes de volar',
      image_grid_reference: [
        {
          image_grid_item: '/pictures/destinations/mendoza.png',
          image_grid_description: '<p class="text-align-center">Dale agua, y poca comida.</p>',
        },
        {
          image_grid_item: '/pictures/destinations/salta.png',
          image_grid_description: '<p class="text-align-center">Acostumbrala a su bolso.</p>',
        },
      ],
    },
  ],
};

/**
 * Only the stored address is cut at the question mark, so the argument has to be the bare path:
 * `/adicionales/mascota-a-bordo` gives the page, and the same path with a query gives an empty
 * list.
 */
export const landingsOf = (url: string): Landing[] =>
  url === pets.landingPageUrl?.split('?')[0] ? [pets] : [];
