namespace QvMetaTable.Defines;

/// <summary>Which of the two main rewards of an expedition is meant.</summary>
public enum ExpeditionMainReward
{
    First = 0,
    Second = 1,
}
