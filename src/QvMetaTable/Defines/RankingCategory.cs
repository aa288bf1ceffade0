using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>The boards of the ranking page.</summary>
[CsvLenient]
public enum RankingCategory
{
    Undefined = 0,
    RankingCampaign = 1,
    RankingHeroGrowth = 2,
    RankingLeagueWar = 3,
}
