/** After how many rewarded videos a device of each risk is looked at again; 0 is never. The server may set it otherwise. */
export const DeviceRiskConfig = {
  aliSuperHigh: 0,
  aliHigh: 0,
  aliMiddle: 0,
  aliLow: 5,
  aliSuperLow: 5,
  aliNo: 5,
};
