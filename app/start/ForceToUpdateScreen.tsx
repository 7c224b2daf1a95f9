import { type ReactNode, useEffect, useState } from 'react';
import { useFeatures } from '@/components/FeatureFlags';
import { getVersion } from '@/config/buildConfig';
import { isVersionGreaterOrEqual } from '@/helpers/versions';
import { translate } from '@/i18n/translate';
import { openAddress } from '@/platform/browser';
import { getItem, setItem } from '@/platform/storage';
import {
  ButtonText,
  CancelText,
  Description,
  Heading,
  Picture,
  TextButton,
  UpdateButton,
  Wrapper,
} from './ForceToUpdateScreen.styles';
import { storeUpdateUrl } from './stores';

const promptDate = '@tovi/lastUpdateScreenDate';
const oneDay = 86_400_000;

/** A limit that is missing or no text restricts nothing; the other one still does. */
export function decideVersion(version: string, limits?: { ltsRelease?: unknown; support?: unknown }) {
  const reaches = (limit: unknown) => typeof limit !== 'string' || isVersionGreaterOrEqual(version, limit);
  if (reaches(limits?.ltsRelease ?? limits?.support)) return 'run';
  return reaches(limits?.support) ? 'prompt' : 'block';
}

/** The prompt comes at most once a day. */
async function mayPrompt() {
  const last = Number.parseInt((await getItem(promptDate)) ?? '', 10);
  return !(last > Date.now() - oneDay);
}

interface MessageProps {
  text?: string;
  onCancel?: () => void;
}

function UpdateMessage({ text, onCancel }: MessageProps) {
  return (
    <Wrapper testID="lack-of-miles-message-wrapper">
      <Picture />
      <Heading accessibilityRole="header">{translate('force-to-update.message-title')}</Heading>
      {text ? <Description>{text}</Description> : null}
      <UpdateButton
        accessibilityRole="button"
        testID="force-to-update-button"
        onPress={() => openAddress(storeUpdateUrl()).catch(() => {})}
      >
        <ButtonText>{translate('force-to-update.button-title')}</ButtonText>
      </UpdateButton>
      {onCancel && (
        <TextButton accessibilityRole="button" testID="force-to-update-button" onPress={onCancel}>
          <CancelText>{translate('label.cancel')}</CancelText>
        </TextButton>
      )}
    </Wrapper>
  );
}

function UpdatePrompt({ onCancel }: { onCancel: () => void }) {
  useEffect(() => {
    setItem(promptDate, JSON.stringify(Date.now())).catch(() => {});
  }, []);
  return <UpdateMessage onCancel={onCancel} />;
}

/** Lets a current version run, asks for an update of an older one, and stops one that is too old. */
export function ForceToUpdateScreen({ children }: { children: ReactNode }) {
  const { version_control_update: limits } = useFeatures();
  const [promptAllowed, setPromptAllowed] = useState(false);

  useEffect(() => {
    mayPrompt().then(setPromptAllowed, () => {});
  }, []);

  const decision = decideVersion(getVersion(), limits);
  if (decision === 'block') return <UpdateMessage text={translate('force-to-update.message-text')} />;
  if (decision === 'prompt' && promptAllowed) {
    return <UpdatePrompt onCancel={() => setPromptAllowed(false)} />;
  }
  return children;
}
