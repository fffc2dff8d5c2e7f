const COLLECTION = 7;
export const CONTROL = 8;
const SWITCH_STATE = 14;

const entry = (id: string, sensor_name: string, function_type: number, dataTypes: number[], hardware = 1) => ({
  id,
  sensor_name,
  function_type,
  sensor_type: dataTypes.includes(SWITCH_STATE) ? CONTROL : COLLECTION,
  sensor_hardware_version: hardware,
  collection_file_type: dataTypes,
  form_design_list: [] as Record<string, unknown>[],
});

const digitsField = (name: string, unit = "") => ({
  component: "input",
  name,
  required: 1,
  validation: { reg: "^\\d+$" },
  property: { placeholder: `请输入${name}`, contentType: "number" },
  unit,
});

/** What can be plugged into a node or a camera unit, with the data types it reports. */
export const SENSORS = {
  air: entry("C1", "空气温湿度传感器", 100001, [1, 2]),
  soil: entry("C2", "土壤四合一传感器", 100002, [9, 10, 13, 16], 2),
  greenhouse: { ...entry("C3", "温光二氧化碳传感器", 100003, [1, 4, 38]), form_design_list: [digitsField("通讯地址")] },
  valve: entry("K1", "电磁阀", 110006, [SWITCH_STATE]),
  relay: entry("K2", "继电器", 110007, [SWITCH_STATE]),
  // No node takes hardware 3.
  rain: entry("C4", "翻斗雨量计", 100004, [5], 3),
  growth: {
    ...entry("Z1", "长势相机", 120001, [1, 2, 11]),
    form_design_list: [digitsField("安装高度", "cm")],
    fix_config_time: 30,
  },
  depth: entry("Z2", "水位计", 120002, [44, 45]),
};

const { growth, depth, ...ofNodes } = SENSORS;

/** By class: 1 is for nodes, 2 for camera units. */
export const CATALOG: Record<string, (typeof depth)[] | undefined> = { 1: Object.values(ofNodes), 2: [depth, growth] };
