import { FlashList } from '@shopify/flash-list';
import { memo, type Ref, useCallback, useImperativeHandle, useState } from 'react';
import { IconNames } from '@/config/icons';
import { Icon } from '../Icon';
import { theme } from '../theme';
import {
  CircleNotSelected,
  CircleSelected,
  OptionContainer,
  OptionIconContainer,
  OptionsListWrapper,
  OptionTextContainer,
  SeparatorLine,
  Text,
} from './OptionList.styles';
import { choose, type ListOption } from './options';

interface Props {
  options: readonly ListOption[];
  /** Only where it starts: from then on the list keeps the choice, whatever the search hides. */
  selectedOptions?: readonly string[] | null;
  isMulti?: boolean;
  onOptionSelected: (codes: string[]) => void;
  ref?: Ref<OptionListHandle>;
}

export interface OptionListHandle {
  /** Hands over the choice. */
  onButtonPressed: () => void;
}

interface RowProps {
  option: ListOption;
  first: boolean;
  chosen: boolean;
  isMulti: boolean;
  onPress: (code: string) => void;
}

const Row = memo(({ option: { code, name }, first, chosen, isMulti, onPress }: RowProps) => (
  <>
    {!first && <SeparatorLine />}
    {code && name ? (
      <OptionContainer
        accessibilityRole={isMulti ? 'checkbox' : 'radio'}
        aria-checked={chosen}
        onPress={() => onPress(code)}
      >
        <OptionTextContainer>
          <Text>{name}</Text>
        </OptionTextContainer>
        <OptionIconContainer>
          {chosen ? (
            <CircleSelected>
              <Icon name={IconNames.Check} size={13} color={theme.colors.white} />
            </CircleSelected>
          ) : (
            <CircleNotSelected />
          )}
        </OptionIconContainer>
      </OptionContainer>
    ) : null}
  </>
));

export function OptionList({ options, selectedOptions, isMulti = false, onOptionSelected, ref }: Props) {
  const [chosen, setChosen] = useState<readonly string[]>(selectedOptions ?? []);
  const press = useCallback((code: string) => setChosen((codes) => choose(codes, code, isMulti)), [isMulti]);
  useImperativeHandle(ref, () => ({ onButtonPressed: () => onOptionSelected([...chosen]) }));

  return (
    <OptionsListWrapper>
      <FlashList
        contentContainerStyle={{ padding: 15 }}
        data={options}
        extraData={chosen}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        renderItem={({ item, index }) => (
          <Row
            option={item}
            first={index === 0}
            chosen={chosen.includes(item.code)}
            isMulti={isMulti}
            onPress={press}
          />
        )}
      />
    </OptionsListWrapper>
  );
}
