namespace QvMetaTable.Defines;

/// <summary>The theme of a sky island.</summary>
public enum IslandType
{
    Gold = 0,
    Ruin = 1,
    Circus = 2,
    Library = 3,
    Fruit = 4,
    Death = 5,
    Crystal = 6,
    Tavern = 7,
    War = 8,
    Shoes = 9,
    Water = 10,
    MoonRabbit = 11,
    Halloween = 12,
    Xmas = 13,
    Spa = 14,
    Academy = 15,
    AprilFools = 16,
}
