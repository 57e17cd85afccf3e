/** The server's option lists of a site supervision. */
export const projects = '8a8acee2814cea5701814d088d3f0123'
/** Sub-projects, and under each its processes. */
export const steps = '8a8acee2814cea5701814d09b80b0133'
