import { Component, type ReactNode } from 'react';
import { ErrorMessage } from '@/components/errors/ServerErrorScreen';
import { translate } from '@/i18n/translate';
import { restartApp } from '@/platform/restart';

/** A screen that can't be drawn would leave a white page. In its place stands a message, and the way to start over. */
export class NavigationBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <ErrorMessage
        title={translate('errors.server.title')}
        subtitle={translate('errors.server.subtitle')}
        description={translate('errors.server.description')}
        buttonText={translate('errors.server.primary-button')}
        onPress={restartApp}
      />
    );
  }
}
