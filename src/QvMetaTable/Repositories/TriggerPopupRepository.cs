using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The occasions on which popups offer packages.</summary>
public sealed class TriggerPopupRepository : QvDictRepository<TriggerPopupData, int>
{
    public override string TableFileName => "trigger_popup_data";

    protected override int KeySelector(TriggerPopupData row) => row.Id;
}
