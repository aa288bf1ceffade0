namespace QvApiModels.League;

public enum MatchResult
{
    NONE = 0,
    ENTER = 1,
    WIN = 2,
    LOSE = 3,
}
