/** The group in which the iOS app shares files and key-store entries with its home-screen widget. */
export const APP_GROUP = "group.tavro.kolmira";
