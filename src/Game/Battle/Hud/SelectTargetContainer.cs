namespace Game.Battle.Hud;

/// <summary>Whom the player has chosen, and what for.</summary>
/// <param name="Id">The skill, boost or stage effect.</param>
/// <param name="TargetId">The unit.</param>
/// <param name="Params">What the one who asked wants back: for a boost its slot.</param>
public readonly record struct SelectTargetContainer(UseFunctionCategory Category, long Id, long TargetId, int[] Params);
