namespace QvCore.Puzzle.Common;

/// <summary>Which hero's look the block effect of a skill takes. The core only passes it on.</summary>
public enum QvPuzzleChunkType
{
    Normal = 0,
    CatPaw = 1,
    Trickster = 2,
    Rocketeer = 3,
    Cannoneer = 4,
    SnowGunner = 5,
    Marshal = 6,
    Witch = 7,
    Archer = 8,
    Archer_CT1 = 9,
    Venaka = 10,
    Venaka_CT1 = 11,
    Stargazer = 12,
    Max = 13,
}
