// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import AppIcon from "./app_icon.png";
import LoginLogo from "./login_logo.png";

export const brand = {
  LoginLogo,
  AppIcon,
} as const;
