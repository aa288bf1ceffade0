namespace QvMetaTable.Defines;

/// <summary>How strong a party must be to earn a reward of an expedition.</summary>
public enum ExpeditionRewardStrength
{
    None = 0,
    Step1 = 1,
    Step2 = 2,
    Step3 = 3,
}
