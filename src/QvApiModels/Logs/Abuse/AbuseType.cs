namespace QvApiModels.Logs.Abuse;

/// <summary>What a suspicion leads to.</summary>
public enum AbuseType
{
    None = 0,
    Alert = 1,
    Ban = 2,
}
