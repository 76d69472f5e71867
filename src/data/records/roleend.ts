const emptied: (() => void)[] = [];

/** Calls `empty` at logout: managers live as long as the app, but must forget the data of the role. */
export function onRoleEnd(empty: () => void): void {
  emptied.push(empty);
}

/** Called at logout. */
export function endRole(): void {
  for (const empty of emptied) empty();
}
