/*
 * Builds one landscape per destination out of SVG markup held in strings, keyed by a path under
 * destinations/. Small motifs such as trees and house fronts are drawn around their own foot at
 * 0,0, and at() then moves them to the spot where they stand and scales them. Lists of numbers are
 * mapped to shapes where a motif recurs with small changes. The strings end up in place(), which
 * lays the sky and wraps the whole as a picture. Order is depth throughout: mountains come before
 * water, water before boats, and nearby plants close to the end. The table is built once, when the
 * module loads.
 */
import { c } from './palette';
import { at, box, cloud, disc, line, mountain, oval, path, sun } from './parts';
import { picture } from './picture';

// What the sandbox's promotions show. Their names are written over the lower left: it stays calm there.
const [leaf, wood, ochre, clay, dusk] = ['#55a98a', '#2f7d68', '#d39f2f', '#c8694a', '#f6b98a'];

/**
 * Paints the sky over the whole 300 by 200 field before the body, so anything the body leaves open
 * shows sky and not an empty background. The body runs from far to near, since later shapes cover
 * earlier ones. Salta's hills depend on this: all six reach down to y 160, and the tallest, with
 * height 92, is drawn first. The next has 78 and hides everything but a strip of 14 at the top of
 * the first, and so on down to 20. In the reverse order the tallest would cover the rest.
 */
const place = (sky: string, ...body: string[]) => picture(300, 200, box(sky, 0, 0, 300, 200), ...body);

/**
 * Calls draw with 0 up to count - 1 and joins the results without a separator, so the outcome is
 * one string of markup and a count of 0 gives an empty one. The house fronts nest two calls, rows
 * outside and columns inside. A front of 34 by 58 with the usual step of 9 gets floor(52 / 10) = 5
 * rows and floor(31 / 9) = 3 columns, 15 windows in all, whose left edges lie at 4, 13 and 22. A
 * front narrower than 12 would get no windows at that step.
 */
const repeat = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** A pine of 40 points, its foot at 0,0. */
const pine = () =>
  box(c.slate, -1.5, -6, 3, 6) + path(wood, 'M0 -40L9 -24H5L12 -14H7L15 -4H-15L-7 -14H-12L-5 -24H-9Z');

/** A poplar of 40 points, its foot at 0,0. */
const poplar = () => box(c.slate, -1, -6, 2, 6) + oval(wood, 0, -22, 5.5, 18);

/** A palm of 80 points, its foot at 0,0. */
const palm = () =>
  line(ochre, 4, 'M0 0Q-3 -36 8 -66') +
  [
    'M8 -66Q24 -80 38 -66Q24 -70 8 -62',
    'M8 -66Q-8 -82 -24 -66Q-8 -70 8 -62',
    'M8 -66Q26 -66 32 -48Q20 -60 8 -62',
  ]
    .concat('M8 -66Q-10 -66 -15 -48Q-4 -60 8 -62', 'M8 -66Q14 -86 28 -86Q18 -78 10 -64')
    .map((d) => path(wood, `${d}Z`))
    .join('');

/** A house front with its windows, the foot at 0,0. */
const front = (width: number, height: number, fill: string, glass: string = c.mist, step = 9) =>
  box(fill, 0, -height, width, height) +
  repeat(Math.floor((height - 6) / 10), (row) =>
    repeat(Math.floor((width - 3) / step), (column) =>
      box(glass, 4 + column * step, -height + 6 + row * 10, step - 5, 5, 0.5),
    ),
  );

/**
 * Draws short level strokes that make a flat box of colour read as water. Each spot holds the left
 * end, the height in the picture and a length, not a right end: the path uses the relative h
 * command, so [104, 134, 26] runs from x 104 to x 130. The strokes are joined into one string,
 * which lets a scene pass them as a single shape. Call it after the box for the water, or that box
 * covers the strokes, and pick a colour that differs from the water's. Without spots the result is
 * an empty string.
 */
const ripples = (color: string, ...spots: [number, number, number][]) =>
  spots.map(([x, y, width]) => line(color, 2, `M${x} ${y}h${width}`)).join('');

/**
 * Draws two equal arcs side by side, as a gull is sketched from afar. Here x and y are the left
 * wing tip, not the middle, and size is the width of one wing, so the bird spans twice that. With
 * x 96, y 54 and size 6 the wings run from 96 to 102 and from 102 to 108, meeting again at y 54.
 * The control points lie 3 higher, which lifts each curve by half of that, 1.5. It takes its own
 * position and needs no at(); a smaller size shrinks the curves but keeps the stroke at 1.6.
 */
const bird = (x: number, y: number, size = 6) =>
  line(c.slate, 1.6, `M${x} ${y}q${size / 2} ${-size / 2} ${size} 0q${size / 2} ${-size / 2} ${size} 0`);

/**
 * Some shapes are computed and their numbers belong together. Mendoza's vine rows fan out because
 * an offset counts 0.16 times at y 98 and 1.25 times at y 200: offset 54 gives a strip from 158.64
 * to 163.64 at the top and from 209.5 to 243.5 at the bottom. Iguazu's rainbow moves both ends in
 * by 5 per band and shortens the radius by 5 too. The first band spans 168 to 280, twice its
 * radius of 56, and the fourth 183 to 265, twice 41, so all stay half circles around x 224. Change
 * only one and they no longer nest.
 */
export const destinations = {
  'destinations/bariloche': place(
    c.sky,
    at(232, 38, sun(15)),
    at(60, 48, cloud(), 0.42),
    at(60, 116, mountain(170, 70, c.havelock)),
    at(246, 116, mountain(180, 62, c.havelock)),
    at(152, 116, mountain(170, 94, c.astral)),
    path(wood, 'M0 108Q50 98 96 112T190 110T300 102V124H0Z'),
    box(c.havelock, 0, 120, 300, 80),
    path(c.astral, 'M96 120H208L158 168Q152 172 146 168Z', 'opacity=".55"'),
    ripples(c.sky, [104, 134, 26], [176, 146, 34], [120, 158, 20], [210, 132, 22]),
    path(leaf, 'M196 200Q226 158 300 150V200Z'),
    ...[
      [226, 178, 1.1],
      [252, 172, 1.6],
      [284, 176, 1.9],
    ].map(([x = 0, y = 0, scale]) => at(x, y, pine(), scale)),
    path(wood, 'M0 174Q60 166 120 200H0Z'),
  ),
  'destinations/mendoza': place(
    c.ice,
    at(64, 40, sun(15)),
    at(70, 96, mountain(200, 58, c.havelock)),
    at(230, 96, mountain(220, 76, c.havelock)),
    at(150, 96, mountain(150, 50, c.astral)),
    path(ochre, 'M0 90Q80 84 150 92T300 88V110H0Z'),
    box(leaf, 0, 98, 300, 102),
    ...[-270, -190, -118, -54, 0, 54, 118, 190, 270].map((x) =>
      path(wood, `M${150 + x * 0.16} 98h5L${150 + x * 1.25 + 26} 200H${150 + x * 1.25 - 8}Z`),
    ),
    ...[30, 42, 54, 66].map((x) => at(x, 100, poplar(), 0.8)),
    at(
      204,
      102,
      box(c.white, -22, -18, 44, 18) +
        path(clay, 'M-27 -18L-18 -29H18L27 -18Z') +
        box(clay, -4, -11, 8, 11) +
        box(c.havelock, -16, -12, 6, 5) +
        box(c.havelock, 10, -12, 6, 5),
    ),
    at(240, 102, poplar(), 0.9),
    // a bunch of grapes, close by
    at(
      262,
      150,
      path(wood, 'M-4 -18Q-34 -40 -40 -8Q-20 4 -4 -18Z') +
        ['-12 -8', '0 -10', '12 -8', '-7 3', '6 3', '-1 14', '11 13', '4 24']
          .map((spot) => spot.split(' ').map(Number))
          .map(([x = 0, y = 0]) => disc('#6a4a8f', x, y, 7.5))
          .join('') +
        line(wood, 3, 'M0 -16V-30'),
    ),
  ),
  'destinations/iguazu': place(
    c.sky,
    at(60, 36, cloud(c.mist), 0.42),
    at(246, 30, cloud(), 0.4),
    path(
      leaf,
      'M0 62Q22 44 48 58Q70 40 98 56Q124 46 150 60Q176 44 204 56Q232 40 258 56Q282 46 300 58V100H0Z',
    ),
    path(wood, 'M0 76H86Q96 64 150 64T214 76H300V180H0Z'),
    // the great curtain in the middle, and the smaller falls beside it
    path(c.white, 'M92 72Q110 66 150 66T208 72L218 170H82Z'),
    ...[104, 124, 146, 166, 188].map((x) => line(c.sky, 3, `M${x} 76L${150 + (x - 150) * 1.16} 150`)),
    ...[
      [8, 78, 16],
      [40, 84, 22],
      [230, 84, 18],
      [264, 78, 24],
    ].map(
      ([x = 0, y = 0, width = 0]) =>
        path(c.white, `M${x} ${y}h${width}l3 84h${-width - 6}Z`) +
        line(c.sky, 2.5, `M${x + width / 2} ${y + 6}l1 60`),
    ),
    box(c.aqua, 0, 158, 300, 42),
    ...[0, 44, 96, 150, 204, 252, 300].map((x, i) => oval(c.white, x, 158, 36, i % 2 ? 16 : 10)),
    ...[c.red, c.gold, c.green, c.havelock].map((color, i) =>
      line(
        color,
        5,
        `M${168 + i * 5} 150A${56 - i * 5} ${56 - i * 5} 0 0 1 ${280 - i * 5} 150`,
        'opacity=".55"',
      ),
    ),
    path(wood, 'M0 200V166Q40 158 70 176T140 200Z M300 200V168Q266 168 246 200Z'),
  ),
  'destinations/calafate': place(
    c.mist,
    at(54, 84, mountain(160, 60, c.havelock)),
    at(166, 84, mountain(190, 78, c.astral)),
    at(270, 84, mountain(150, 58, c.havelock)),
    path(
      c.white,
      'M0 92L14 78L28 86L44 72L62 84L78 70L98 82L116 68L134 82L150 72L170 84L190 70L206 82L224 74L242 86L262 72L280 84L300 76V140H0Z',
    ),
    path(c.ice, 'M0 100L28 94L62 102L98 94L134 102L170 94L206 102L242 96L280 102L300 96V142H0Z'),
    ...[12, 36, 58, 84, 106, 132, 154, 178, 204, 226, 250, 276].map((x, i) =>
      line(
        i % 3 ? c.aqua : c.havelock,
        2,
        `M${x} ${94 + (i % 3) * 5}l${i % 2 ? 4 : -3} 20l${i % 2 ? -3 : 2} 22`,
      ),
    ),
    box(c.havelock, 0, 140, 300, 60),
    box(c.aqua, 0, 140, 300, 5),
    path(
      c.white,
      'M196 160L210 148L226 152L238 160Z M92 150L102 143L112 150Z M262 176L276 164L292 170L298 176Z',
    ),
    path(c.ice, 'M196 160H238L230 165H204Z M92 150H112L108 153H96Z M262 176H298L292 181H268Z'),
    ripples(c.sky, [140, 158, 24], [170, 178, 30], [236, 188, 26], [60, 164, 20]),
    at(
      150,
      172,
      path(c.red, 'M-20 -4H22L16 6H-14Z') +
        box(c.white, -10, -12, 20, 8, 2) +
        line(c.slate, 1.5, 'M2 -12V-22'),
    ),
  ),
  'destinations/salta': place(
    c.sky,
    at(60, 40, sun(16)),
    at(216, 36, cloud(), 0.4),
    ...(
      [
        [c.rose, 92],
        [clay, 78],
        [c.cream, 62],
        ['#a8577a', 48],
        [c.gold, 34],
        [c.green, 20],
      ] as const
    ).map(([color, height]) =>
      path(
        color,
        `M0 ${146 - height}L40 ${124 - height}L78 ${140 - height}L120 ${108 - height}L170 ${136 - height}L214 ${114 - height}L262 ${140 - height}L300 ${126 - height}V160H0Z`,
      ),
    ),
    path(ochre, 'M0 142Q90 126 170 140T300 132V200H0Z'),
    path('#b98426', 'M0 170Q110 154 200 172T300 166V200H0Z'),
    ...[
      [232, 164, 1],
      [268, 180, 1.35],
      [196, 150, 0.6],
    ].map(([x = 0, y = 0, scale]) =>
      at(x, y, line(wood, 8, 'M0 0V-44M0 -14H-12V-28M0 -20H12V-36') + disc(c.red, 0, -49, 3), scale),
    ),
  ),
  'destinations/ushuaia': place(
    c.ice,
    at(46, 106, mountain(150, 66, c.havelock)),
    at(150, 106, mountain(180, 54, c.havelock)),
    at(258, 106, mountain(170, 74, c.astral)),
    box(c.astral, 0, 104, 300, 96),
    ripples(
      c.sky,
      [20, 118, 30],
      [86, 130, 24],
      [40, 148, 26],
      [130, 118, 20],
      [254, 122, 28],
      [120, 158, 24],
    ),
    path(c.slate, 'M142 166Q152 146 186 144Q236 138 262 152Q282 158 286 166Z'),
    at(
      212,
      146,
      path(c.red, 'M-13 0L-9 -70H9L13 0Z') +
        path(c.white, 'M-11.800 -20L-10.700 -42H10.700L11.800 -20Z') +
        box(c.slate, -12, -74, 24, 5, 1) +
        box(c.cream, -7, -86, 14, 12) +
        path(c.red, 'M-10 -86Q0 -100 10 -86Z'),
    ),
    ...[164, 176, 240, 252].map((x, i) =>
      at(
        x,
        150 + (i % 2) * 3,
        oval(c.ink, 0, -6, 3.6, 6.5) + oval(c.white, 1, -5, 2, 4.5) + disc(c.gold, 3, -10, 1.2),
      ),
    ),
    bird(96, 54),
    bird(118, 66, 5),
    ripples(c.sky, [214, 180, 34], [160, 188, 22]),
  ),
  'destinations/buenos-aires': place(
    dusk,
    at(96, 70, disc(c.cream, 0, 0, 26)),
    at(8, 132, front(34, 58, '#c98f6d', dusk)),
    at(44, 132, front(28, 82, c.astral, c.sky)),
    at(74, 132, front(40, 50, c.havelock, c.mist)),
    at(178, 132, front(34, 70, c.astral, c.sky)),
    at(214, 132, front(44, 48, c.havelock, c.mist)),
    at(260, 132, front(34, 78, '#c98f6d', dusk)),
    path(c.white, 'M137 132L141 38L146 28L151 38L155 132Z'),
    path(c.pale, 'M146 28L151 38L155 132H146Z'),
    box(wood, 0, 126, 300, 12),
    ...[18, 60, 104, 122, 170, 206, 250, 286].map((x) => disc(leaf, x, 126, 9)),
    box(c.slate, 0, 136, 300, 6),
    box(c.astral, 0, 142, 300, 58),
    path(c.white, 'M140 142H152L148 186H144Z', 'opacity=".35"'),
    ripples(
      dusk,
      [30, 154, 30],
      [84, 166, 22],
      [176, 156, 36],
      [236, 170, 30],
      [120, 180, 18],
      [200, 186, 24],
    ),
  ),
  'destinations/rio-de-janeiro': place(
    c.cream,
    at(60, 52, disc(c.gold, 0, 0, 20)),
    path(c.havelock, 'M0 112Q18 84 44 92Q70 62 96 92Q120 100 140 112Z'),
    path(wood, 'M196 120C200 72 206 40 228 34C252 34 258 78 268 120Z'),
    path(leaf, 'M138 120Q146 92 170 92Q194 92 206 120Z M256 120Q270 96 300 100V120Z'),
    line(c.slate, 1.2, 'M172 92L228 34'),
    at(198, 67, box(c.red, -7, -1, 14, 8, 3)),
    box(c.havelock, 0, 110, 300, 50),
    ripples(c.sky, [20, 122, 30], [96, 130, 26], [180, 126, 34], [250, 134, 26], [140, 142, 20]),
    at(120, 128, path(c.white, 'M0 -26V-4H-14Z M3 -22L13 -4H3Z') + path(c.navy, 'M-16 -2H16L10 4H-11Z')),
    path(c.cream, 'M0 160Q120 138 300 152V200H0Z'),
    path(ochre, 'M0 176Q140 158 300 170V200H0Z'),
    path(c.astral, 'M0 182Q140 166 300 176V200H0Z'),
    ...repeat(8, (i) => line(c.sky, 3, `M${i * 40 - 10} ${193 - i * 0.7}q10 -6 20 0t20 0`)),
    at(250, 172, palm(), 1.05),
  ),
  'destinations/montevideo': place(
    c.sky,
    at(70, 40, cloud(), 0.5),
    at(236, 30, cloud(c.mist), 0.4),
    at(10, 112, front(34, 44, c.cream, c.astral)),
    at(46, 112, front(30, 58, c.rose, c.astral)),
    at(78, 112, front(38, 40, c.white, c.astral)),
    at(118, 112, front(28, 50, c.cream, c.astral)),
    at(
      148,
      112,
      front(36, 64, c.pale, c.astral) +
        path(c.green, 'M6 -64Q18 -92 30 -64Z') +
        line(c.green, 2, 'M18 -78V-90'),
    ),
    at(186, 112, front(34, 42, c.rose, c.astral)),
    at(222, 112, front(30, 54, c.white, c.astral)),
    at(254, 112, front(38, 38, c.cream, c.astral)),
    box(c.pale, 0, 110, 300, 12),
    box(c.silver, 0, 120, 300, 4),
    ...[28, 84, 140, 196, 246, 284].map((x) => at(x, 114, palm(), 0.4)),
    box(c.havelock, 0, 124, 300, 76),
    ripples(c.sky, [24, 140, 30], [92, 134, 24], [150, 150, 30], [250, 140, 24], [60, 162, 22]),
    at(
      212,
      168,
      path(c.white, 'M0 -56V-8H-30Z') +
        path(c.gold, 'M4 -48L26 -8H4Z') +
        path(c.navy, 'M-34 -4H32L22 8H-24Z'),
    ),
    at(124, 142, path(c.white, 'M0 -24V-4H-12Z M2 -20L11 -4H2Z') + path(c.red, 'M-14 -2H13L9 3H-10Z')),
  ),
  'destinations/santiago': place(
    c.ice,
    at(40, 128, mountain(200, 84, c.havelock)),
    at(248, 128, mountain(220, 92, c.havelock)),
    at(148, 128, mountain(220, 112, c.astral)),
    at(18, 150, front(30, 52, c.white, c.havelock)),
    at(54, 150, front(26, 70, c.blue, c.sky)),
    at(84, 150, front(34, 40, c.pale, c.havelock)),
    at(172, 150, front(26, 58, c.pale, c.havelock)),
    path(c.navy, 'M204 150V46Q216 34 230 46V150Z'),
    ...[56, 68, 80, 92, 104, 116, 128].map((y) => box(c.aqua, 209, y, 16, 6)),
    at(236, 150, front(28, 66, c.blue, c.sky)),
    at(268, 150, front(26, 44, c.white, c.havelock)),
    path(leaf, 'M0 144Q40 132 84 144T170 142T300 140V200H0Z'),
    path(wood, 'M0 168Q90 152 180 170T300 162V200H0Z'),
    ...[128, 144, 196, 250, 276].map((x) => at(x, 158, disc(wood, 0, -10, 8) + box(c.slate, -1, -4, 2, 8))),
  ),
  'destinations/punta-cana': place(
    c.ice,
    at(76, 44, sun(17)),
    at(190, 42, cloud(), 0.45),
    box(c.havelock, 0, 92, 300, 16),
    box(c.aqua, 0, 104, 300, 60),
    ripples(c.white, [24, 116, 36], [110, 124, 30], [60, 136, 26], [180, 118, 30]),
    at(132, 104, path(c.white, 'M0 -26V-4H-14Z M3 -22L13 -4H3Z') + path(c.red, 'M-16 -2H16L10 4H-11Z')),
    path(c.white, 'M0 150Q90 136 170 148T300 134V200H0Z'),
    path('#f2d9a0', 'M0 156Q90 142 170 154T300 140V200H0Z'),
    path(ochre, 'M0 168Q120 154 300 176V200H0Z', 'opacity=".7"'),
    at(
      196,
      168,
      line(c.slate, 2.5, 'M0 0L-7 -44') +
        path(c.red, 'M-38 -36Q-12 -66 24 -46Z') +
        path(c.white, 'M-22 -39.500Q-14 -56 -9 -55Q-2 -54 6 -43.500Z'),
    ),
    at(250, 176, palm(), 1.45),
  ),
  'destinations/madrid': place(
    c.sky,
    at(236, 36, cloud(), 0.45),
    at(52, 46, cloud(c.mist), 0.4),
    at(0, 136, front(46, 62, '#e2b48a', c.white)),
    at(254, 136, front(46, 70, '#e2b48a', c.white)),
    path(c.astral, 'M0 74L8 62H40L46 74Z M254 66L262 54H294L300 66Z'),
    ...[56, 74, 228, 246].map((x) => at(x, 138, poplar(), 1)),
    path('#efe0c4', 'M84 138V74H118V60H182V74H216V138Z'),
    path(c.white, 'M80 70H118V76H80Z M182 70H220V76H182Z M114 56H186V62H114Z M134 56Q150 36 166 56Z'),
    ...[128, 152].map((x) => path(c.astral, `M${x} 138V92a10 10 0 0 1 20 0V138Z`)),
    ...[92, 190].map((x) => path(c.astral, `M${x} 138V100a9 9 0 0 1 18 0V138Z`)),
    ...[120, 150, 180].map((x) => box(c.white, x - 1.5, 80, 3, 58)),
    box(leaf, 0, 136, 300, 12),
    ...[90, 108, 126, 144, 162, 180, 198].map((x, i) => disc(i % 2 ? c.red : c.gold, x + 6, 140, 4.5)),
    box(c.slate, 0, 148, 300, 52),
    ...[166, 236].map((x) => box(c.white, x, 172, 40, 4, 2)),
  ),
  'destinations/miami': place(
    '#ffd9c7',
    at(150, 84, disc(c.cream, 0, 0, 34)),
    at(14, 126, front(36, 56, c.aqua, c.white)),
    at(54, 126, front(30, 84, c.white, c.havelock)),
    at(88, 126, front(42, 46, c.rose, clay)),
    at(134, 126, front(30, 66, c.green, c.white) + box(c.white, 11, -80, 8, 14)),
    at(168, 126, front(36, 92, c.havelock, c.mist)),
    at(208, 126, front(32, 58, c.cream, clay)),
    at(244, 126, front(42, 74, c.white, c.havelock)),
    box('#f2d9a0', 0, 122, 300, 12),
    ...[36, 88, 132, 166, 206, 252].map((x) => at(x, 130, palm(), 0.5)),
    box(c.aqua, 0, 132, 300, 68),
    box(c.white, 0, 132, 300, 3),
    box(c.havelock, 0, 160, 300, 40),
    ripples(c.white, [40, 146, 30], [120, 150, 24], [200, 144, 34]),
    at(
      224,
      170,
      path(c.white, 'M-34 -6H36L22 8H-24Z') +
        path(c.red, 'M-30 -1H32L28 2.500H-28Z') +
        path(c.navy, 'M-12 -6L-2 -15H14L20 -6Z'),
    ),
    ripples(c.sky, [120, 176, 30], [160, 188, 30], [256, 190, 24]),
  ),
};
