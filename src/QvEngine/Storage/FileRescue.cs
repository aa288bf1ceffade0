namespace QvEngine.Storage;

/// <summary>What became of a file of the player that was damaged or gone.</summary>
public enum FileRescue
{
    /// <summary>All were sound.</summary>
    None,

    /// <summary>Its copy took its place.</summary>
    Restored,

    /// <summary>There was no copy either.</summary>
    BegunAnew,
}
