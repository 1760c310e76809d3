/** The levels that these tests can reach: with every level of the game they would take longer each time one is added. */
export const levelsAtHand = ['level_fault_qgdgm', 'level_fault_qgdds'];

export const scenesAtHand = ['level_vomtra_kitchen_guide', 'level_vomtra_kitchen'];
