namespace QvMetaTable.Defines;

/// <summary>The difficulty of an advent operation.</summary>
public enum AdventDifficulty
{
    Easy = 0,
    Normal = 1,
    Hard = 2,
    Extreme = 3,
    Hell = 4,
}
