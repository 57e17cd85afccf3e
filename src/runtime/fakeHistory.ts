/** A browser's history for tests: a step back or forward is told later. */
export class FakeHistory {
  entries: { state: any; url: string }[] = [{ state: null, url: '#/' }]
  at = 0
  get state() {
    return this.entries[this.at]!.state
  }
  pushState(value: any, _: string, url = '') {
    this.entries = [...this.entries.slice(0, ++this.at), { state: value, url }]
  }
  replaceState(value: any, _: string, url = this.entries[this.at]!.url) {
    this.entries[this.at] = { state: value, url }
  }
  go(steps: number) {
    setTimeout(() => {
      this.at = Math.min(Math.max(this.at + steps, 0), this.entries.length - 1)
      dispatchEvent(new Event('popstate'))
    })
  }
  back() {
    this.go(-1)
  }
  get shown() {
    return this.entries[this.at]!.url
  }
}
