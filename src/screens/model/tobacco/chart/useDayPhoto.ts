import { useEffect, useEffectEvent, useState } from "react";
import { collectedPhoto, markPlace, navigate, useInFlight } from "@/common";
import { fetchLandPhotos } from "../requests";

/** A finger that only passes a day asks for no photo. */
const REST = 500;

async function fetchNoonPhoto(landID: string, day: string) {
  const query = { start_time: `${day} 12:00:00`, end_time: `${day} 13:00:00`, page_size: 1, page_no: 0 };
  const { code, data } = await fetchLandPhotos(landID, query);
  return code === 200 ? collectedPhoto(data?.data_list?.[0]) : undefined;
}

/** The land's photo of the day under the tooltip. Answers are kept by their day, so a late one shows under no other. */
export function useDayPhoto(landID: string, day: string | undefined) {
  const [photos, setPhotos] = useState<Record<string, { uri?: string; text?: string }>>({});
  const photo = (day && photos[day]) || {};

  async function lookUp(wanted: string) {
    const keep = (found: typeof photo) =>
      setPhotos((held) => (held[wanted]?.uri ? held : { ...held, [wanted]: found }));
    keep({ text: "loading..." });
    const uri = await fetchNoonPhoto(landID, wanted);
    keep(uri ? { uri } : { text: "无图片数据" });
    return uri;
  }

  const onRest = useEffectEvent((wanted: string) => photo.uri || lookUp(wanted));
  useEffect(() => {
    if (!day) return;
    const timer = setTimeout(() => onRest(day), REST);
    return () => clearTimeout(timer);
  }, [day]);

  const [openPhoto] = useInFlight(async () => {
    const isStillHere = markPlace();
    const img = photo.uri ?? (day && (await lookUp(day)));
    if (isStillHere()) navigate("ImageViewerModal", { img });
  });

  return { photo, openPhoto };
}
