import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { IconNames } from '@/config/icons';
import { ContentArea, ContentRow, Header, Panel, Title } from './Collapsible.styles';
import { Icon } from './Icon';
import { theme } from './theme';

export interface CollapsibleHandle {
  open: () => void;
}

interface Props {
  title?: string;
  /** In the header, before the title. */
  titleView?: ReactNode;
  /** Only where it starts: from then on the header opens and closes it. */
  isExpanded?: boolean;
  /** In milliseconds. */
  animationDuration?: number;
  isWider?: boolean;
  fullHeight?: boolean;
  backgroundColor?: string;
  color?: string;
  borderColor?: string;
  contentColor?: string;
  minHeight?: string;
  children?: ReactNode;
  /** Opens it for whoever has something to show there. */
  ref?: Ref<CollapsibleHandle>;
}

const { colors } = theme;

/** A panel whose header opens and closes its content. */
export function Collapsible({
  title,
  titleView,
  isExpanded = false,
  animationDuration = 600,
  isWider = false,
  fullHeight: initialFullHeight = false,
  backgroundColor = colors.astral,
  color = colors.white,
  borderColor = colors.white,
  contentColor = colors.white,
  minHeight = '50px',
  children,
  ref,
}: Props) {
  const [open, setOpen] = useState(isExpanded);
  const [fullHeight] = useState(initialFullHeight);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true) }), []);

  const toggle = () => {
    LayoutAnimation.configureNext({
      duration: animationDuration,
      update: { type: 'spring', springDamping: 0.8 },
    });
    setOpen(!open);
  };

  return (
    <Panel>
      <Header
        $background={backgroundColor}
        $border={borderColor}
        $minHeight={minHeight}
        $wide={isWider}
        accessibilityRole="button"
        accessibilityState={{ expanded: open }}
        activeOpacity={0.8}
        onPress={toggle}
        testID={`collapsible-header-${title}`}
      >
        {titleView}
        {title && <Title $color={color}>{title}</Title>}
        <Icon name={open ? IconNames.ChevronUp : IconNames.ChevronDown} size={20} color={color} />
      </Header>
      <ContentArea $open={open} aria-hidden={!open} testID={`scroll-view-collapsible-${title}`}>
        <ContentRow $background={contentColor} $fullHeight={fullHeight}>
          {children}
        </ContentRow>
      </ContentArea>
    </Panel>
  );
}
