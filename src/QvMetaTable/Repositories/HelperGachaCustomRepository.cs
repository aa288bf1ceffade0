using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The helpers that players can draw for.</summary>
public sealed class HelperGachaCustomRepository : QvDictRepository<HelperGachaCustomData, int>
{
    private readonly RowGroups<HelperGachaCustomData, int> _groups = new(row => row.CustomGroupId);

    public override string TableFileName => "helper_gacha_custom_data";

    protected override int KeySelector(HelperGachaCustomData row) => row.Id;

    /// <summary>The helpers among whom players choose.</summary>
    public List<HelperGachaCustomData> GetAllList() => [.. GetValues()];

    /// <summary>The helpers with the same chances, or null when there is no such group.</summary>
    public IReadOnlyList<HelperGachaCustomData>? GetGroupList(int groupId) => _groups.Get(groupId);

    public HelperGachaCustomData? GetByHelerId(int helperId) => GetValues().FirstOrDefault(row => row.HelperId == helperId);

    protected override void Postprocess(IReadOnlyList<HelperGachaCustomData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Refill(loaded);
    }
}
