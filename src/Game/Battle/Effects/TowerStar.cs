namespace Game.Battle.Effects;

/// <summary>A star of a floor as the player sees it.</summary>
/// <param name="IsOn">Whether it can still be won.</param>
/// <param name="LabelKey">The text that says what it asks for.</param>
public readonly record struct TowerStar(bool IsOn, string LabelKey, int Number);
