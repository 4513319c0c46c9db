/** The actions that a feature's creators make, for its reducer: `ActionsOf<typeof import('./actions')>`. */
export type ActionsOf<Unit> = {
  [Name in keyof Unit]: Unit[Name] extends (...values: never[]) => { type: string }
    ? ReturnType<Unit[Name]>
    : never;
}[keyof Unit];
