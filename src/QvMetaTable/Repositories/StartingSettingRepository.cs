using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What a new account receives.</summary>
public sealed class StartingSettingRepository : QvRepository<StartingSettingData>
{
    public override string TableFileName => "starting_setting_data";
}
