using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An expedition that heroes and helpers can be sent on.</summary>
[CsvObject]
public sealed partial class ExpeditionData
{
    public int Id { get; init; }
    [ScriptKey] public string? ScriptTitle { get; init; }
    public ExpeditionGrade ExpeditionGrade { get; init; }
    public int ExpeditionArea { get; init; }
    public int ExpeditionClientHelper { get; init; }
    public int RequiredHeroAmount { get; init; }
    public int RequiredHelperAmount { get; init; }
    public int ExpeditionMinute { get; init; }
    [ScriptKey] public string? ScriptExpeditionDesc { get; init; }
    public int BonusConditionCount { get; init; }

    /// <summary>The group in expedition_reward_data.</summary>
    [RowKey("expedition_reward_data")] public int ExpeditionRewardId { get; init; }

    /// <summary>The expedition belongs to the campaign stages from here to CampaignIdEnd.</summary>
    [RowKey("campaign_data")] public int CampaignIdStart { get; init; }
    [RowKey("campaign_data")] public int CampaignIdEnd { get; init; }
}
