using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The stages of the campaign.</summary>
public sealed class CampaignRepository : QvDictRepository<CampaignData, int>
{
    public override string TableFileName => "campaign_data";

    protected override int KeySelector(CampaignData row) => row.Id;
}
