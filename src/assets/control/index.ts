// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import AddBtn from "./add_btn.png";
import AlbumIcon from "./album_icon.png";
import ArrowDown from "./arrow_down.png";
import ArrowLeftSmall from "./arrow_left_small.png";
import ArrowRightSmall from "./arrow_right_small.png";
import BtnAddSquare from "./btn_add_square.png";
import BtnAddStroke from "./btn_add_stroke.png";
import BtnAdd3 from "./btn_add3.png";
import BtnDelete from "./btn_delete.png";
import BtnNotSel from "./btn_not_sel.png";
import BtnNotSel2 from "./btn_not_sel2.png";
import BtnPlay from "./btn_play.png";
import BtnPlay2 from "./btn_play2.png";
import BtnSel from "./btn_sel.png";
import BtnSel2 from "./btn_sel2.png";
import CheckBoxNotSel from "./check_box_not_sel.png";
import CheckBoxSel from "./check_box_sel.png";
import CheckMark from "./check_mark.png";
import CheckboxNo from "./checkbox_no.png";
import CheckboxYes from "./checkbox_yes.png";
import CleanBtn from "./clean_btn.png";
import CopyIcon from "./copy_icon.png";
import DanmuBtn from "./danmu_btn.png";
import Down from "./down.png";
import FarmBoardBtn from "./farm_board_btn.png";
import FarmFuncBtn from "./farm_func_btn.png";
import FilterMode from "./filter_mode.png";
import FinishBtn from "./finish_btn.png";
import GarbageDelete from "./garbage_delete.png";
import Help from "./help.png";
import History from "./history.png";
import IconAdd from "./icon_add.png";
import IconAlter3 from "./icon_alter3.png";
import IconAlter4 from "./icon_alter4.png";
import IconCameraRoll from "./icon_camera_roll.png";
import IconCloseFill from "./icon_close_fill.png";
import IconDel4 from "./icon_del4.png";
import IconDelete from "./icon_delete.png";
import IconDisabled from "./icon_disabled.png";
import IconDownSelect from "./icon_down_select.png";
import IconDownload from "./icon_download.png";
import IconDownload2 from "./icon_download2.png";
import IconEyeClose from "./icon_eye_close.png";
import IconEyeOpen from "./icon_eye_open.png";
import IconFlashlight from "./icon_flashlight.png";
import IconLocation from "./icon_location.png";
import IconLocation2 from "./icon_location2.png";
import IconMax from "./icon_max.png";
import IconMin from "./icon_min.png";
import IconNavigator from "./icon_navigator.png";
import IconScan from "./icon_scan.png";
import IconSearch from "./icon_search.png";
import IconShare from "./icon_share.png";
import IconShare2 from "./icon_share2.png";
import IconTime from "./icon_time.png";
import IconTimeGray from "./icon_time_gray.png";
import IconTimeStroke from "./icon_time_stroke.png";
import IconX from "./icon_x.png";
import IconXSmall from "./icon_x_small.png";
import ImageUpload from "./image_upload.png";
import ItemIcon from "./item_icon.png";
import Loudspeaker from "./loudspeaker.png";
import MapFilterBtn2 from "./map_filter_btn2.png";
import MapLocBtn from "./map_loc_btn.png";
import MapLocBtn2 from "./map_loc_btn2.png";
import MapRevokeBtn from "./map_revoke_btn.png";
import MapSearchBtn from "./map_search_btn.png";
import MoreBelow from "./more_below.png";
import MoreContent from "./more_content.png";
import NavBackIcon from "./nav_back_icon.png";
import NavBackIcon2 from "./nav_back_icon2.png";
import NavMenuBtn from "./nav_menu_btn.png";
import NavMenuBtn2 from "./nav_menu_btn2.png";
import NavMenuBtn3 from "./nav_menu_btn3.png";
import NavMoreIcon from "./nav_more_icon.png";
import NavMoreIcon2 from "./nav_more_icon2.png";
import QRScanBox from "./qr_scan_box.png";
import RefreshIcon from "./refresh_icon.png";
import RevokeBtn from "./revoke_btn.png";
import SingleElection from "./single_election.png";
import SortArrow from "./sort_arrow.png";
import StarActive from "./star_active.png";
import StarInActive from "./star_in_active.png";
import SwitchCamera from "./switch_camera.png";
import TabActiveIcon from "./tab_active_icon.png";
import Transform from "./transform.png";
import VideoFile from "./video_file.png";
import VideoUploadBtn from "./video_upload_btn.png";

/**
 * Shorthand properties make each key the same word as its import, so renaming an import renames
 * the key that callers use. src/assets/index.ts spreads this table into `ImageAssets`, where a key
 * repeated in a later table would silently replace the one here, so keys must stay unique across
 * the merged tables. Similar names are separate pictures: `CheckBoxSel` comes from
 * check_box_sel.png and `CheckboxYes` from checkbox_yes.png. A trailing digit is part of the name,
 * and `BtnAdd3` has no `BtnAdd` beside it. No key here ends in `Dark`, so adding that suffix to
 * one of these names finds nothing in this table.
 */
export const controls = {
  NavBackIcon,
  NavBackIcon2,
  NavMoreIcon,
  NavMoreIcon2,
  NavMenuBtn,
  NavMenuBtn2,
  NavMenuBtn3,
  FarmFuncBtn,
  FarmBoardBtn,
  TabActiveIcon,
  ItemIcon,
  AddBtn,
  BtnAdd3,
  BtnAddSquare,
  BtnAddStroke,
  BtnDelete,
  BtnPlay,
  BtnPlay2,
  FinishBtn,
  CleanBtn,
  RevokeBtn,
  VideoUploadBtn,
  ImageUpload,
  AlbumIcon,
  DanmuBtn,
  SwitchCamera,
  MapLocBtn,
  MapLocBtn2,
  MapFilterBtn2,
  MapSearchBtn,
  MapRevokeBtn,
  BtnSel,
  BtnSel2,
  BtnNotSel,
  BtnNotSel2,
  CheckBoxNotSel,
  CheckBoxSel,
  CheckboxNo,
  CheckboxYes,
  CheckMark,
  SingleElection,
  StarActive,
  StarInActive,
  ArrowDown,
  ArrowRightSmall,
  ArrowLeftSmall,
  Down,
  IconDownSelect,
  SortArrow,
  MoreBelow,
  MoreContent,
  IconX,
  IconXSmall,
  IconCloseFill,
  IconDel4,
  IconDelete,
  GarbageDelete,
  IconAdd,
  IconAlter3,
  IconAlter4,
  IconSearch,
  IconLocation,
  IconLocation2,
  IconNavigator,
  IconMax,
  IconMin,
  IconDownload,
  IconDownload2,
  IconShare,
  IconShare2,
  IconTime,
  IconTimeGray,
  IconTimeStroke,
  RefreshIcon,
  History,
  Help,
  FilterMode,
  CopyIcon,
  Transform,
  IconEyeOpen,
  IconEyeClose,
  IconCameraRoll,
  IconFlashlight,
  IconScan,
  IconDisabled,
  Loudspeaker,
  VideoFile,
  QRScanBox,
} as const;
