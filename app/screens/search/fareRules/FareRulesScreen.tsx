import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { FareConditions } from '@/components/FareConditions';
import { useHeader } from '@/components/navigation/useHeader';
import { Screen } from '@/components/Screen';
import { SkyPriority } from '@/components/SkyPriority';
import { theme } from '@/components/theme';
import { translate } from '@/i18n/translate';
import { getFareConditionsObjectByBrandId } from '@/store/shopping/brandConfigurations';
import { getBrandsColorsByCode, getBrandsNamesByCode } from '@/store/shopping/catalogs/brands';
import * as searchResults from '@/store/shopping/searchResults';
import { getFareFamilies } from '@/store/shopping/searchResults';

const { colors } = theme;

interface Tint {
  /** Of the fare family: six hexadecimal digits. */
  $color: string;
}

const Families = styled.ScrollView.attrs({ contentContainerStyle: { flexGrow: 1 } })``;

const Family = styled.View<Tint>`
  padding: 8px 12px 8px 32px;
  background-color: ${({ $color }) => $color}30;
`;

const Bar = styled.View<Tint>`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 0;
  width: 20px;
  background-color: ${({ $color }) => $color}99;
`;

const Row = styled.View`
  flex-direction: row;
`;

const Name = styled.Text.attrs({ accessibilityRole: 'header' })<Tint>`
  ${({ theme }) => theme.fonts.semiBold()}
  width: 28%;
  padding: 4px 8px 0 0;
  font-size: ${({ theme }) => theme.sizes.s18};
  color: ${({ $color }) => $color}99;
`;

const Conditions = styled.View`
  flex: 1;
`;

const Priority = styled.View`
  padding: 4px 0 8px 15px;
`;

/** One family. Where the catalog doesn't know it, its code stands for its name. */
function FareFamily({ id }: { id: string }) {
  const rows = getFareConditionsObjectByBrandId(useSelector(searchResults.mapFareRules), id);
  const configuration = useSelector(searchResults.getBrandConfigurations)[id];
  const color = useSelector(getBrandsColorsByCode)[id] ?? colors.blue;
  const name = useSelector(getBrandsNamesByCode)[id] ?? id;
  return (
    <Family $color={color}>
      <Bar $color={color} />
      <Row>
        <Name $color={color}>{name}</Name>
        <Conditions>
          <FareConditions fareConditions={rows} />
        </Conditions>
      </Row>
      {configuration?.skyPriority && (
        <Priority>
          <SkyPriority details={configuration.brandConfigurationDetail?.skyPriorityDetails} />
        </Priority>
      )}
    </Family>
  );
}

/** What each fare family of the search includes, one under the other. */
export function FareRulesScreen() {
  const families = useSelector(getFareFamilies);

  useHeader(translate('screenNames.fare-rules'));

  return (
    <Screen color={colors.white}>
      <Families>
        {families.map(({ id }) => (
          <FareFamily key={id} id={id} />
        ))}
      </Families>
    </Screen>
  );
}
