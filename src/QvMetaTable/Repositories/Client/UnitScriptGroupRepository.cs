using QvMetaTable.Base;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>What the heroes and helpers say.</summary>
public sealed class UnitScriptGroupRepository : QvDictRepository<UnitScriptGroupData, string>
{
    public override string TableFileName => "unit_script_group_data";

    /// <summary>
    /// Draws a line for the page of a hero, another one than last time if there is a choice.
    /// <paramref name="curIndex"/> remembers the line for the next call.
    /// </summary>
    public string GetRandomUnitInfoPageScript(string id, ref int curIndex, Random random)
    {
        string[] scripts = Get(id) is { } row ? [.. row.UnitInfoPage.OfType<string>()] : [];
        if (scripts.Length == 0)
            return "";

        int last = curIndex;
        int[] others = [.. Enumerable.Range(0, scripts.Length).Where(index => index != last)];
        curIndex = others.Length > 0 ? others[random.Next(others.Length)] : 0;
        return scripts[curIndex];
    }

    protected override string KeySelector(UnitScriptGroupData row) => row.Id;
}
