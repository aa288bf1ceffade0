namespace Game.Battle.Flow;

/// <summary>Since when something is counted.</summary>
public enum ExtractType
{
    Total,
    Wave,
    Turn,
}
