using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>The feat whose first achievers are listed.</summary>
[CsvLenient]
public enum RankingObjectType
{
    Undefined = 0,
    CampaignStageClear = 1,
    HeroGrowthPoint = 2,
    LeagueWarWin = 3,
}
