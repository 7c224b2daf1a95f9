// One line an aircraft. The cabin of a new aircraft is added here before it flies.

/** Seats with a second oxygen mask, for whoever travels with a baby on the lap. */
export const infantSeats =
  '\nBoeing 737-800: asientos A y F, filas 5 a 25.\nEmbraer 190: asientos A y D, filas 4 a 22.\nAirbus A330-200: asientos A y H, filas 12 a 35.';

/** Seats with room for a pet carrier under the one in front. */
export const petSeats =
  '\nBoeing 737-800: asientos A y F, filas 20 a 28.\nEmbraer 190: asientos A y D, filas 18 a 25.\nAirbus A330-200: asientos A y H, filas 30 a 42.';
