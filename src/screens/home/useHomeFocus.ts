import { useCallback, useEffect, useEffectEvent, useRef } from "react";
import { navigate, refreshCurrentFarm, refreshUnreadFlag, useAppEvent, useFocusEffect, useReturn } from "@/common";
import { nextTip } from "@/components";
import { type AppState, useAppSelector } from "@/store";

const FARM_STAYS_FRESH_MS = 60_000;

/** Without a farm only the tip for the avatar is of use here. */
const tipsAreDue = (state: AppState) =>
  state.defaultFarm.id ? nextTip(state) !== undefined : !state.common.modalTipShowedStatus.tip3Showed;

/** What happens whenever the user comes to the home tab: unread flag, the farm's own record, unseen guide tips. */
export function useHomeFocus() {
  const farmAskedAt = useRef(0);

  const catchUp = () => {
    void refreshUnreadFlag();
    if (Date.now() - farmAskedAt.current < FARM_STAYS_FRESH_MS) return;
    farmAskedAt.current = Date.now();
    void refreshCurrentFarm();
  };
  const onFirstVisit = useEffectEvent(catchUp);
  useEffect(() => onFirstVisit(), []);
  useReturn(catchUp);
  useAppEvent("connectionRestored", catchUp);
  // It may have been about the farm: deleted, shared or sent to its audit unheard.
  useAppEvent("writeFailed", refreshCurrentFarm);

  // Any overlay takes the focus, so the tips wait for it to go instead of piling on top.
  // Not `useIsFocused`, which would render the whole tab again within every tap that leaves it.
  const tipsDue = useAppSelector((state) => state.common.hasSignedIn && tipsAreDue(state));
  useFocusEffect(
    useCallback(() => {
      if (tipsDue) navigate("GuideTipModal");
    }, [tipsDue]),
  );
}
