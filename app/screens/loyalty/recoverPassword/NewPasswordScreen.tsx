import { KeyboardAvoidingViewHOC } from '@/components/KeyboardAvoidingViewHOC';
import { Screen } from '@/components/Screen';
import { theme } from '@/components/theme';
import { noop } from '@/helpers/noop';
import { LawLine } from './LawLine';
import { NewPasswordForm } from './NewPasswordForm';
import { Wrapper } from './recoverPassword.styles';

export const NewPasswordScreen = () => (
  <Screen color={theme.colors.white} bottom>
    <KeyboardAvoidingViewHOC>
      <Wrapper>
        <NewPasswordForm onSubmit={noop} />
        <LawLine />
      </Wrapper>
    </KeyboardAvoidingViewHOC>
  </Screen>
);
