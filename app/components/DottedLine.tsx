import styled from 'styled-components/native';
import { theme } from './theme';

const Container = styled.View<{ $withMargin: boolean }>`
  width: 100%;
  align-items: center;
  overflow: hidden;
  margin: ${({ $withMargin }) => ($withMargin ? '10px 0' : 0)};
`;

const Dots = styled.Text.attrs({ numberOfLines: 1, adjustsFontSizeToFit: true, ellipsizeMode: 'clip' })<{
  $color: string;
}>`
  color: ${({ $color }) => $color};
`;

const dots = '..'.repeat(80);

interface Props {
  color?: string;
  withVerticalMargin?: boolean;
}

/** Separates the rows of prices, passengers and flights. */
export const DottedLine = ({ color = theme.colors.blue, withVerticalMargin = false }: Props) => (
  <Container $withMargin={withVerticalMargin} aria-hidden>
    <Dots $color={color}>{dots}</Dots>
  </Container>
);
