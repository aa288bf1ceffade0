namespace QvApiModels.League;

/// <summary>How the match against an opponent stands.</summary>
public enum MatchResult
{
    NONE = 0,

    /// <summary>Begun, and no result has come.</summary>
    ENTER = 1,

    WIN = 2,
    LOSE = 3,
}
