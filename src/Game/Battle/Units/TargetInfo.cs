namespace Game.Battle.Units;

/// <summary>Whom a skill can mean: its caster, one of each side as the caster sees it, and the one whom the player has chosen.</summary>
public readonly record struct TargetInfo(UnitBase Caster, UnitBase Own, UnitBase Enemy, UnitBase Global);
