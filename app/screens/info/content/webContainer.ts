import { PixelRatio, Platform } from 'react-native';
import { theme, upright } from '@/components/theme';

const { colors, fonts, shadows } = theme;

/** A page is laid out wider than the screen and drawn smaller, so that tables have room. */
export const pageScale = 0.8;

/** A length of the app, as it has to be written in a page. */
const size = (points: number) => `${Math.round(theme.sizeNumber(points) / pageScale)}px`;

// A phone's browser may not know the app's fonts: the weight is written out for those that take their place.
const regular = `font-family: '${fonts.regular(false).fontFamily}', sans-serif; font-weight: normal;`;
const semiBold = `font-family: '${fonts.semiBold(false).fontFamily}', sans-serif; font-weight: 600;`;

const style = `
* { box-sizing: border-box; }
body {
  ${regular}
  display: flow-root; margin: 0 ${size(16)}; padding-bottom: ${size(16)}; overflow-wrap: break-word;
  color: ${colors.grayScorpion}; font-size: ${size(16)}; line-height: 1.45;
}
h1 { ${semiBold} color: ${colors.blue}; font-size: ${size(22)}; line-height: 1.2; margin: 0 0 0.5em; }
h2 { ${regular} color: ${colors.doveGray}; font-size: ${size(18)}; line-height: 1.25; margin: 1.4em 0 0.5em; }
p { margin: 0 0 0.9em; }
b, strong { ${semiBold} }
a { ${semiBold} color: ${colors.blue}; }
img { display: block; max-width: 100%; height: auto; margin: 0 auto; }

ul, ol { list-style: none; margin: 0 0 0.9em; padding: 0; }
li { position: relative; margin-bottom: 0.5em; }
li::before { position: absolute; left: 0; color: ${colors.blue}; }
ul > li { padding-left: 1.3em; }
ul > li::before { content: '•'; font-size: 1.8em; line-height: 0.7; }
ol { counter-reset: item; }
ol > li { counter-increment: item; padding-left: 2em; }
ol > li::before {
  ${semiBold}
  content: counter(item); width: 1.8em; border-radius: 50%; top: 0.1em;
  background: ${colors.blue}; color: ${colors.white}; font-size: 0.8em; line-height: 1.8em; text-align: center;
}

.button {
  ${semiBold}
  display: inline-block; padding: 0.7em 1.4em; border-radius: ${size(3)};
  background: ${colors.blue}; color: ${colors.white}; text-decoration: none;
}

table, thead, tbody, tfoot { display: block; width: 100%; }
table { margin-bottom: 0.9em; }
tr { display: flex; margin-bottom: 0.4em; border-radius: ${size(6)}; box-shadow: 0 1px 4px ${shadows.black20}; }
th, td { flex: 1; min-width: 0; padding: 0.6em; text-align: left; }
thead tr, th { ${semiBold} background: ${colors.blue}; color: ${colors.white}; }
th:first-child { border-radius: ${size(6)} 0 0 ${size(6)}; }
th:last-child { border-radius: 0 ${size(6)} ${size(6)} 0; }

.align-left, .align-right { margin-left: 0; margin-right: 0; }
.text-align-center { text-align: center; }
.text-align-right { text-align: right; }
.text-align-left { text-align: left; }
.text-align-justify { text-align: justify; }
`;

// The app asks the page for its height; nothing that the page brings along may run, or load a page into it.
const policy = "script-src 'none'; object-src 'none'; frame-src 'none'";

const width = upright.width / pageScale;

/** The text size of the phone's settings: Android sees to it by itself. */
const textSize = () => (Platform.OS === 'ios' ? Math.round(PixelRatio.getFontScale() * 100) : 100);

/** A page around what the editors wrote, in the looks of the app. */
export const getWebContainer = (fragment: string) => `<!DOCTYPE html>
<html lang="es">
<head>
<meta http-equiv="Content-Type" content="text/html; charset=utf-8">
<meta http-equiv="Content-Security-Policy" content="${policy}">
<meta name="viewport" content="width=${width}, user-scalable=no">
<style>html { -webkit-text-size-adjust: ${textSize()}%; } ${style}</style>
</head>
<body>${fragment}</body>
</html>`;

/** Editors leave out the beginning of an address. */
export const urlify = (html: string) => html.replace(/(href=["'])(www)/gi, '$1https://$2');
