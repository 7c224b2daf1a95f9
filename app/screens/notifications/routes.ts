export type NotificationsRoutes = {
  NotificationTrayScreen: undefined;
  ActiveNotification: undefined;
};
