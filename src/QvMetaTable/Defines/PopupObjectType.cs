using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>What a popup with an offer waits for.</summary>
[CsvLenient]
public enum PopupObjectType
{
    UserLevel = 0,
    CampaignStageClear = 1,
    HeroCollection = 2,
}
