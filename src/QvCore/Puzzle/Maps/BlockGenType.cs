namespace QvCore.Puzzle.Maps;

/// <summary>How a map means to feed its board: from a fixed queue first, or by chance alone. The puzzle goes by the queue itself.</summary>
public enum BlockGenType
{
    Fix = 0,
    Percent = 1,
}
