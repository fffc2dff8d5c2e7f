import { useState } from "react";
import { Utils } from "@/common";

export const PHOTO_PLACES = [0, 1, 2, 3, 4];

/**
 * A file on the phone, and its address once it is stored. The upload deletes the file, but what is shown of it stays: the
 * stored copy would leave a gap until it has come.
 */
type Slot = { uri: string; address?: string } | undefined;

async function store(slot: Slot): Promise<Slot> {
  if (!slot || slot.address) return slot;
  const { data: address } = await Utils.uploadToAliyunOSS(slot.uri);
  return { ...slot, address };
}

/** The photos of a form that uploads them only when it is confirmed. There are no slots until one was filled. */
export function usePhotoSlots() {
  const [slots, setSlots] = useState<Slot[]>([]);
  return {
    slots,
    /** Without a path it empties the slot. */
    put: (index: number, path?: string) =>
      setSlots((held) =>
        PHOTO_PLACES.map((place) => (place === index ? (path ? { uri: path } : undefined) : held[place])),
      ),
    /** Uploads those that are not stored yet. It gives all addresses in order, or nothing while one is missing. */
    async upload(): Promise<string[] | undefined> {
      const after = await Promise.all(slots.map(store));
      // A slot that was filled or emptied meanwhile stays so.
      setSlots((held) => held.map((slot, place) => (slot === slots[place] ? after[place] : slot)));
      const photos = after.flatMap((slot) => slot ?? []);
      const addresses = photos.flatMap(({ address }) => address ?? []);
      return addresses.length === photos.length ? addresses : undefined;
    },
  };
}

export type PhotoSlots = ReturnType<typeof usePhotoSlots>;
