// The terms of each service, by the name that the app asks for.

import type { TermsConditions } from '../../app/api/types/content';
import { webLinks } from '../../app/config/webLinks';

/**
 * Each key is the name that termsOf is asked for, and it is also handed back in the answer, so
 * renaming one changes both. The type accepts any text as a key, so the compiler does not notice a
 * misspelt one. Each text is HTML that opens with a heading equal to its title; change the two
 * together. The links are filled in from webLinks once, when the module loads. Some rules are told
 * in more than one entry, such as the refund when the airline cancels a flight, so a change to one
 * may concern another.
 */
const texts: Record<string, { title: string; text: string }> = {
  additional_luggage: {
    title: 'Equipaje adicional',
    text: `
<h1>Equipaje adicional</h1>
<p>Es el equipaje que sumás al que ya incluye tu tarifa. Lo comprás por pasajero y por tramo.</p>
<table>
<thead><tr><th>Equipaje</th><th>Peso</th><th>Medidas</th></tr></thead>
<tbody>
<tr><td>Valija en bodega</td><td>23 kg</td><td>158 cm</td></tr>
<tr><td>Bicicleta o tabla</td><td>23 kg</td><td>300 cm</td></tr>
<tr><td>Bolso de mano</td><td>10 kg</td><td>115 cm</td></tr>
</tbody>
</table>
<p>El peso y las medidas son los máximos. Las medidas suman alto, largo y ancho.</p>
<h2>Cuánto podés llevar</h2>
<ul>
<li>Hasta tres valijas adicionales por pasajero. En los aviones ATR, hasta dos.</li>
<li>El equipaje especial viaja en su funda y depende del lugar en la bodega.</li>
<li>Los bebés sin asiento no suman equipaje adicional.</li>
</ul>
<h2>Si te pasás</h2>
<p>Lo que supere el peso o las medidas se paga en el aeropuerto, donde es más caro. Ningún bulto puede pesar más de 32 kg.</p>
<h2>Cambios y devoluciones</h2>
<p>Si cancelamos tu vuelo, te devolvemos lo que pagaste. Si cambiás la fecha, tu equipaje pasa al nuevo vuelo de la misma ruta. Si no lo usás, no se devuelve.</p>
<p>Mirá <a href="${webLinks.LUGGAGE_ALLOWANCE}">qué equipaje incluye tu tarifa</a>.</p>`,
  },
  vip_lounge: {
    title: 'Salón Vellun',
    text: `
<h1>Salón Vellun</h1>
<p>Tu acceso vale para una persona, en el aeropuerto de Ezeiza, el día de tu vuelo.</p>
<h2>Para entrar</h2>
<ol>
<li>Hacé el check-in y despachá tu equipaje.</li>
<li>Pasá los controles de seguridad y migraciones.</li>
<li>Mostrá tu tarjeta de embarque y tu documento en la recepción.</li>
</ol>
<h2>Tené en cuenta</h2>
<ul>
<li>Podés entrar desde tres horas antes de la salida.</li>
<li>Los menores de 12 años entran con un adulto. Los de hasta 2 años no pagan.</li>
<li>Servimos alcohol solo a mayores de 18 años.</li>
<li>En el salón no se anuncian los vuelos: seguí el tuyo en las pantallas.</li>
</ul>
<h2>Cambios y devoluciones</h2>
<p>Si cambiás tu vuelo por otro que sale de Ezeiza, el acceso pasa a la nueva fecha. Si cancelamos tu vuelo o el salón está cerrado, te devolvemos lo que pagaste.</p>`,
  },
  booking_terms_and_conditions: {
    title: 'Condiciones de la reserva',
    text: `
<h1>Condiciones de la reserva</h1>
<h2>Precio y pago</h2>
<ul>
<li>El precio incluye los impuestos y las tasas, salvo los que algunos aeropuertos cobran en el lugar.</li>
<li>El precio queda firme cuando confirmamos el pago. Hasta entonces puede cambiar.</li>
<li>Si elegís pagar más tarde, guardamos tu lugar hasta la fecha que figura en la reserva.</li>
</ul>
<h2>Tus datos</h2>
<p>Escribí los nombres como están en el documento de viaje. El pasaje es personal y no se puede pasar a otra persona.</p>
<h2>Cambios y devoluciones</h2>
<ul>
<li>Dependen de tu tarifa. Pedilos antes de la salida del vuelo.</li>
<li>Si cambiás, pagás la diferencia de tarifa, si la hay.</li>
<li>Usá los tramos en orden: si no volás el primero sin avisarnos, se cancelan los que siguen.</li>
</ul>
<h2>Si cambia tu vuelo</h2>
<p>Te avisamos por e-mail. Si el nuevo horario no te sirve, elegís otro vuelo o te devolvemos el dinero, sin cargo.</p>
<h2>Si te arrepentís</h2>
<p>Tenés diez días desde la compra para anularla, siempre que falte más de un día para volar.</p>
<p><a class="button" href="${webLinks.REFUND_URL}">Anular una compra</a></p>
<p>Leé el <a href="${webLinks.TERMS_BOOKING}">contrato de transporte completo</a>.</p>`,
  },
  checkin_online: {
    title: 'Check-in online',
    text: `
<h1>Check-in online</h1>
<table>
<thead><tr><th>Tu vuelo</th><th>Abre</th><th>Cierra</th></tr></thead>
<tbody>
<tr><td>De cabotaje</td><td>48 horas antes</td><td>45 minutos antes</td></tr>
<tr><td>Internacional</td><td>24 horas antes</td><td>45 minutos antes</td></tr>
</tbody>
</table>
<h2>Antes de viajar</h2>
<ul>
<li>Revisá que tu documento esté vigente y que tengas las visas que te pidan.</li>
<li>Los menores que salen del país sin sus dos padres necesitan una autorización.</li>
<li>No lleves <strong>explosivos, gases, líquidos inflamables ni baterías sueltas</strong>.</li>
</ul>
<h2>En el aeropuerto</h2>
<ol>
<li>Llegá dos horas antes, o tres si tu vuelo es internacional.</li>
<li>Si llevás equipaje para despachar, pasá por el mostrador.</li>
<li>Presentate en la puerta 40 minutos antes de la salida: después no podés embarcar.</li>
</ol>
<p>Al confirmar el check-in aceptás estas condiciones y las del <a href="${webLinks.TERMS_BOOKING}">contrato de transporte</a>.</p>`,
  },
};

/**
 * Gives a list with a single entry, or undefined for a name that has no text, so the caller must
 * handle both. For "checkin_online" the entry has that name as its id and as its
 * termsConditionsUrl, "Check-in online" as its title, and the HTML as its text.
 */
export function termsOf(name: string): TermsConditions[] | undefined {
  // The name must match a key exactly, with its underscores and lower case: "vip_lounge" is found,
  // "VIP_LOUNGE" or "vip-lounge" is not. Nothing is trimmed or converted first.
  const terms = texts[name];
  // For an unknown name the undefined itself is passed on, not an empty list. The URL field
  // carries the plain name, not a web address, so whoever reads it has to know how to turn it into
  // one. The list and its entry are made anew on each call, so changing them leaves the stored
  // texts as they were.
  return (
    terms && [{ id: name, title: terms.title, termsConditionsText: terms.text, termsConditionsUrl: name }]
  );
}
