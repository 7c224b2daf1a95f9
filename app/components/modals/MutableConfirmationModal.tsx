import { useEffect, useRef, useState } from 'react';
import { noop } from '@/helpers/noop';
import { ConfirmationModal, type ModalNavigation, type ModalRouteParams } from './ConfirmationModal';

export interface ModalEntry {
  onAccept: () => void;
  message?: string;
  acceptText?: string | null;
  cancelText?: string | null;
  noCancelButton?: boolean;
}

interface Props {
  modals: Readonly<Record<string, ModalEntry>>;
  navigation: ModalNavigation;
  /** The screen's own route: its parameters open the dialog. */
  route: { params?: object };
}

/** Several questions in one dialog: the screen opens one by its name, through its route parameter `showModalType`. */
export function MutableConfirmationModal({ modals, navigation, route }: Props) {
  const [current, setCurrent] = useState<{ entry: ModalEntry; show?: () => void }>();
  const latest = useRef({ modals, route });
  latest.current = { modals, route };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, or it would take the place of another dialog's
  useEffect(() => {
    const showModalType = (name: string) => {
      const { modals, route } = latest.current;
      const entry = Object.hasOwn(modals, name) ? modals[name] : undefined;
      if (entry) setCurrent({ entry, show: (route.params as ModalRouteParams | undefined)?.showModal });
    };
    navigation.setParams({ showModalType });
  }, []);

  // It opens once the new question is in place.
  useEffect(() => current?.show?.(), [current]);

  return <ConfirmationModal onAccept={noop} {...current?.entry} navigation={navigation} />;
}
