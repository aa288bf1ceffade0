namespace QvMetaTable.Defines;

/// <summary>The points that a quest gives.</summary>
public enum QuestPointType
{
    SeasonPassPoint = 0,
    FleaMarketPoint = 1,
}
