import { noop } from '@/helpers/noop';
import { openAddress } from '@/platform/browser';
import { Plain, pieces, Row } from './AlertRichText.styles';
import { getElements, parseRichText, type RichElement } from './richText';

// The address is written as in a page, where "&" between parameters is "&amp;".
const open = (href: string) => openAddress(href.replaceAll('&amp;', '&')).catch(noop);

const draw = (elements: RichElement[]) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the elements of a text never change places
  elements.map((element, index) => <Element key={index} element={element} />);

function Element({ element }: { element: RichElement }) {
  if (element.tag === null) return <Plain>{element.content}</Plain>;
  const Piece = pieces[element.tag];
  const { href } = element;
  if (!href) return <Piece>{draw(element.content)}</Piece>;
  return (
    <Piece accessibilityRole="link" onPress={() => open(href)}>
      {draw(element.content)}
    </Piece>
  );
}

/** A notice in the markup of `richText`. */
export function AlertRichText({ text }: { text: string }) {
  const elements = getElements(parseRichText(text));
  const [first] = elements;
  if (first?.tag === null && elements.length === 1) {
    return <pieces.PARAGRAPH>{first.content}</pieces.PARAGRAPH>;
  }
  return <Row>{draw(elements)}</Row>;
}
