namespace QvCore.Puzzle.Ingame.IngameProcessor;

/// <summary>Where a skill puts its block.</summary>
internal enum CreateGimickPositionType
{
    None = 0,

    /// <summary>In the place of any ordinary block.</summary>
    Random = 1,

    /// <summary>In the place of an ordinary block of the bottom row.</summary>
    AtBottom = 2,

    /// <summary>At a given cell.</summary>
    AtPosition = 3,
}
