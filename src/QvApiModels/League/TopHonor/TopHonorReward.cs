namespace QvApiModels.League.TopHonor;

/// <summary>The rewards that can be claimed after a season.</summary>
public enum TopHonorReward
{
    Undefined = 0,
    League = 1,
    Vote = 2,
    Tournament = 3,
    Guild = 4,
}
