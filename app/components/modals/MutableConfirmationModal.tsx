import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { noop } from '@/helpers/noop';
import { ConfirmationModal, type ConfirmationModalHandle, type ModalNavigation } from './ConfirmationModal';

interface ModalEntry {
  onAccept: () => void;
  message?: string;
  acceptText?: string | null;
  cancelText?: string | null;
  noCancelButton?: boolean;
}

export interface MutableConfirmationModalHandle {
  showModalType: (name: string) => void;
}

interface Props {
  modals: Readonly<Record<string, ModalEntry>>;
  /** Needed without a `ref`. */
  navigation?: ModalNavigation;
  ref?: Ref<MutableConfirmationModalHandle>;
}

/**
 * Several questions in one dialog. The screen opens one by its name, through its `ref`; without one, through its
 * route parameter `showModalType`.
 */
export function MutableConfirmationModal({ modals, navigation, ref }: Props) {
  const [current, setCurrent] = useState<{ entry: ModalEntry }>();
  const dialog = useRef<ConfirmationModalHandle>(null);
  const latest = useRef(modals);
  latest.current = modals;

  const [showModalType] = useState(() => (name: string) => {
    const entry = Object.hasOwn(latest.current, name) ? latest.current[name] : undefined;
    if (entry) setCurrent({ entry });
  });
  useImperativeHandle(ref, () => ({ showModalType }), [showModalType]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, or it would take the place of another dialog's
  useEffect(() => {
    if (!ref) navigation?.setParams({ showModalType });
  }, []);

  // It opens once the new question is in place.
  useEffect(() => {
    if (current) dialog.current?.showModal();
  }, [current]);

  return <ConfirmationModal onAccept={noop} {...current?.entry} ref={dialog} />;
}
