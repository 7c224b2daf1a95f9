import styled from 'styled-components/native';
import { isEmpty } from '@/helpers/isEmpty';
import { translate } from '@/i18n/translate';
import { images } from './images';
import { text, upright } from './theme';

const pictureWidth = upright.width / 8;

const Wrapper = styled.View`
  width: 100%;
  flex-direction: row;
  align-items: center;
  padding: 8px 0;
`;

const Picture = styled.Image.attrs({ source: images.sky_priority, resizeMode: 'contain' })`
  width: ${pictureWidth}px;
  height: ${(pictureWidth * 2) / 3}px;
  margin-right: 10px;
`;

const Texts = styled.View`
  flex: 1;
`;

const Line = styled.Text`
  ${text('regular', 's12', 'doveGray')}
`;

const Bold = styled.Text`
  ${({ theme }) => theme.fonts.bold()}
`;

/** Goes first: at the check-in, at the gate and at the belt. */
export const SkyPriority = ({ details }: { details?: string }) => (
  <Wrapper testID="sky-priority-wrapper-id">
    <Picture />
    <Texts>
      <Line>
        {translate('skyPriority.enjoy-the-benefits-of')}
        <Bold>{translate('skyPriority.bold-label')}</Bold>.
      </Line>
      {!isEmpty(details) && <Line>{details}</Line>}
    </Texts>
  </Wrapper>
);
