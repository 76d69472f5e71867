const emptied: (() => void)[] = [];

/** Managers stay for the whole run; what belongs to a role is emptied here when it leaves. */
export function onRoleEnd(empty: () => void): void {
  emptied.push(empty);
}

/** At logout. */
export function endRole(): void {
  for (const empty of emptied) empty();
}
