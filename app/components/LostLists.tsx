import { useDispatch, useSelector } from 'react-redux';
import { IconNames } from '@/config/icons';
import { translate } from '@/i18n/translate';
import type { AppDispatch, AppThunk, RootState } from '@/store/types';
import { Alert, AlertTypes } from './Alert';

interface Props {
  /** The slices of what a form can't be filled in without. */
  lists: readonly (keyof RootState)[];
  load: () => AppThunk<unknown>;
}

/** Says that there is nothing to choose from, and offers to ask again: a list that is lost opens no error screen. */
export function LostLists({ lists, load }: Props) {
  const dispatch = useDispatch<AppDispatch>();
  const isLost = useSelector((state: RootState) =>
    lists.some((list) => (state[list] as { error?: unknown }).error),
  );
  if (!isLost) return null;
  return (
    <Alert
      type={AlertTypes.Error}
      iconName={IconNames.Alert}
      label={translate('errors.server.description')}
      button={translate('errors.retry')}
      onButtonPress={() => dispatch(load())}
    />
  );
}
