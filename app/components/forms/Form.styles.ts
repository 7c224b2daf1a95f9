import styled from 'styled-components/native';
import { text } from '../theme';

/** The pieces that give all forms the same margins. */
export const Container = styled.View`
  width: 100%;
  padding: 0 15px 40px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const Footer = styled.View`
  padding: 0 15px;
`;

export const FormTitleWrapper = styled.View`
  flex-direction: row;
  margin-top: 25px;
`;

export const FormTitle = styled.Text.attrs({ accessibilityRole: 'header' })`
  ${text('semiBold', 's16', 'blue')}
  flex-shrink: 1;
  margin-left: 20px;
`;

export const FormDescription = styled.Text`
  ${text('regular', 's16', 'doveGray')}
  margin-top: 15px;
`;

/** Between two fields. */
export const Spacing = styled.View`
  width: 100%;
  height: 5px;
`;

export const RadioGroupContainer = styled.View`
  margin-top: 30px;
`;

export const CheckBoxContainer = styled.View`
  flex-direction: row;
  margin-top: 15px;
`;

export const CheckBoxWrapper = styled.View`
  flex-direction: row;
  margin-top: 40px;
`;

export const SpacingButton = styled.View`
  flex-direction: row;
  margin-top: 100px;
`;

export const ButtonWrapper = styled.View`
  align-items: center;
  justify-content: center;
`;

/** A link inside the label of a check box. */
export const CheckboxLink = styled.Text.attrs({ accessibilityRole: 'link' })`
  color: ${({ theme }) => theme.colors.blue};
  text-decoration: underline;
  text-decoration-color: ${({ theme }) => theme.colors.blue};
`;

export const LinkWrapper = styled.View`
  align-items: flex-start;
  margin-bottom: 10px;
`;

export const LinkText = styled.Text`
  ${text('regular', 's14', 'astral')}
  text-align: center;
`;

export const ContainerModal = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const FooterModal = styled.View`
  position: absolute;
  bottom: 0;
  width: 100%;
`;

export const SpacingFooter = styled.View`
  width: 100%;
  height: 35px;
`;

export const SwitchWrapper = styled.View<{ noJustify?: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: ${({ noJustify }) => (noJustify ? 'flex-start' : 'space-between')};
  width: 92%;
  margin: 24px 0;
`;

export const SwitchLabel = styled.Text`
  ${text('semiBold', 's16', 'blue')}
  flex-shrink: 1;
  margin-left: 15px;
`;
