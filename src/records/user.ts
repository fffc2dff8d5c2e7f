/** The signed-in user. */
export interface UserInfoRecord {
  user_id: string;
  /** Logs in to the socket; not the access token. */
  token?: string;
  phone?: string | null;
  nick_name?: string | null;
  head_picture?: string | null;
  sex?: number | null;
  authorities?: { authority: string }[];
  is_first_login?: number;
  is_subscribe_robot?: number;
  receipt_notification_flag?: number;
  /** 1 once the annual report has been seen. */
  accept_notification?: number;
}

/** Temporary credentials for the object storage. */
export interface StsRecord {
  security_token: string;
  access_key_id: string;
  access_key_secret: string;
  /** An ISO 8601 text, or epoch milliseconds. */
  expiration: string | number;
}

/** The token endpoint's answer. */
export interface OauthTokenRecord {
  access_token: string;
  refresh_token?: string;
  /** In seconds. */
  expires_in?: number;
  user_info?: UserInfoRecord;
  /** Comes with a first sign-in through WeChat. */
  wxOpenId?: string;
}

/** Another user as lists give it. */
export interface RelatedUserRecord {
  user_id: string;
  nick_name?: string | null;
  head_picture?: string | null;
  phone?: string | null;
  /** Since when the user is related: epoch milliseconds for a device, seconds for a control group. */
  create_at?: number | null;
}

/** Somebody who follows a device or a farm: each list has its own words for name and picture. */
export type FanRecord = RelatedUserRecord & { user_name?: string; avatar?: string | null };

/** What a user's QR card holds. */
export interface UserCardRecord {
  user_id: string | number;
  nick_name?: string | null;
}
