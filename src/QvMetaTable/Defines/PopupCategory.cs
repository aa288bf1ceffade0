using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>The occasion on which a popup makes an offer.</summary>
[CsvLenient]
public enum PopupCategory
{
    FirstHero = 0,
    CampaignClear = 1,
    UserLevel = 2,
    Review = 3,
}
