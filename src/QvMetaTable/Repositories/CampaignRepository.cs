using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The stages of the campaign.</summary>
public sealed class CampaignRepository : QvDictRepository<CampaignData, int>
{
    public override string TableFileName => "campaign_data";

    protected override int KeySelector(CampaignData row) => row.Id;

    /// <summary>The stage where the campaign begins.</summary>
    public CampaignData? FirstData => GetValues().MinBy(stage => stage.Id);

    /// <summary>The stages of a chapter, in their order.</summary>
    public List<CampaignData> GetCampaignDatas(int chapter) =>
        [.. GetValues().Where(stage => stage.Chapter == chapter).OrderBy(stage => stage.Stage)];

    /// <summary>The main boss of a stage. A stage that names none has it in the first place.</summary>
    public int GetBossUnitId(CampaignData data) => data.MainBoss switch
    {
        nameof(data.WBM2Unit) => data.WBM2Unit,
        nameof(data.WBM3Unit) => data.WBM3Unit,
        nameof(data.WBM4Unit) => data.WBM4Unit,
        nameof(data.WBM5Unit) => data.WBM5Unit,
        _ => data.WBM1Unit,
    };

    /// <summary>The level of the main boss of a stage.</summary>
    public int GetBossLv(CampaignData data) => data.MainBoss switch
    {
        nameof(data.WBM2Unit) => data.WBM2Lv,
        nameof(data.WBM3Unit) => data.WBM3Lv,
        nameof(data.WBM4Unit) => data.WBM4Lv,
        nameof(data.WBM5Unit) => data.WBM5Lv,
        _ => data.WBM1Lv,
    };

    /// <summary>The reward of a stage, 0 when there is no such stage.</summary>
    public int GetClearRewardId(int stageMetaId) => Get(stageMetaId) is { } stage ? stage.ClearRewardId : 0;

    /// <summary>The last chapter, 0 when there is none.</summary>
    public int GetMaxChapter() => GetValues().Select(stage => stage.Chapter).DefaultIfEmpty().Max();
}
