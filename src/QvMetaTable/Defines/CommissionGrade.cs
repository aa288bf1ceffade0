namespace QvMetaTable.Defines;

/// <summary>How rare a commission of the flea market is.</summary>
public enum CommissionGrade
{
    Common = 0,
    Rare = 1,
}
