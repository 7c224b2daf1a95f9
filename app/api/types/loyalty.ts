/** The answer to a sign-in. One that a security rule holds back carries its message and no token. */
export interface MilesLoginResponse {
  accessToken?: string;
  shoppingId?: string;
  milesToCredit?: number;
  milesExpirationDate?: string;
  /** First the member. */
  passengersData?: {
    firstName: string;
    lastName: string;
    frequentFlyerInformation?: { number: string; accountBalance: number };
  }[];
  baseMetadata?: { warnMessages?: string[] };
}

/** What a sign-in sends: the password as hexadecimal text, and the search or the booking it is made for. */
export interface MilesLoginRequest {
  username: string;
  password: string;
  shoppingId?: string;
  reservationCode?: string;
  lastName?: string;
}

export interface LoyaltyMemberResponse {
  firstName: string;
  lastName: string;
  email: string;
  /** The miles. */
  points: number;
  milesExpirationDate?: string;
  /** "G" classic, "O" gold, "P" platinum, "D" diamond. */
  tierCode: string;
  tier: string;
  membershipCode: string;
  status: string;
  birthDate?: string;
  contactInformation?: { address?: string };
  latitude?: number;
  longitude?: number;
}
