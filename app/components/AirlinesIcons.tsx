import { Fragment, useState } from 'react';
import styled from 'styled-components/native';
import { buildConfig } from '@/config/buildConfig';
import { cdnAssetFolders } from '@/config/cdnAssetFolders';
import { arrayUnique } from '@/helpers/lists';
import { text, theme } from './theme';

const Place = styled.View`
  width: 30px;
  height: 30px;
  align-items: center;
  justify-content: center;
`;

const Logo = styled.Image.attrs({ resizeMode: 'cover' })`
  position: absolute;
  width: 30px;
  height: 30px;
`;

const Code = styled.Text`
  ${text('semiBold', 's14', 'gray')}
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

const Plus = styled.Text<{ $color: string }>`
  ${({ theme }) => theme.fonts.bold()}
  font-size: ${({ theme }) => theme.sizes.s16};
  color: ${({ $color }) => $color};
  margin: 0 5px;
`;

const folder = `${buildConfig.CONTENT_CDN_BASE_URL}/${cdnAssetFolders.AIRLINES_ASSETS}`;

/** The logo of a carrier, by its code. The code stands in for a picture that isn't there. */
export function AirlineIcon({ airline }: { airline: string }) {
  const [loaded, setLoaded] = useState(false);
  return (
    <Place>
      {!loaded && <Code>{airline}</Code>}
      <Logo
        source={{ uri: `${folder}/${airline}.png` }}
        accessibilityLabel={airline}
        onLoad={() => setLoaded(true)}
        testID="icon"
      />
    </Place>
  );
}

interface Props {
  leg: { segments: readonly { airline: string }[] };
  plusColor?: string;
}

/** Whose flights make up a leg: each carrier once. */
export const AirlinesIcons = ({ leg, plusColor = theme.colors.blue }: Props) => (
  <Row>
    {arrayUnique(leg.segments.map(({ airline }) => airline)).map((airline, index) => (
      <Fragment key={airline}>
        {index > 0 && <Plus $color={plusColor}>+</Plus>}
        <AirlineIcon airline={airline} />
      </Fragment>
    ))}
  </Row>
);
