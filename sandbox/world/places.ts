// Where the airline flies, and where its passengers live.
//
// - `findAirport(code)`, `airportsOf(code)`: an airport; the airports of a city's or an airport's code.
// - `distance(a, b)` in kilometres, `closestAirports(latitude, longitude)`.
// - `localNow(airport)`, `today()`, `clockDifference(a, b, day)`: the clocks of the airports.
// - `marketOf(codes)`: whether a trip is domestic, regional or international.
// - `airports`, `countries`, `cities`, `provincesOf(country)`, `places`, `searchPlaces(text)`: the lists that the app asks for.

import type { Airport, City, CitySuggestion, Country, Province } from '../../app/api/types/catalogs';
import type { Market } from '../../app/config/markets';

/**
 * One row of the airport table. `country` is the two-letter key into the time zones and the
 * country list, and `city.code` repeats the airport's code when the city has none of its own.
 * Degrees south and west are negative.
 */
export interface WorldAirport {
  code: string;
  name: string;
  city: { code: string; name: string };
  country: string;
  latitude: number;
  longitude: number;
  timeZone: string;
}

/**
 * The zone of a country's airports, unless a row names another, as that of LAX does. An airport in
 * a country without an entry here falls back to UTC.
 */
const timeZones: Record<string, string> = {
  AR: 'America/Argentina/Buenos_Aires',
  BO: 'America/La_Paz',
  BR: 'America/Sao_Paulo',
  CL: 'America/Santiago',
  CO: 'America/Bogota',
  DO: 'America/Santo_Domingo',
  ES: 'Europe/Madrid',
  FR: 'Europe/Paris',
  GB: 'Europe/London',
  IT: 'Europe/Rome',
  MX: 'America/Cancun',
  PE: 'America/Lima',
  PY: 'America/Asuncion',
  US: 'America/New_York',
  UY: 'America/Montevideo',
};

// Country, airport, city where it has a code of its own, names, position, time zone where it isn't the country's.
const airportTable = `
AR AEP BUE | Buenos Aires | Aeroparque Jorge Newbery | -34.56 -58.42
AR EZE BUE | Buenos Aires | Ezeiza Ministro Pistarini | -34.82 -58.54
AR AFA | San Rafael | Santiago Germanó | -34.59 -68.40
AR BHI | Bahía Blanca | Comandante Espora | -38.73 -62.17
AR BRC | San Carlos de Bariloche | Teniente Luis Candelaria | -41.15 -71.16
AR CNQ | Corrientes | Doctor Fernando Piragine Niveyro | -27.45 -58.76
AR COR | Córdoba | Ingeniero Ambrosio Taravella | -31.31 -64.21
AR CPC | San Martín de los Andes | Aviador Carlos Campos | -40.08 -71.14
AR CRD | Comodoro Rivadavia | General Enrique Mosconi | -45.79 -67.47
AR CTC | Catamarca | Coronel Felipe Varela | -28.60 -65.75
AR EQS | Esquel | Brigadier General Antonio Parodi | -42.91 -71.14
AR FMA | Formosa | El Pucú | -26.21 -58.23
AR FTE | El Calafate | Comandante Armando Tola | -50.28 -72.05
AR GPO | General Pico | General Pico | -35.70 -63.76
AR IGR | Puerto Iguazú | Cataratas del Iguazú | -25.74 -54.47
AR IRJ | La Rioja | Capitán Vicente Almandos Almonacid | -29.38 -66.80
AR JUJ | San Salvador de Jujuy | Gobernador Horacio Guzmán | -24.39 -65.10
AR LUQ | San Luis | Brigadier Mayor César Ojeda | -33.27 -66.36
AR MDQ | Mar del Plata | Astor Piazzolla | -37.93 -57.57
AR MDZ | Mendoza | El Plumerillo | -32.83 -68.79
AR NQN | Neuquén | Presidente Perón | -38.95 -68.16
AR PMY | Puerto Madryn | El Tehuelche | -42.76 -65.10
AR PRA | Paraná | General Justo José de Urquiza | -31.79 -60.48
AR PSS | Posadas | Libertador General José de San Martín | -27.39 -55.97
AR RCU | Río Cuarto | Las Higueras | -33.09 -64.26
AR REL | Trelew | Almirante Marcos Zar | -43.21 -65.27
AR RES | Resistencia | Resistencia | -27.45 -59.06
AR RGA | Río Grande | Gobernador Ramón Trejo Noel | -53.78 -67.75
AR RGL | Río Gallegos | Piloto Norberto Fernández | -51.61 -69.31
AR RHD | Termas de Río Hondo | Las Termas | -27.50 -64.94
AR ROS | Rosario | Islas Malvinas | -32.90 -60.79
AR RSA | Santa Rosa | Santa Rosa | -36.59 -64.28
AR SDE | Santiago del Estero | Vicecomodoro Ángel de la Paz Aragonés | -27.77 -64.31
AR SFN | Santa Fe | Sauce Viejo | -31.71 -60.81
AR SLA | Salta | Martín Miguel de Güemes | -24.86 -65.49
AR TUC | San Miguel de Tucumán | Teniente Benjamín Matienzo | -26.84 -65.10
AR UAQ | San Juan | Domingo Faustino Sarmiento | -31.57 -68.42
AR USH | Ushuaia | Malvinas Argentinas | -54.84 -68.30
AR VDM | Viedma | Gobernador Edgardo Castello | -40.87 -63.00
AR VLG | Villa Gesell | Villa Gesell | -37.24 -57.03
BO VVI SRZ | Santa Cruz de la Sierra | Viru Viru | -17.64 -63.14
BR BSB | Brasilia | Presidente Juscelino Kubitschek | -15.87 -47.92
BR CWB | Curitiba | Afonso Pena | -25.53 -49.18
BR FLN | Florianópolis | Hercílio Luz | -27.67 -48.55
BR GIG RIO | Río de Janeiro | Galeão | -22.81 -43.25
BR GRU SAO | San Pablo | Guarulhos | -23.43 -46.47
BR POA | Porto Alegre | Salgado Filho | -29.99 -51.17
BR SSA | Salvador de Bahía | Deputado Luís Eduardo Magalhães | -12.91 -38.33
CL SCL | Santiago de Chile | Arturo Merino Benítez | -33.39 -70.79
CO BOG | Bogotá | El Dorado | 4.70 -74.15
DO PUJ | Punta Cana | Punta Cana | 18.57 -68.36
ES BCN | Barcelona | Josep Tarradellas El Prat | 41.30 2.08
ES MAD | Madrid | Adolfo Suárez Barajas | 40.47 -3.56
FR CDG PAR | París | Charles de Gaulle | 49.01 2.55
GB LHR LON | Londres | Heathrow | 51.47 -0.45
IT FCO ROM | Roma | Fiumicino | 41.80 12.25
MX CUN | Cancún | Cancún | 21.04 -86.87
PE LIM | Lima | Jorge Chávez | -12.02 -77.11
PY ASU | Asunción | Silvio Pettirossi | -25.24 -57.52
US JFK NYC | Nueva York | John F. Kennedy | 40.64 -73.78
US LAX | Los Ángeles | Los Ángeles | 33.94 -118.41 | America/Los_Angeles
US MCO ORL | Orlando | Orlando | 28.43 -81.31
US MIA | Miami | Miami | 25.79 -80.29
UY MVD | Montevideo | Carrasco | -34.84 -56.03
UY PDP | Punta del Este | Capitán Curbelo | -34.86 -55.09
`;

/**
 * The trim takes off the line breaks around the table, which would otherwise become empty rows.
 * Columns part at a bar with a space on each side.
 */
const rows = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((row) => row.split(' | '));

/**
 * The order of the table is kept, and it matters: `airportsOf('BUE')` gives AEP before EZE, and
 * the offers take the first airport of a place for its clock.
 */
export const worldAirports: WorldAirport[] = rows(airportTable).map(
  ([codes = '', cityName = '', name = '', position = '', timeZone]) => {
    // "AR AEP BUE" gives the city BUE. "AR COR" has no third code, so the city takes the
    // airport's, which works because `code` is read before the default that uses it.
    const [country = '', code = '', cityCode = code] = codes.split(' ');
    const [latitude = 0, longitude = 0] = position.split(' ').map(Number);
    return {
      code,
      name,
      city: { code: cityCode, name: cityName },
      country,
      latitude,
      longitude,
      timeZone: timeZone ?? timeZones[country] ?? 'UTC',
    };
  },
);

/**
 * Built once when the module loads. If two rows had the same code, the later one would be found
 * here.
 */
const byCode = new Map(worldAirports.map((airport) => [airport.code, airport]));

/**
 * Takes either case, which matters because the ids of `places` are in lower case.
 */
export const findAirport = (code: string): WorldAirport | undefined => byCode.get(code.toUpperCase());

/** A city's code means all of its airports. */
export function airportsOf(code: string): WorldAirport[] {
  const wanted = code.toUpperCase();
  const ofCity = worldAirports.filter(({ city }) => city.code === wanted);
  const airport = findAirport(wanted);
  // The city goes first: "BUE" gives both of its airports, "AEP" is no city's code and gives just
  // itself, and an unknown code gives an empty list.
  return ofCity.length > 0 || !airport ? ofCity : [airport];
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;
/**
 * Just the coordinates, so that a bare point can be measured against an airport.
 */
type Position = Pick<WorldAirport, 'latitude' | 'longitude'>;

/**
 * The haversine formula on a sphere with a radius of 6371 km. The same point twice gives 0, and
 * one degree of latitude gives about 111.2 km.
 */
export function distance(from: Position, to: Position): number {
  const height = Math.sin(radians(to.latitude - from.latitude) / 2) ** 2;
  const width = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  const arc = height + Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * width;
  return 2 * 6371 * Math.asin(Math.sqrt(arc));
}

/**
 * Sorts a copy, because `sort` works in place and would change the order of `worldAirports` that
 * other lookups rely on.
 */
export const closestAirports = (latitude: number, longitude: number): Airport[] =>
  [...worldAirports]
    .sort((a, b) => distance(a, { latitude, longitude }) - distance(b, { latitude, longitude }))
    .slice(0, 5)
    .map(toCatalog);

/**
 * Offsets already worked out, by zone and day. Building a date formatter is slow, and airports in
 * the same zone share an entry.
 */
const offsets = new Map<string, number>();

/** Minutes that the airport's clock is ahead of UTC on a day such as "2024-03-05". */
function clockOffset({ timeZone }: WorldAirport, day: string): number {
  const key = `${timeZone} ${day}`;
  const known = offsets.get(key);
  // Compared with undefined because 0 is a real offset, such as London's in winter.
  if (known !== undefined) return known;
  // The offset at noon UTC stands for the whole day, even one on which the clocks change. A day
  // that isn't a valid date makes the formatter throw.
  const parts = new Intl.DateTimeFormat('en', { timeZone, timeZoneName: 'longOffset' }).formatToParts(
    new Date(`${day}T12:00:00Z`),
  );
  const text = parts.find(({ type }) => type === 'timeZoneName')?.value ?? '';
  // A zone level with UTC reads plain "GMT", without digits. The pattern doesn't match then, and
  // the defaults add up to 0.
  const [, sign = '+', hours = '0', minutes = '0'] = /GMT([+-])(\d+):(\d+)/.exec(text) ?? [];
  // The sign covers hours and minutes alike: "GMT-03:00" gives -180, and "GMT-03:30" would give
  // -210, not -150.
  const offset = Number(`${sign}1`) * (Number(hours) * 60 + Number(minutes));
  offsets.set(key, offset);
  return offset;
}

/**
 * Positive when the clock at `to` is ahead. From EZE to MAD on a day in January it is 60 - (-180)
 * = 240 minutes, and in July, with summer time in Madrid, 300.
 */
export const clockDifference = (from: WorldAirport, to: WorldAirport, day: string): number =>
  clockOffset(to, day) - clockOffset(from, day);

/** The minutes since midnight that an airport's clock shows now, and its day. */
export function localNow(airport: WorldAirport): { day: string; minutes: number } {
  const now = new Date();
  // Moves the instant by the offset and then reads it as if it were UTC, so the zone of the
  // machine plays no part. At 01:30 UTC on the 5th, an offset of -180 gives 22:30 on the 4th: that
  // day, and 1350 minutes.
  const local = new Date(now.getTime() + clockOffset(airport, now.toISOString().slice(0, 10)) * 60_000);
  return {
    day: local.toISOString().slice(0, 10),
    minutes: local.getUTCHours() * 60 + local.getUTCMinutes(),
  };
}

/** The day that the airline's travellers have: theirs is the clock of Buenos Aires. */
export function today(): string {
  const home = findAirport('AEP');
  // The empty text is for a table without AEP.
  return home ? localNow(home).day : '';
}

/**
 * Argentina is in the list too, so that a trip between it and a neighbour counts as regional.
 */
const region = ['AR', 'BO', 'BR', 'CL', 'PE', 'PY', 'UY'];

/** Of a trip that touches all these cities or airports. */
export function marketOf(codes: string[]): Market {
  // A city's code brings in the countries of all its airports, and an unknown code brings in none.
  // With no country at all the next test holds, and the trip counts as CABOTAGE.
  const visited = codes.flatMap((code) => airportsOf(code).map(({ country }) => country));
  // Has to come before the regional test, which a trip within Argentina would pass as well. AEP
  // and SCL make a REGIONAL trip; adding MAD makes it INTERNATIONAL.
  if (visited.every((country) => country === 'AR')) return 'CABOTAGE';
  return visited.every((country) => region.includes(country)) ? 'REGIONAL' : 'INTERNATIONAL';
}

// Two letters, three digits, telephone.
const countryTable = `
AR 032 54, AT 040 43, AU 036 61, BE 056 32, BO 068 591, BR 076 55, CA 124 1, CH 756 41, CL 152 56, CN 156 86,
CO 170 57, CR 188 506, CU 192 53, CZ 203 420, DE 276 49, DK 208 45, DO 214 1, EC 218 593, EG 818 20, ES 724 34,
FI 246 358, FR 250 33, GB 826 44, GR 300 30, GT 320 502, HN 340 504, HU 348 36, IE 372 353, IL 376 972, IN 356 91,
IT 380 39, JP 392 81, KR 410 82, LB 422 961, MA 504 212, MX 484 52, NI 558 505, NL 528 31, NO 578 47, NZ 554 64,
PA 591 507, PE 604 51, PL 616 48, PR 630 1, PT 620 351, PY 600 595, RU 643 7, SE 752 46, SV 222 503, TR 792 90,
UA 804 380, US 840 1, UY 858 598, VE 862 58, ZA 710 27`;

/**
 * Gives the names of countries in Spanish, so the table needs only their codes.
 */
const countryNames = new Intl.DisplayNames('es', { type: 'region' });

/**
 * Rows part at commas, and the trim takes off the line breaks between them. The numbers stay text,
 * which keeps the leading zero of "032". A comma at the end of the table would make an empty code,
 * on which `of` throws while the module loads.
 */
export const countries: Country[] = countryTable
  .split(',')
  .map((row) => row.trim().split(' '))
  .map(([code = '', isoCode = '', areaCode = '']) => ({
    code,
    isoCode,
    name: countryNames.of(code) ?? code,
    areaCode,
  }));

/**
 * Compares the case too, so a code from outside has to be put in capitals first, as `provincesOf`
 * does.
 */
const findCountry = (code: string) => countries.find((country) => country.code === code);

/**
 * Reads `countries` when it is called, so no list may be mapped with it as the module loads before
 * `countries` is filled. A country without an entry there shows its code as its name.
 */
function toCatalog({ code, name, city, country }: WorldAirport): Airport {
  return {
    iataCode: code,
    name,
    city: {
      iataCode: city.code,
      name: city.name,
      country: { code: country, name: findCountry(country)?.name ?? country },
    },
  };
}

export const airports: Airport[] = worldAirports.map(toCatalog);

/** Every code that a city goes by: its own, and those of its airports. */
export const cities: City[] = [
  ...new Map(
    worldAirports.flatMap(({ code, city, country }) => {
      const { name = country, areaCode = '' } = findCountry(country) ?? {};
      // Each airport gives two entries, and the map keeps one for each code. Both codes of COR are
      // the same and leave one city; AEP and EZE leave three: BUE, AEP and EZE.
      return [city.code, code].map((iataCode): [string, City] => [
        iataCode,
        { iataCode, name: city.name, country: { code: country, name, areaCode } },
      ]);
    }),
  ).values(),
];

/**
 * By country code in capitals. The names are split at commas and trimmed, so a list may run over
 * several lines, but no name can hold a comma.
 */
const provinceTable: Record<string, string> = {
  AR: `Buenos Aires, Catamarca, Chaco, Chubut, Ciudad Autónoma de Buenos Aires, Córdoba, Corrientes, Entre Ríos,
    Formosa, Jujuy, La Pampa, La Rioja, Mendoza, Misiones, Neuquén, Río Negro, Salta, San Juan, San Luis,
    Santa Cruz, Santa Fe, Santiago del Estero, Tierra del Fuego, Tucumán`,
  BO: 'Beni, Chuquisaca, Cochabamba, La Paz, Oruro, Pando, Potosí, Santa Cruz, Tarija',
  BR: `Acre, Alagoas, Amapá, Amazonas, Bahia, Ceará, Distrito Federal, Espírito Santo, Goiás, Maranhão,
    Mato Grosso, Mato Grosso do Sul, Minas Gerais, Pará, Paraíba, Paraná, Pernambuco, Piauí, Rio de Janeiro,
    Rio Grande do Norte, Rio Grande do Sul, Rondônia, Roraima, Santa Catarina, São Paulo, Sergipe, Tocantins`,
  CL: `Antofagasta, Araucanía, Arica y Parinacota, Atacama, Aysén, Biobío, Coquimbo, Los Lagos, Los Ríos,
    Magallanes, Maule, Metropolitana de Santiago, Ñuble, O'Higgins, Tarapacá, Valparaíso`,
  ES: `Andalucía, Aragón, Asturias, Canarias, Cantabria, Castilla y León, Castilla-La Mancha, Cataluña, Ceuta,
    Comunidad de Madrid, Comunidad Valenciana, Extremadura, Galicia, Islas Baleares, La Rioja, Melilla, Murcia,
    Navarra, País Vasco`,
  PY: `Alto Paraguay, Alto Paraná, Amambay, Asunción, Boquerón, Caaguazú, Caazapá, Canindeyú, Central, Concepción,
    Cordillera, Guairá, Itapúa, Misiones, Ñeembucú, Paraguarí, Presidente Hayes, San Pedro`,
  US: `Alabama, Alaska, Arizona, Arkansas, California, Colorado, Connecticut, Delaware, Florida, Georgia, Hawaii,
    Idaho, Illinois, Indiana, Iowa, Kansas, Kentucky, Louisiana, Maine, Maryland, Massachusetts, Michigan,
    Minnesota, Mississippi, Missouri, Montana, Nebraska, Nevada, New Hampshire, New Jersey, New Mexico, New York,
    North Carolina, North Dakota, Ohio, Oklahoma, Oregon, Pennsylvania, Rhode Island, South Carolina,
    South Dakota, Tennessee, Texas, Utah, Vermont, Virginia, Washington, West Virginia, Wisconsin, Wyoming`,
  UY: `Artigas, Canelones, Cerro Largo, Colonia, Durazno, Flores, Florida, Lavalleja, Maldonado, Montevideo,
    Paysandú, Río Negro, Rivera, Rocha, Salto, San José, Soriano, Tacuarembó, Treinta y Tres`,
};

/** A country whose provinces aren't kept here has one, of its own name. */
export const provincesOf = (country: string): Province[] =>
  (provinceTable[country.toUpperCase()] ?? findCountry(country.toUpperCase())?.name ?? '')
    .split(',')
    .map((name) => ({ name: name.trim() }))
    .filter(({ name }) => name);

/** What the search box offers: each city, and each airport of a city with several. */
export const places: CitySuggestion[] = [
  ...new Map(
    worldAirports.flatMap(({ code, name, city, country }) => {
      const land = findCountry(country)?.name;
      // The map goes by the code in capitals, while the suggestion's own id is in lower case, the
      // form that `searchPlaces` compares with. An airport's suggestion has its own code as
      // `cityCode` too.
      const place = (id: string, display: string): [string, CitySuggestion] => [
        id,
        { id: id.toLowerCase(), cityCode: id, cityName: city.name, display },
      ];
      const ofCity = place(city.code, `${city.name}, ${land} (${city.code})`);
      // BUE is offered as the city and as each of its two airports. A city with a single airport
      // is offered once, by the city's code. The city's entry comes up again with every airport,
      // and the map drops the repeats.
      return airportsOf(city.code).length > 1
        ? [ofCity, place(code, `${city.name}, ${name} (${code})`)]
        : [ofCity];
    }),
  ).values(),
];

/**
 * NFD parts a letter from its accent, and the accents are then removed: "Córdoba" becomes
 * "cordoba", and "ñ" becomes "n". Both sides of a comparison have to go through this.
 */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** By code, or by the beginning of a word; a code or a first word goes first. */
export function searchPlaces(text: string): CitySuggestion[] {
  const wanted = plain(text.trim());
  // Every text starts with the empty one, so without this a blank search would give the whole
  // list.
  if (!wanted) return [];
  // Lower is better, and 3 means no match. For "cor", Córdoba has 0 by its code and Corrientes 1
  // by its first word; for "plata", Mar del Plata has 2.
  const rank = ({ id, display = '' }: CitySuggestion) => {
    if (id === wanted) return 0;
    if (plain(display).startsWith(wanted)) return 1;
    // The space put before both texts makes a match begin where a word does, so "lata" doesn't
    // find Mar del Plata. The code at the end follows a bracket, not a space, and is matched only
    // as a whole, by the id.
    return ` ${plain(display)}`.includes(` ${wanted}`) ? 2 : 3;
  };
  // The filter makes a new list, so sorting leaves `places` as it is. The sort is stable: places
  // of the same rank stay in the order of the airport table.
  return places.filter((place) => rank(place) < 3).sort((a, b) => rank(a) - rank(b));
}
