// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import AuditImg from "./audit_img.png";
import AuditImgDark from "./audit_img_dark.png";
import DeviceWarnPoster from "./device_warn_poster.png";
import DeviceWarnPosterDark from "./device_warn_poster_dark.png";
import GuideImgOne from "./guide_img_one.png";
import GuideImgOneDark from "./guide_img_one_dark.png";
import GuideImgThree from "./guide_img_three.png";
import GuideImgThreeDark from "./guide_img_three_dark.png";
import GuideImgTwo from "./guide_img_two.png";
import GuideImgTwoDark from "./guide_img_two_dark.png";
import IntelligenceBanner from "./intelligence_banner.png";
import IntelligenceBannerDark from "./intelligence_banner_dark.png";
import PC from "./pc.png";
import PCDark from "./pc_dark.png";
import PolicySubscribeBanner from "./policy_subscribe_banner.png";
import PolicySubscribeBannerDark from "./policy_subscribe_banner_dark.png";

/**
 * Each drawing is followed by its `Dark` partner, and the two must be kept together for a lookup
 * that appends the suffix. The guide pictures spell their number as a word, so a page index has to
 * be mapped to `One`, `Two` or `Three` first; `GuideImg1` is not a key. The keys follow counting
 * order, while the imports are alphabetical and put `Three` before `Two`.
 */
export const illustrations = {
  GuideImgOne,
  GuideImgOneDark,
  GuideImgTwo,
  GuideImgTwoDark,
  GuideImgThree,
  GuideImgThreeDark,
  PC,
  PCDark,
  AuditImg,
  AuditImgDark,
  DeviceWarnPoster,
  DeviceWarnPosterDark,
  PolicySubscribeBanner,
  PolicySubscribeBannerDark,
  IntelligenceBanner,
  IntelligenceBannerDark,
} as const;
