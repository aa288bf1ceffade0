using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The events among which players choose.</summary>
public sealed class EventChoiceGroupRepository : QvDictRepository<EventChoiceGroupData, int>
{
    public override string TableFileName => "event_choice_group_data";

    protected override int KeySelector(EventChoiceGroupData row) => row.Id;
}
