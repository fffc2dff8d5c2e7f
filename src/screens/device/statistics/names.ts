import { Utils } from "@/common";

/** Name and unit of a data type, and both as a title. One that the dictionary lacks is called by its number. */
export function namesOf(type: number) {
  const info = Utils.getDataTypeInfo(type);
  const [name, unit] = [info.name || `类型${type}`, info.unit ?? ""];
  return { name, unit, title: unit ? `${name}(${unit})` : name };
}
