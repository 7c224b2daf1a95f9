import styled from 'styled-components/native';
import { theme } from './theme';

interface Props {
  /** "#" in a word makes it bold and joins two words into one, "|" glues the next word to it. */
  initialText: string;
  color?: string;
  /** A switch: any value gives the larger size. */
  fontSize?: number;
}

const Paragraph = styled.Text<{ $color: string; $size: number }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ $size }) => $size}px;
  color: ${({ $color }) => $color};
`;

const Bold = styled.Text`
  ${({ theme }) => theme.fonts.bold()}
`;

const Plain = styled.Text``;

/** The marks become spaces, they don't disappear. */
export const getWords = (text: string): { bold: boolean; shown: string }[] =>
  text.split(' ').map((word, index, { length }) => {
    const bold = word.includes('#');
    const glued = word.includes('|') && !bold;
    const space = index === length - 1 || glued ? '' : ' ';
    return { bold, shown: word.replace(/[#"|]/g, ' ') + space };
  });

/** A text of the dictionary with some of its words in bold. */
export function TextBold({ initialText, color = theme.colors.gray, fontSize }: Props) {
  return (
    <Paragraph $color={color} $size={theme.sizeNumber(fontSize ? 14 : 13)}>
      {getWords(initialText).map(({ bold, shown }, index) => {
        const Run = bold ? Bold : Plain;
        const testID = `${bold ? 'text-miles-bold-id' : 'text-id'}-${index}`;
        return (
          <Run key={testID} testID={testID}>
            {shown}
          </Run>
        );
      })}
    </Paragraph>
  );
}
