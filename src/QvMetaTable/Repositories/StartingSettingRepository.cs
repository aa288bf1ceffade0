using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Tables;
using QvMetaTable.Utils;

namespace QvMetaTable.Repositories;

/// <summary>What a new account receives.</summary>
public sealed class StartingSettingRepository : QvRepository<StartingSettingData>, IVerify
{
    private IReadOnlyList<StartingSettingData> _data = [];

    public override string TableFileName => "starting_setting_data";

    /// <summary>What a new account receives of one kind, in the order of the file.</summary>
    public List<StartingSettingData> Get(StartingSettingType type) => [.. _data.Where(row => row.Category == type)];

    public (bool Success, string Report) Verify(MetaTableService service) =>
        VerifyUtils.VerifyRows(TableFileName, _data.Select(row => KeyValuePair.Create(row.Id, row)), service);

    protected override void Postprocess(IReadOnlyList<StartingSettingData> loaded) => _data = loaded;
}
