import { useNavigation } from '@react-navigation/native';
import styled from 'styled-components/native';
import { Button } from '@/components/Button';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';

const Again = styled.View`
  width: 94%;
  align-self: center;
  margin-bottom: 24px;
`;

/** The way back, below what was found. */
export function SearchAgain() {
  const navigation = useNavigation();
  return (
    <Again>
      <Button
        primary
        text={translate('SEARCH_searchOtherFlight')}
        fontSize={theme.sizeNumber(16)}
        onPress={navigation.goBack}
      />
    </Again>
  );
}
