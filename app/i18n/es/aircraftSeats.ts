// One line an aircraft of the fleet. A new one gets its line here before it flies.

/** Seats with a second oxygen mask, for whoever travels with a baby on the lap. */
export const infantSeats = `
ATR 72-600 y Airbus A320neo: asientos A y F, salvo en las filas 13 y 14.
Airbus A350-900: asientos A y H, salvo en la fila 20.`;

/** Seats with room for a pet carrier under the one in front. */
export const petSeats = `
ATR 72-600 y Airbus A320neo: asientos A y F, desde la fila 20.
Airbus A350-900: asientos A y H, desde la fila 25.`;
