namespace QvMetaTable.Defines;

/// <summary>The size of a sky island on the map.</summary>
public enum IslandSize
{
    Small = 0,
    Medium = 1,
    Large = 2,
}
