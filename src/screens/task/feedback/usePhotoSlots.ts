import { useState } from "react";
import { Utils } from "@/common";

export const PHOTO_PLACES = [0, 1, 2, 3, 4];

/** A file on the phone, until it is stored: the upload deletes the file, and the address takes its place. */
type Slot = { uri: string; stored?: boolean } | undefined;

async function store(slot: Slot): Promise<Slot> {
  if (!slot || slot.stored) return slot;
  const { data: address } = await Utils.uploadToAliyunOSS(slot.uri);
  return address ? { uri: address, stored: true } : slot;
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
      return photos.every(({ stored }) => stored) ? photos.map(({ uri }) => uri) : undefined;
    },
  };
}

export type PhotoSlots = ReturnType<typeof usePhotoSlots>;
