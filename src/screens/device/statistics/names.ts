import { getDataTypeName, Utils } from "@/common";

/** Name and unit of a data type, and both as a title. */
export function namesOf(type: number) {
  const [name, unit] = [getDataTypeName(type), Utils.getDataTypeInfo(type).unit ?? ""];
  return { name, unit, title: unit ? `${name}(${unit})` : name };
}
