import { useNavigation } from '@react-navigation/native';
import { Fragment, type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { AncillaryPassenger } from '@/api/types/ancillaries';
import { Alert, AlertTypes } from '@/components/Alert';
import { Collapsible } from '@/components/Collapsible';
import { DottedLine } from '@/components/DottedLine';
import { Link } from '@/components/Link';
import { openUrl } from '@/components/openUrl';
import { text, theme } from '@/components/theme';
import { ancillaryGroupCodes } from '@/config/ancillaries';
import { IconNames } from '@/config/icons';
import { webLinks } from '@/config/webLinks';
import { noop } from '@/helpers/noop';
import { translate } from '@/i18n/translate';
import type { RootState } from '@/store/types';
import { AncillaryItem } from './AncillaryItem';
import { ANCILLARY_SECTIONS, type SectionCode } from './sections';

const { colors } = theme;

const SectionContent = styled.View`
  flex: 1;
  padding: 15px;
`;

const Row = styled.View`
  row-gap: 8px;
  margin-bottom: 15px;
`;

const Description = styled.Text`
  ${text('regular', 's14', 'doveGray')}
`;

const BoldText = styled.Text`
  ${({ theme }) => theme.fonts.bold()}
`;

interface FrameProps {
  title: string;
  isExpanded?: boolean;
  children: ReactNode;
}

export const CollapsibleSection = ({ title, isExpanded, children }: FrameProps) => (
  <Collapsible
    title={title}
    isExpanded={isExpanded}
    backgroundColor={colors.white}
    color={colors.doveGray}
    borderColor={theme.shadows.black10}
    contentColor={colors.concrete}
  >
    {children}
  </Collapsible>
);

/** One kind of extras, for each passenger. */
export function ExtrasSection({ type, isCheckout }: { type: SectionCode; isCheckout: boolean }) {
  const navigation = useNavigation();
  const { title, getPassengers, getDescription, fixedDescription, terms } = ANCILLARY_SECTIONS[type];
  const passengers = useSelector<RootState, AncillaryPassenger[]>(getPassengers);
  const description = useSelector(getDescription);
  const [bold, plain] = fixedDescription;

  const readTerms = () => {
    if (type === ancillaryGroupCodes.ADDITIONAL_LUGGAGE) openUrl(webLinks.LUGGAGE_ALLOWANCE).catch(noop);
    else if (terms) navigation.navigate('Terms', { content: terms });
  };

  return (
    <CollapsibleSection title={title}>
      <SectionContent>
        {passengers.length === 0 ? (
          <Alert
            type={AlertTypes.Warning}
            iconName={IconNames.Alert}
            label={translate('ancillaries.error.not-available')}
          />
        ) : (
          <>
            <Row>
              <Description>
                {description ?? (
                  <>
                    {bold && <BoldText>{bold}</BoldText>}
                    {plain}
                  </>
                )}
              </Description>
              {terms && (
                <Link size={theme.sizes.s14} onPress={readTerms}>
                  {translate('screenNames.terms-and-conditions')}
                </Link>
              )}
            </Row>
            {passengers.map((item, position) => (
              <Fragment key={item.passengerIndex}>
                {position > 0 && <DottedLine withVerticalMargin />}
                <AncillaryItem item={item} type={type} isCheckout={isCheckout} />
              </Fragment>
            ))}
          </>
        )}
      </SectionContent>
    </CollapsibleSection>
  );
}
