import { useEffect, useState } from "react";
import { useBack, useNav } from "@/common/navigation";
import { dispatchAndSave, store, updateGuideTips, useAppSelector } from "@/store";
import { TipLayer } from "./TipLayer";
import { tipLook } from "./tipLooks";
import { nextTip, seenUpTo, type TipNumber } from "./tips";

/** The screen below gets this long to render the controls that the tips point at. */
const WAIT_MS = 300;

export function GuideTipModal() {
  const { close } = useNav();
  const firstTab = useAppSelector((state) => state.common.initTabKey);
  const signedIn = useAppSelector((state) => state.common.hasSignedIn);
  const [tip, setTip] = useState<TipNumber>();

  useBack(() => true);

  useEffect(() => {
    // The back key does not lead out of here, so with nothing to show the overlay must go by itself.
    if (!signedIn) return close();
    const timer = setTimeout(() => {
      const first = nextTip(store.getState());
      if (first) setTip(first);
      else close();
    }, WAIT_MS);
    return () => clearTimeout(timer);
  }, [signedIn, close]);

  if (!tip) return null;

  const showNext = () => {
    const next = nextTip(store.getState(), tip);
    if (next) return setTip(next);
    void dispatchAndSave(updateGuideTips(seenUpTo(tip)));
    close();
  };

  return <TipLayer look={tipLook(tip, firstTab)} onPress={showNext} />;
}
