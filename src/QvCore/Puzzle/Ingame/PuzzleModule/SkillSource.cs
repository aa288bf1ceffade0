namespace QvCore.Puzzle.Ingame.PuzzleModule;

/// <summary>Whose skill changes the board, and how that is shown. The rules only pass it on.</summary>
public sealed record SkillSource
{
    /// <summary>The look of the effect that flies to the blocks.</summary>
    public QvPuzzleChunkType ChunkType { get; init; }

    /// <summary>Where on the screen it begins.</summary>
    public QVVector3 StartWorldPosition { get; init; }

    public float StartDelayTime { get; init; }

    /// <summary>The unit that causes the change. Its blocks and the messages about them carry this id.</summary>
    public long CreatedEntityId { get; init; }
}
