import type { ServerErrorParams } from '@/components/errors/ServerErrorScreen';

/** The members' corner: which of them exist depends on who is there. */
export type LoyaltyRoutes = {
  Maintenance: undefined;
  LoyaltyLogin: undefined;
  LoyaltyDetails: undefined;
  RecoverPasswordNavigator: undefined;
  ServerError: ServerErrorParams;
};

export type RecoverPasswordRoutes = {
  ForgotPassword: undefined;
  SendEmail: undefined;
  NewPasswordScreen: undefined;
  SuccessScreen: undefined;
};
