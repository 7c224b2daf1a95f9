import styled from 'styled-components/native';
import { DottedLine } from '@/components/DottedLine';
import { FormTitle, FormTitleWrapper } from '@/components/forms/Form.styles';
import { Icon } from '@/components/Icon';

const Wrapper = styled.View`
  margin-top: 25px;
`;

/** Begins a section that only some routes ask for. */
export const SectionTitle = ({ icon, title }: { icon: string; title: string }) => (
  <Wrapper>
    <DottedLine />
    <FormTitleWrapper>
      <Icon name={icon} size={18} />
      <FormTitle>{title}</FormTitle>
    </FormTitleWrapper>
  </Wrapper>
);
