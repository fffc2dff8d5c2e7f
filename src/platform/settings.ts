// The bundler replaces each `process.env.EXPO_PUBLIC_…` by its text, so every name must be written out.

/** The origin on which addresses that begin with "/" lie: the demo service, as a rule. */
const service = process.env.EXPO_PUBLIC_SERVICE || globalThis.location?.origin || "http://127.0.0.1:8787";

function resolve(address = ""): string {
  if (address === "/") return service;
  return address.startsWith("/") ? service + address : address;
}

/** The settings of this build; `.env` lists and explains them. */
export const settings = {
  service,

  apiBase: resolve(process.env.EXPO_PUBLIC_API_BASE),
  backOfficeBase: resolve(process.env.EXPO_PUBLIC_BACK_OFFICE_BASE),
  backOfficeWeb: resolve(process.env.EXPO_PUBLIC_BACK_OFFICE_WEB),
  testServer: resolve(process.env.EXPO_PUBLIC_TEST_SERVER),
  webSite: resolve(process.env.EXPO_PUBLIC_WEB_SITE),
  socket: resolve(process.env.EXPO_PUBLIC_SOCKET).replace(/^http/, "ws"),
  oauthClientId: process.env.EXPO_PUBLIC_OAUTH_CLIENT_ID ?? "",
  oauthClientSecret: process.env.EXPO_PUBLIC_OAUTH_CLIENT_SECRET ?? "",

  bucket: resolve(process.env.EXPO_PUBLIC_BUCKET),
  bucketName: process.env.EXPO_PUBLIC_BUCKET_NAME ?? "",
  bucketRegion: process.env.EXPO_PUBLIC_BUCKET_REGION ?? "",
  credentialKey: process.env.EXPO_PUBLIC_CREDENTIAL_KEY ?? "",

  livePull: process.env.EXPO_PUBLIC_LIVE_PULL || "https://{stream}.{format}",
  liveTestStream: resolve(process.env.EXPO_PUBLIC_LIVE_TEST_STREAM),

  mapStyle: resolve(process.env.EXPO_PUBLIC_MAP_STYLE),
  mapToken: process.env.EXPO_PUBLIC_MAP_TOKEN ?? "",
  geocoder: resolve(process.env.EXPO_PUBLIC_GEOCODER),
  geocoderKey: process.env.EXPO_PUBLIC_GEOCODER_KEY ?? "",
  demoPlace: process.env.EXPO_PUBLIC_DEMO_PLACE ?? "",
  appleMaps: process.env.EXPO_PUBLIC_APPLE_MAPS ?? "",

  versionFile: resolve(process.env.EXPO_PUBLIC_VERSION_FILE),
  patchServer: resolve(process.env.EXPO_PUBLIC_PATCH_SERVER),
  iosAppId: process.env.EXPO_PUBLIC_IOS_APP_ID ?? "",
  appStoreLookup: resolve(process.env.EXPO_PUBLIC_APP_STORE_LOOKUP),
  appMarket: resolve(process.env.EXPO_PUBLIC_APP_MARKET),

  slogan: process.env.EXPO_PUBLIC_SLOGAN ?? "",
  reportThumbnail: resolve(process.env.EXPO_PUBLIC_REPORT_THUMBNAIL),
  wechatAppId: process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? "",
  pushAppKey: process.env.EXPO_PUBLIC_PUSH_APP_KEY ?? "",
  crashDsn: process.env.EXPO_PUBLIC_CRASH_DSN ?? "",

  outbox: resolve(process.env.EXPO_PUBLIC_OUTBOX),
};
