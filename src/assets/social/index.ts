// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import AppleSignIn from "./apple_sign_in.png";
import AppleSignInDark from "./apple_sign_in_dark.png";
import AuthIcon from "./auth_icon.png";
import AuthIcon2 from "./auth_icon2.png";
import Backspace from "./backspace.png";
import BottomBarComment from "./bottom_bar_comment.png";
import BottomBarFans from "./bottom_bar_fans.png";
import BottomBarPraise from "./bottom_bar_praise.png";
import BottomBarPraiseActive from "./bottom_bar_praise_active.png";
import ControlPause from "./control_pause.png";
import ControlPlay from "./control_play.png";
import ControlSlider from "./control_slider.png";
import IconAuth from "./icon_auth.png";
import IconComment from "./icon_comment.png";
import IconLetter from "./icon_letter.png";
import IconThumb from "./icon_thumb.png";
import IconThumb2 from "./icon_thumb2.png";
import InputAdd from "./input_add.png";
import InputEmoji from "./input_emoji.png";
import InputIconLetter from "./input_icon_letter.png";
import InputIconPhone from "./input_icon_phone.png";
import InputIconPwd from "./input_icon_pwd.png";
import InputKeyboard from "./input_keyboard.png";
import LiveRoomCloseBtn from "./live_room_close_btn.png";
import MoreMenuEditIcon from "./more_menu_edit_icon.png";
import PanoGyro from "./pano_gyro.png";
import PanoPlanet from "./pano_planet.png";
import PolicySubscribe from "./policy_subscribe.png";
import ShareWXFriend from "./share_wx_friend.png";
import ShareWXTimeline from "./share_wx_timeline.png";
import WechatSignIn from "./wechat_sign_in.png";

/**
 * `AppleSignIn` is the only key here with a `Dark` partner, so appending the suffix to another
 * name, `WechatSignIn` for example, finds nothing in this table. `BottomBarPraise` is likewise the
 * only one with an `Active` form. Word order matters: `AuthIcon`, `AuthIcon2` and `IconAuth` are
 * three pictures from three files, and `InputIconLetter` is not `IconLetter`. Keys must not repeat
 * those of the other tables spread into `ImageAssets`, because the later spread would win without
 * an error.
 */
export const social = {
  InputIconPhone,
  InputIconPwd,
  InputIconLetter,
  WechatSignIn,
  AppleSignIn,
  AppleSignInDark,
  PolicySubscribe,
  AuthIcon,
  AuthIcon2,
  IconAuth,
  IconThumb,
  IconThumb2,
  IconComment,
  IconLetter,
  ShareWXFriend,
  ShareWXTimeline,
  MoreMenuEditIcon,
  BottomBarPraise,
  BottomBarPraiseActive,
  BottomBarFans,
  BottomBarComment,
  InputEmoji,
  InputKeyboard,
  InputAdd,
  Backspace,
  ControlPlay,
  ControlPause,
  ControlSlider,
  PanoGyro,
  PanoPlanet,
  LiveRoomCloseBtn,
} as const;
