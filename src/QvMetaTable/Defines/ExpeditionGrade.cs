namespace QvMetaTable.Defines;

/// <summary>How rare an expedition is.</summary>
public enum ExpeditionGrade
{
    Common = 0,
    Normal = 1,
    Rare = 2,
}
