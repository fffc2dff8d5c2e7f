export { Image as PackagedImage } from "expo-image";
