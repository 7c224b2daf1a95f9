import styled from 'styled-components/native';

export const Frame = styled.Pressable<{ $background: string; $border: string; $padding: string }>`
  width: 100%;
  min-height: 44px;
  justify-content: center;
  padding: ${({ $padding }) => $padding};
  border: 1px solid ${({ $border }) => $border};
  border-radius: 3px;
  background-color: ${({ $background }) => $background};
`;

export const Content = styled.View<{ $centered: boolean; $pressed: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: ${({ $centered }) => ($centered ? 'center' : 'flex-start')};
  opacity: ${({ $pressed }) => ($pressed ? 0.5 : 1)};
`;

export const Texts = styled.View<{ $beside: boolean }>`
  flex-shrink: 1;
  margin-left: ${({ $beside }) => ($beside ? 20 : 0)}px;
`;

export const Label = styled.Text<{ $color: string; $size: number; $align: string }>`
  ${({ theme }) => theme.fonts.semiBold()}
  font-size: ${({ $size }) => $size}px;
  letter-spacing: 1.3px;
  text-align: ${({ $align }) => $align};
  color: ${({ $color }) => $color};
`;

export const Description = styled.Text<{ $color: string; $align: string }>`
  ${({ theme }) => theme.fonts.regular()}
  font-size: ${({ theme }) => theme.sizes.s12};
  text-align: ${({ $align }) => $align};
  color: ${({ $color }) => $color};
`;
