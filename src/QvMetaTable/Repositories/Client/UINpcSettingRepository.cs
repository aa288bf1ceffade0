using QvMetaTable.Base;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>The NPCs of the lobby.</summary>
public sealed class UINpcSettingRepository : QvDictRepository<UINpcSettingData, int>
{
    public override string TableFileName => "ui_npc_setting_data";

    protected override int KeySelector(UINpcSettingData row) => row.Id;
}
