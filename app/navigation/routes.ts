import type { NavigatorScreenParams } from '@react-navigation/native';
import type { PushNotificationPayload } from '@/api/types/device';
import type { ExchangeRoutes } from '@/screens/bookings/change/routes';
import type { ChangeSeatRoutes } from '@/screens/bookings/changeSeat/routes';
import type { MyBookingsRoutes } from '@/screens/bookings/routes';
import type { SeatsPurchaseRoutes } from '@/screens/bookings/seats/routes';
import type { CheckInRoutes } from '@/screens/checkin/routes';
import type { CheckoutRoutes, PassengersRoutes } from '@/screens/checkout/routes';
import type { PurchaseRoutes } from '@/screens/confirmation/routes';
import type { AncillariesRoutes } from '@/screens/extras/routes';
import type { DrawerRoutes, HomeRoutes, UserReviewRoutes } from '@/screens/home/routes';
import type { UsefulInfoRoutes } from '@/screens/info/routes';
import type { LoyaltyRoutes, RecoverPasswordRoutes } from '@/screens/loyalty/routes';
import type { NotificationsRoutes } from '@/screens/notifications/routes';
import type { MercadoPagoRoutes, PaymentRoutes } from '@/screens/payment/routes';
import type { SearchRoutes } from '@/screens/search/routes';
import type { FlightStatusRoutes } from '@/screens/status/routes';

/** The root stack: the tabs, and the screens that cover them. */
export type RootRoutes = {
  BottomTabsNavigation: undefined;
  ServerErrorScreen: undefined;
  NetworkErrorScreen: undefined;
  UpdateAppErrorScreen: { os?: string } | undefined;
  UserReviewNavigator: undefined;
};

export type TabRoutes = {
  HomeTab: NavigatorScreenParams<HomeRoutes> | undefined;
  MyBookings: NavigatorScreenParams<MyBookingsRoutes> | undefined;
  SearchFlights:
    | ({ dataFromNotification?: PushNotificationPayload } & Partial<NavigatorScreenParams<SearchRoutes>>)
    | undefined;
  CheckInTab: NavigatorScreenParams<CheckInRoutes> | undefined;
  Loyalty: undefined;
};

type Stacks =
  | MyBookingsRoutes
  | ExchangeRoutes
  | ChangeSeatRoutes
  | SeatsPurchaseRoutes
  | UsefulInfoRoutes
  | NotificationsRoutes
  | Omit<FlightStatusRoutes, 'Dates'>
  | RootRoutes
  | TabRoutes
  | HomeRoutes
  | DrawerRoutes
  | UserReviewRoutes
  | SearchRoutes
  | CheckoutRoutes
  | PaymentRoutes
  | MercadoPagoRoutes
  | PurchaseRoutes
  | PassengersRoutes
  | AncillariesRoutes
  | CheckInRoutes
  | LoyaltyRoutes
  | RecoverPasswordRoutes;

type NameOf<Stack> = Stack extends unknown ? keyof Stack : never;
type ParamsOf<Stack, Name> = Stack extends unknown ? (Name extends keyof Stack ? Stack[Name] : never) : never;

/** A name that several stacks declare takes what any of them takes. */
type AnyRoute = { [Name in NameOf<Stacks>]: ParamsOf<Stacks, Name> };

// Any screen may go to any route by its name, wherever the route lives: a feature adds its own above.
declare global {
  namespace ReactNavigation {
    interface RootParamList extends AnyRoute {}
  }
}
