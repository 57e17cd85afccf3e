/** Runs in the browser: what nobody should see in a form. It can call nothing outside itself. */
export function flawsOf(side: HTMLElement): string[] {
  const flaws: string[] = []
  // innerText leaves out what stands in inputs, so their values are read by themselves and joined
  // to it.
  const typed = [...side.querySelectorAll<HTMLInputElement>('input, textarea')].map(({ value }) => value)
  const text = [side.innerText, ...typed].join('\n')
  if (side.querySelector('.form-failed')) flaws.push('the form failed to load')
  const values = [...side.querySelectorAll<HTMLElement>('.form-value, .sub-table')].map(({ innerText }) => innerText)
  // Labels do not count: a form whose values, sub-tables and inputs are all blank is empty.
  if (![...values, ...typed].join('').trim()) flaws.push('empty form')
  // Up to twelve characters before the id, also from the end of the line above, help to find its
  // place in the form.
  for (const [found] of text.matchAll(/.{0,12}\n?\b[\da-f]{32}\b/g)) flaws.push(`bare id: ${found.replace('\n', ' ')}`)
  for (const [found] of text.matchAll(/.{0,12}\n?(undefined|NaN|\bnull\b|\[object |Invalid Date)/g))
    flaws.push(`no value: ${found.replace('\n', ' ')}`)

  const { left, right } = side.getBoundingClientRect()
  const outside = [...side.querySelectorAll<HTMLElement>('*')].find(element => {
    const box = element.getBoundingClientRect()
    // Content can run out of a box that fits: a clientWidth of 360 and a scrollWidth of 400 add 40
    // pixels to its right edge.
    const spills = element.clientWidth && getComputedStyle(element).overflowX === 'visible' ? element.scrollWidth - element.clientWidth : 0
    // One pixel is allowed for rounding.
    if (!box.width || (box.right + spills <= right + 1 && box.left >= left - 1)) return false
    // What scrolls sideways by itself is meant to be wider.
    for (let above = element.parentElement!; above !== side; above = above.parentElement!)
      if (/auto|scroll/.test(getComputedStyle(above).overflowX)) return false
    return true
  })
  if (outside) flaws.push(`wider than the screen: ${outside.textContent?.slice(0, 30)}`)
  return flaws
}
