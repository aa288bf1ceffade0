namespace LocalServer;

/// <summary>What became of a players' file that was damaged. The damaged one is always kept beside it.</summary>
public enum SaveRescue
{
    /// <summary>The file was sound.</summary>
    None,

    /// <summary>The newest sound copy took its place: what was played since then is gone.</summary>
    Restored,

    /// <summary>There was no sound copy, so the world began anew.</summary>
    BegunAnew,
}
