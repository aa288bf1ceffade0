namespace QvApiModels.Advent;

/// <summary>Whether a tier's reward was earned, in a server's own records.</summary>
public enum AdventTierState
{
    Undefined = 0,
    Participation = 1,
    Complete = 2,
}
