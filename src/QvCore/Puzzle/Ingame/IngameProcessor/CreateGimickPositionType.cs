namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Where a skill's block goes: onto a random ordinary block, one of the bottom row, or a given cell.</summary>
internal enum CreateGimickPositionType
{
    None = 0,
    Random = 1,
    AtBottom = 2,
    AtPosition = 3,
}
