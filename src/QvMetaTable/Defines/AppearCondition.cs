using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>What makes a package appear in the shop.</summary>
[CsvLenient]
public enum AppearCondition
{
    Undefined = 0,
    None = 1,
    UserLevel = 2,
    HeroAcquire = 3,
    CampaignStageClear = 4,
    HeroFirstPromote = 5,
    Schedule = 6,
}
