/** The number below which that share of all lies: the median, unless another one is asked for. */
export const quantile = (all: number[], share = 0.5) => all.toSorted((a, b) => a - b)[Math.floor(all.length * share)]!
