import type { ServerErrorParams } from '@/components/errors/ServerErrorScreen';
import type { ModalRouteParams } from '@/components/modals/ConfirmationModal';

/** The members' corner: which of them exist depends on who is there. */
export type LoyaltyRoutes = {
  Maintenance: undefined;
  LoyaltyLogin: ModalRouteParams | undefined;
  LoyaltyDetails: ModalRouteParams | undefined;
  RecoverPasswordNavigator: undefined;
  ServerError: ServerErrorParams;
};

export type RecoverPasswordRoutes = {
  ForgotPassword: undefined;
  SendEmail: undefined;
  NewPasswordScreen: undefined;
  SuccessScreen: undefined;
};
