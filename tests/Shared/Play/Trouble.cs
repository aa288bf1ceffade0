namespace Tests.Shared.Play;

/// <summary>What can happen to a request on its way.</summary>
public enum Trouble
{
    /// <summary>It never reaches the server.</summary>
    CutBefore,

    /// <summary>The server carries it out, and its answer is lost.</summary>
    CutAfter,

    /// <summary>The server says no.</summary>
    Refusal,

    /// <summary>The server breaks down over it, as on a full disk.</summary>
    Breakdown,

    /// <summary>The answer is none.</summary>
    Nonsense,

    /// <summary>Nothing comes at all.</summary>
    Silence,
}
