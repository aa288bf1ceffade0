namespace Game.Data;

/// <summary>The player's heroes.</summary>
public sealed partial class HeroDataManager
{
}
