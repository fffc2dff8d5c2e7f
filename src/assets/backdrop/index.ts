// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import AuthUserDefaultHead from "./auth_user_default_head.png";
import AuthUserDefaultHeadDark from "./auth_user_default_head_dark.png";
import Corner from "./corner.png";
import CropImageEmpty from "./crop_image_empty.png";
import CropImageEmptyDark from "./crop_image_empty_dark.png";
import DefaultImg from "./default_img.png";
import DefaultImgDark from "./default_img_dark.png";
import DefaultImg2 from "./default_img2.png";
import DefaultImg2Dark from "./default_img2_dark.png";
import EmptyImage from "./empty_image.png";
import EmptyImageDark from "./empty_image_dark.png";
import EmptyImage2 from "./empty_image2.png";
import EmptyImage2Dark from "./empty_image2_dark.png";
import KV2BG from "./kv2_bg.png";
import LiveRoomBottomMask from "./live_room_bottom_mask.png";
import LiveRoomTopMask from "./live_room_top_mask.png";
import NULL from "./null.png";
import PersonInfoBG from "./person_info_bg.png";
import Portrait from "./portrait.png";
import PortraitDark from "./portrait_dark.png";
import PortraitEmpty from "./portrait_empty.png";
import PortraitEmptyDark from "./portrait_empty_dark.png";
import Poster from "./poster.png";
import PullViewTitleBG from "./pull_view_title_bg.png";

export const backdrops = {
  EmptyImage,
  EmptyImageDark,
  EmptyImage2,
  EmptyImage2Dark,
  DefaultImg,
  DefaultImgDark,
  CropImageEmpty,
  CropImageEmptyDark,
  DefaultImg2,
  DefaultImg2Dark,
  Portrait,
  PortraitDark,
  AuthUserDefaultHead,
  AuthUserDefaultHeadDark,
  PortraitEmpty,
  PortraitEmptyDark,
  NULL,
  KV2BG,
  PersonInfoBG,
  Poster,
  LiveRoomTopMask,
  LiveRoomBottomMask,
  PullViewTitleBG,
  Corner,
} as const;
