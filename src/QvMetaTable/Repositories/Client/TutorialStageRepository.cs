using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories.Client;

/// <summary>The stages of the two battles in the prologue. They have the columns of the campaign.</summary>
public sealed class TutorialStageRepository : QvDictRepository<CampaignData, int>
{
    public override string TableFileName => "tutorial_stage_data";

    protected override int KeySelector(CampaignData row) => row.Id;
}
