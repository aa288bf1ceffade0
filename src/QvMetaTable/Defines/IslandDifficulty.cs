namespace QvMetaTable.Defines;

/// <summary>The difficulty of a sky island.</summary>
public enum IslandDifficulty
{
    Easy = 0,
    Normal = 1,
    Hard = 2,
    Extreme = 3,
    Hell = 4,
}
