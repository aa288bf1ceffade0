using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The missions of event season passes.</summary>
public sealed class EventSeasonPassRepository : QvDictRepository<EventSeasonPassData, int>
{
    public override string TableFileName => "event_seasonpass_data";

    protected override int KeySelector(EventSeasonPassData row) => row.Id;
}
