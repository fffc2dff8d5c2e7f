import { pickDefaultFarm, Utils, withLoading } from "@/common";
import { currentUserId, dispatchAndSave, setDefaultFarm, setInitTab, signIn, store } from "@/store";

/** Opens the app for the stored user. The flag comes before the write, or a restart would find them signed out. */
export async function enterSignedIn(): Promise<void> {
  // A request answered 401 on the way here has ended the session already.
  if (!currentUserId()) return;
  await dispatchAndSave(signIn());
}

/** Chooses the current farm and the first tab for the stored user, and lets them in. */
export async function completeSignIn({ testerTab = true } = {}): Promise<void> {
  const farm = await withLoading(pickDefaultFarm());
  if (farm) store.dispatch(setDefaultFarm(farm));
  const isTester = testerTab && Utils.hasAuth(["ROLE_HARDWARE_"]);
  store.dispatch(setInitTab(isTester ? "HardwareTest" : farm ? "TabHome" : "Discovery"));
  await enterSignedIn();
}
