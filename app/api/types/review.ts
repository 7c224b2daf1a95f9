/** A traveller's comment on the app. */
export interface MobileReview {
  /** One to five stars. */
  appScore: number | null;
  appVersion: string | null;
  comment: string;
  devicePlatform: string;
  email: string;
  firstName: string;
  lastName: string;
  membershipCode: string | null;
}
