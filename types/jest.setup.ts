/** Nothing here yet: stand-ins for device packages that can't run in a test belong here. */
export {};
