import styled from 'styled-components/native';
import { Porthole } from '@/animations/Porthole';
import { settings } from '@/config/settings';
import { translate } from '@/i18n/translate';

const Space = styled.View<{ $height: number }>`
  height: ${({ $height }) => $height}px;
  align-items: center;
  justify-content: center;
`;

/** Waiting: a plane on its way. */
export const SpinnerLoader = ({ height = 150 }: { height?: number }) => (
  <Space
    $height={height}
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={translate('label.loading')}
  >
    <Porthole size={height * 0.6} still={settings.automatedRun === 'true'} />
  </Space>
);
