import { Photo, type PhotoProps } from "./Photo";

type AvatarProps = Pick<PhotoProps, "uri" | "resize" | "fallback" | "label" | "style"> & { size?: number };

/** A person's round picture, or a drawn one for somebody who has none. */
export function Avatar({ size = 40, fallback = "Portrait", ...photo }: AvatarProps) {
  return <Photo size={size} radius="full" fallback={fallback} {...photo} />;
}
