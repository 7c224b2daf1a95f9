import styled from 'styled-components/native';
import { text } from '@/components/theme';

export const BoxWrapper = styled.View`
  width: 100%;
`;

export const Content = styled.View``;

export const Row = styled.View`
  min-height: 33px;
  flex-direction: row;
  align-items: center;
`;

export const AirlineData = styled(Row)`
  justify-content: flex-end;
  column-gap: 8px;
`;

export const SmallText = styled.Text`
  ${text('regular', 's12', 'gray')}
`;

export const RegularText = styled.Text`
  ${text('regular', 's14', 'gray')}
  flex-shrink: 1;
`;

export const LargeText = styled.Text`
  ${text('semiBold', 's16', 'gray')}
`;

export const IconWrapper = styled.View`
  margin-left: 5px;
`;

export const ConditionsWrapper = styled(Row)`
  flex-wrap: wrap;
  justify-content: space-between;
  column-gap: 8px;
`;

export const ConditionsTitle = styled.TouchableOpacity.attrs({ accessibilityRole: 'button', hitSlop: 12 })`
  flex-direction: row;
  align-items: center;
`;

export const StopDetailsWrapper = styled.View`
  width: 50%;
  align-self: flex-start;
  padding: 8px 5px 8px 0;
`;

export const LinkWrapper = styled.View`
  align-items: center;
  padding-top: 10px;
`;
