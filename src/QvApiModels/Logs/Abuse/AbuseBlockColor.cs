namespace QvApiModels.Logs.Abuse;

/// <summary>The colours for which cleared blocks are watched.</summary>
public enum AbuseBlockColor
{
    Red = 0,
    Blue = 1,
    Green = 2,
    Yellow = 3,
    Purple = 4,
}
