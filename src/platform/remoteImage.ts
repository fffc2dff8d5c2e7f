export { Image as RemoteImage } from "expo-image";
