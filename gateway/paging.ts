/** How many rows a page holds and how many lie before it: the values of `limit ? offset ?`. */
export const pageOf = ({ current = 1, size = 20 }): [size: number, skipped: number] => [Number(size), (Number(current) - 1) * Number(size)]
