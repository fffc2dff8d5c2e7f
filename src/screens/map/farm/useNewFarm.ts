import { useRef, useState } from "react";
import { addressAt, alert, Constants, emit, message, request, toast, useLoad, writeOrAsk } from "@/common";
import type { FarmRecord, LngLat } from "@/records";
import { dispatchAndSave, setDefaultFarm, setInitTab, store } from "@/store";

type Place = Pick<FarmRecord, "address" | "gpsx" | "gpsy">;

const NOT_CREATED = "农场创建失败";

async function createFarm(farm_name: string, place: Place): Promise<FarmRecord | undefined> {
  const body = { farm_name, ...place };
  const created = await writeOrAsk(() => request("addFarm", { body }), { fallback: NOT_CREATED });
  if (!created) return undefined;
  if (!created.data) return void toast(NOT_CREATED);

  const farm = { id: created.data, ...body, share: 0, is_owner: 1, audit_status: Constants.AUDIT_UNCOMMITTED };
  if (!store.getState().defaultFarm.id) {
    await dispatchAndSave(setDefaultFarm({ ...farm, owner: 1 }), setInitTab("TabHome"));
  }
  emit("updateFarmSwitchPage");
  message("农场创建完成");
  return farm;
}

/** The steps to a new farm: a tap sets the pin, its address is looked up, and a name creates the farm there. */
export function useNewFarm(onCreated: (farm: FarmRecord) => void) {
  const [tap, setTap] = useState<{ pin: LngLat; turn: number }>();
  const [closedTurn, setClosedTurn] = useState<number>();
  // Offered again when creating has failed.
  const typedName = useRef("");

  // Every tap is a new query, so the address can only be that of the pin.
  const address = useLoad(async () => (tap ? addressAt(tap.pin) : { code: 200 }), { query: tap, live: false });
  const isOffered = tap && tap.turn !== closedTurn && !address.loading && !address.error;

  const askName = (place: Place) => {
    const onPress = async (text = "") => {
      typedName.current = text.trim();
      if (!typedName.current) return toast("请输入农场名称");
      const farm = await createFarm(typedName.current, place);
      if (!farm) return;
      setTap(undefined);
      onCreated(farm);
    };
    const prompt = { placeholder: "请输入农场名称", defaultValue: typedName.current };
    alert("添加农场", "", [null, { onPress }], { prompt });
  };

  return {
    pin: tap?.pin,
    /** The pin with its address, while it waits for the user's yes. */
    place: isOffered ? { address: address.data ?? "", gpsx: tap.pin[0], gpsy: tap.pin[1] } : undefined,
    setPin: (pin: LngLat) => setTap((last) => ({ pin, turn: (last?.turn ?? 0) + 1 })),
    close: () => setClosedTurn(tap?.turn),
    askName,
  };
}
