import type { NavigatorScreenParams } from '@react-navigation/native';
import type { SelectableListParams } from '@/components/forms/SelectableListScreen';

/** The home tab: the drawer, and what its menu opens above it. */
export type HomeRoutes = {
  DrawerNavigator: NavigatorScreenParams<DrawerRoutes> | undefined;
  FlightStatus: undefined;
  UsefulInfo: undefined;
  Notification: undefined;
  SelectableList: SelectableListParams;
};

export type DrawerRoutes = {
  Home: undefined;
  Contact: undefined;
};

/** The comment of a traveller who was not happy with the app. */
export type UserReviewRoutes = {
  UserReviewScreen: undefined;
  UserReviewFormErrorScreen: undefined;
};
